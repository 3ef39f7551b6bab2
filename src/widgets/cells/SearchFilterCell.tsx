import { Chip } from './Chip'

interface Props {
  label: string
  selected?: boolean
  disabled?: boolean
  onPress?(): void
}

/** A chip for one category. */
export function SearchFilterCell({ selected = false, disabled = false, ...props }: Props) {
  const isBlue = selected || disabled
  return (
    <Chip
      {...props}
      type="Small-Semibold"
      border={isBlue ? 'blue' : 'gray5'}
      color={isBlue ? 'blue' : 'gray3'}
      isFaint={disabled && !selected}
      selected={selected}
      disabled={disabled}
    />
  )
}
