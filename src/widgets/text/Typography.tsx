import { memo, type ReactNode } from 'react'
import {
  Pressable,
  type StyleProp,
  Text,
  type TextProps,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native'
import { type ColorName, getTwStyle, tw } from '@/theme'
import { hitArea } from '../base/hitArea'
import { styleOf, type TextType } from './textType'

interface Props extends Omit<TextProps, 'style' | 'onPress'> {
  type?: TextType
  color?: ColorName
  style?: string | StyleProp<TextStyle>
  containerStyle?: string | StyleProp<ViewStyle>
  onPress?(): unknown
  children?: ReactNode
}

export const Typography = memo((props: Props) => {
  const {
    type = 'Body-Regular',
    color = 'black60',
    style,
    containerStyle,
    onPress,
    children,
    ...rest
  } = props
  const text = (
    <Text
      {...rest}
      style={[styleOf(type), { color: tw.color(color) }, getTwStyle<TextStyle>(style), noTouch]}
    >
      {children}
    </Text>
  )
  const box = getTwStyle<ViewStyle>(containerStyle)
  if (!onPress) return <View style={[box, noTouch]}>{text}</View>
  return (
    <Pressable accessibilityRole="button" hitSlop={14} style={box} onPress={() => onPress()}>
      {hitArea(14)}
      {text}
    </Pressable>
  )
})

/** Touches go through the text to the row or the button around it. */
const noTouch = { pointerEvents: 'none' } as const
