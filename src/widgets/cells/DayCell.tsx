import { type ColorName, tw } from '@/theme'
import { TouchableOpacity } from '../base/TouchableOpacity'
import { Typography } from '../text/Typography'

interface Props {
  title: string
  onPress?(): void
  /** Shows a filled circle. */
  selected?: boolean
  /** Shows an outlined circle. */
  active?: boolean
  disabled?: boolean
  /** The day's full name, for screen readers. */
  accessibilityLabel?: string
}

type Look = [border: ColorName, ground: ColorName, title: ColorName]

const look = ({ selected, active, disabled }: Props): Look => {
  if (selected) return ['blue50', 'blue50', 'white']
  if (active) return ['blue50', 'transparent', 'blue50']
  return disabled ? ['black20', 'black20', 'black30'] : ['black20', 'transparent', 'black60']
}

export function DayCell(props: Props) {
  const { title, onPress, selected = false, active = false, disabled = false, accessibilityLabel } = props
  const [border, ground, color] = look(props)
  return (
    <TouchableOpacity
      accessibilityLabel={accessibilityLabel}
      aria-selected={selected || active}
      disabled={disabled}
      hitSlop={6}
      style={tw`aspect-square w-8 max-w-full shrink items-center justify-center rounded-full border border-${border} bg-${ground}`}
      onPress={() => onPress?.()}
    >
      <Typography type="Body-Semibold" color={color} maxFontSizeMultiplier={1.2}>
        {title}
      </Typography>
    </TouchableOpacity>
  )
}
