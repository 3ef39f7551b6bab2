import { ChoiceRow } from '@/widgets/cells/ChoiceRow'

interface Props {
  label: string
  selected: boolean
  onSelected(): void
}

export const OptionTicketCell = ({ label, selected, onSelected }: Props) => (
  <ChoiceRow role="checkbox" label={label} active={selected} onPress={onSelected} />
)
