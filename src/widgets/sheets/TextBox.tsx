import { type ReactNode, useRef } from 'react'
import {
  type StyleProp,
  StyleSheet,
  TextInput,
  type TextInputInstance,
  type TextInputProps,
  type ViewStyle,
} from 'react-native'
import { colors, fonts } from '../../theme'
import { FieldBox } from '../inputs/FieldBox'

interface Props extends Omit<TextInputProps, 'style'> {
  boxStyle?: StyleProp<ViewStyle>
  /** Stands in the box beside the text. */
  children?: ReactNode
}

/** The plain frame in which sheets ask for a text. */
export function TextBox({ boxStyle, children, ...settings }: Props) {
  const input = useRef<TextInputInstance>(null)
  return (
    <FieldBox input={input} style={[styles.box, boxStyle]}>
      <TextInput
        ref={input}
        accessibilityLabel={settings.placeholder}
        placeholderTextColor={colors.black30}
        selectionColor={colors.blue}
        textAlignVertical={settings.multiline ? 'top' : 'center'}
        underlineColorAndroid="transparent"
        {...settings}
        style={styles.text}
      />
      {children}
    </FieldBox>
  )
}

const styles = StyleSheet.create({
  box: { borderWidth: 1, borderColor: colors.outline, borderRadius: 16, paddingHorizontal: 16 },
  text: {
    flex: 1,
    paddingVertical: 13,
    paddingHorizontal: 0,
    outlineStyle: 'solid',
    outlineWidth: 0,
    fontFamily: fonts.poppinsRegular,
    fontSize: 14,
    lineHeight: 18,
    color: colors.black60,
  },
})
