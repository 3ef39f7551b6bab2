import { type StyleProp, View, type ViewStyle } from 'react-native'
import { IcRadioButtonActive, IcRadioButtonInactive } from '@/asset/icons/states'
import { colors, getTwStyle } from '@/theme'

interface Props {
  value?: boolean
  containerStyle?: string | StyleProp<ViewStyle>
}

/** Only the mark: the row around it takes the taps. */
export function RadioNew({ value, containerStyle }: Props) {
  const Mark = value ? IcRadioButtonActive : IcRadioButtonInactive
  return (
    <View style={getTwStyle<ViewStyle>(containerStyle)}>
      <Mark width={18} height={18} stroke={colors.blue50} fill={colors.blue50} />
    </View>
  )
}
