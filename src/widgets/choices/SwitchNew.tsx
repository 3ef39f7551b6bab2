import type { StyleProp, ViewStyle } from 'react-native'
import { IcSwitchDisable, IcSwitchEnable } from '@/asset/icons/states'
import { getTwStyle, tw } from '@/theme'
import { TouchableOpacity } from '../base/TouchableOpacity'
import { type ChoiceProps, useChoice } from './useChoice'

interface Props extends ChoiceProps {
  disabled?: boolean
  containerStyle?: string | StyleProp<ViewStyle>
  accessibilityLabel?: string
}

export function SwitchNew({ disabled = false, containerStyle, accessibilityLabel, ...choice }: Props) {
  const [isOn, toggle] = useChoice(choice)
  const Mark = isOn ? IcSwitchEnable : IcSwitchDisable
  return (
    <TouchableOpacity
      accessibilityRole="switch"
      aria-checked={isOn}
      accessibilityLabel={accessibilityLabel}
      disabled={disabled}
      hitSlop={10}
      style={[disabled && tw`opacity-30`, getTwStyle<ViewStyle>(containerStyle)]}
      onPress={toggle}
    >
      <Mark />
    </TouchableOpacity>
  )
}
