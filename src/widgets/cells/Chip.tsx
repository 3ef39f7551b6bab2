import { type ColorName, tw } from '@/theme'
import { TouchableOpacity } from '../base/TouchableOpacity'
import { Typography } from '../text/Typography'
import type { TextType } from '../text/textType'

interface Props {
  label: string
  type: TextType
  /** The colours of the border and the label; `isFaint` makes both paler. */
  border: ColorName
  color: ColorName
  isFaint?: boolean
  selected?: boolean
  disabled?: boolean
  onPress?(): void
}

/** The pill shape that all chips share. */
export const Chip = ({ label, type, border, color, isFaint, selected, disabled, onPress }: Props) => (
  <TouchableOpacity
    aria-selected={selected}
    disabled={disabled}
    hitSlop={6}
    style={[tw`rounded-[28px] border px-4 py-2 border-${border}`, isFaint && tw`opacity-24`]}
    boxProps={{ style: tw`flex-row justify-center` }}
    onPress={() => onPress?.()}
  >
    <Typography type={type} color={color}>
      {label}
    </Typography>
  </TouchableOpacity>
)
