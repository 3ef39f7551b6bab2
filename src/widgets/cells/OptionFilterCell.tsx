import { Chip } from './Chip'

interface Props {
  label: string
  selected?: boolean
  onPress?(): void
}

/** A chip for one sort order, for example "Nearest". */
export const OptionFilterCell = ({ selected = false, ...props }: Props) => (
  <Chip
    {...props}
    type="xSmall-Regular"
    border={selected ? 'blue' : 'black40'}
    color={selected ? 'blue' : 'black60'}
    selected={selected}
  />
)
