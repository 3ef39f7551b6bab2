import type { ReactNode } from 'react'
import { type StyleProp, Text, type TextStyle, View, type ViewStyle } from 'react-native'
import { colors, fonts, tw } from '@/theme'
import { Glyph, type GlyphProps } from '../base/Glyph'
import { TouchableOpacity, type TouchableOpacityProps } from '../base/TouchableOpacity'

interface Props {
  text?: string
  onPress?: TouchableOpacityProps['onPress']
  leftIcon?: boolean
  rightIcon?: boolean
  iconLeftProps?: GlyphProps
  iconRightProps?: GlyphProps
  /** The icon for a side that has no `iconLeftProps` or `iconRightProps`. */
  iconSource?: ReactNode
  buttonStyle?: StyleProp<ViewStyle>
  textStyle?: StyleProp<TextStyle>
}

const frame: ViewStyle = {
  justifyContent: 'center',
  marginTop: 12,
  paddingVertical: 10,
  paddingHorizontal: 16,
  borderRadius: 16,
  borderWidth: 1,
  borderColor: colors.blue,
}
const label: TextStyle = {
  fontFamily: fonts.poppinsRegular,
  fontSize: 12,
  lineHeight: 15,
  color: colors.blue,
}

/** A small button with a frame and an icon beside its label. */
export function ButtonWithIcon(props: Props) {
  const { text = '', onPress, leftIcon, rightIcon, iconLeftProps, iconRightProps, iconSource } = props
  const icon = (glyph?: GlyphProps) => <View>{glyph ? <Glyph {...glyph} /> : iconSource}</View>
  return (
    <TouchableOpacity
      hitSlop={6}
      onPress={onPress}
      style={[frame, props.buttonStyle]}
      boxProps={{ style: tw`flex-row items-center` }}
    >
      {leftIcon && icon(iconLeftProps)}
      <View style={{ paddingLeft: 2 }}>
        <Text style={[label, props.textStyle]}>{text}</Text>
      </View>
      {rightIcon && icon(iconRightProps)}
    </TouchableOpacity>
  )
}
