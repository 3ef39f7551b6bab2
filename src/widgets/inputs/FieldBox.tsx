import type { ReactNode, RefObject } from 'react'
import { type StyleProp, type TextInputInstance, View, type ViewStyle } from 'react-native'
import { keepFocus, onPress } from './press'

interface Props {
  input: RefObject<TextInputInstance | null>
  style: StyleProp<ViewStyle>
  children: ReactNode
}

/** The frame of a text field: a touch anywhere in it puts the cursor into the text. */
export const FieldBox = ({ input, style, children }: Props) => (
  <View {...keepFocus} {...onPress(() => input.current?.focus())} style={style}>
    {children}
  </View>
)
