import { ChoiceRow } from './ChoiceRow'

interface Props {
  title: string
  active?: boolean
  onPress?(): void
}

export const SubCategoryCell = ({ title, active, onPress }: Props) => (
  <ChoiceRow role="checkbox" label={title} active={active} onPress={onPress} />
)
