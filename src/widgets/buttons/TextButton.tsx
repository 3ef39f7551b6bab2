import { type StyleProp, Text, type TextStyle, View, type ViewStyle } from 'react-native'
import { colors, fonts, size, tw } from '@/theme'
import { Glyph } from '../base/Glyph'
import { TouchableOpacity, type TouchableOpacityProps } from '../base/TouchableOpacity'

interface Props {
  text?: string
  onPress?: TouchableOpacityProps['onPress']
  disabled?: boolean
  textStyle?: StyleProp<TextStyle>
  /** Stands behind the label, without `textStyle`. */
  subText?: string
  iconRefresh?: boolean
  marginBottom?: number
  style?: StyleProp<ViewStyle>
}

const label: TextStyle = {
  fontFamily: fonts.libreFranklinSemiBold,
  fontSize: 14,
  lineHeight: 22,
  color: colors.ocean,
  textAlign: 'center',
}

/**
 * A text to press, mostly below a `Button` as the alternative to it, such as "Skip". Within texts use a
 * `Typography` with `onPress`.
 */
export const TextButton = (props: Props) => (
  <TouchableOpacity
    disabled={props.disabled}
    hitSlop={4}
    onPress={props.onPress}
    style={[{ padding: size.paddingSemiRegular, marginBottom: props.marginBottom ?? 0 }, props.style]}
    boxProps={{ style: (props.iconRefresh || props.subText) && tw`flex-row items-center justify-center` }}
  >
    {props.iconRefresh && (
      <View style={tw`pr-2`}>
        <Glyph name="ios-refresh" size={14} color={colors.primaryRed} />
      </View>
    )}
    <Text style={[label, props.textStyle]}>{props.text}</Text>
    {props.subText && <Text style={label}> {props.subText}</Text>}
  </TouchableOpacity>
)
