import { type StyleProp, View, type ViewStyle } from 'react-native'
import { IcCheckboxActive, IcCheckboxUnactive } from '@/asset/icons/states'
import { colors, getTwStyle } from '@/theme'
import { TouchableOpacity } from '../base/TouchableOpacity'
import { type ChoiceProps, useChoice } from './useChoice'

interface Props extends ChoiceProps {
  containerStyle?: string | StyleProp<ViewStyle>
  /** Colour values of the ticked and of the empty box. */
  fill?: string
  stroke?: string
  /** False for a mark in a row that takes the taps itself. */
  pressable?: boolean
  accessibilityLabel?: string
}

/** Only the box. With a label beside it use `CheckBoxCell`, in a list `SubCategoryCell`. */
export function CheckboxNew(props: Props) {
  const {
    containerStyle,
    fill,
    stroke = colors.blue,
    pressable = true,
    accessibilityLabel,
    ...choice
  } = props
  const [isOn, toggle] = useChoice(choice)
  const style = getTwStyle<ViewStyle>(containerStyle)
  // As large as the box of a `ChoiceRow`, because both stand in the same lists.
  const mark = isOn ? (
    <IcCheckboxActive width={18} height={18} fill={fill} />
  ) : (
    <IcCheckboxUnactive width={18} height={18} stroke={stroke} />
  )
  if (!pressable) return <View style={style}>{mark}</View>
  return (
    <TouchableOpacity
      accessibilityRole="checkbox"
      aria-checked={isOn}
      accessibilityLabel={accessibilityLabel}
      hitSlop={10}
      style={style}
      onPress={toggle}
    >
      {mark}
    </TouchableOpacity>
  )
}
