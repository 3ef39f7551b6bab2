import { ChoiceRow } from './ChoiceRow'

interface Props {
  label: string
  active?: boolean
  onPress?(): void
}

export const RadioButtonOptionCell = ({ label, active, onPress }: Props) => (
  <ChoiceRow role="radio" markSize={24} label={label} active={active} onPress={onPress} />
)
