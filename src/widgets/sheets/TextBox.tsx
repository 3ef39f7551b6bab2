import { type ReactNode, useRef } from 'react'
import {
  type StyleProp,
  StyleSheet,
  TextInput,
  type TextInputInstance,
  type TextInputProps,
  type ViewStyle,
} from 'react-native'
import { colors } from '@/theme'
import { FieldBox } from '../inputs/FieldBox'
import { fieldTextStyle, useTyping } from '../inputs/fieldText'
import { useFilledIn } from '../inputs/filledIn'

interface Props extends Omit<TextInputProps, 'style'> {
  boxStyle?: StyleProp<ViewStyle>
  /** Stands in the box beside the text. */
  children?: ReactNode
}

/** A text field with a plain frame, for sheets. */
export function TextBox({ boxStyle, children, ...settings }: Props) {
  const input = useRef<TextInputInstance>(null)
  const fillIn = useFilledIn()
  const typing = useTyping(settings.multiline)
  return (
    <FieldBox input={input} style={[styles.box, boxStyle]}>
      <TextInput
        ref={input}
        accessibilityLabel={settings.placeholder}
        {...typing}
        {...settings}
        onChangeText={(text) => {
          fillIn()
          settings.onChangeText?.(text)
        }}
        style={styles.text}
      />
      {children}
    </FieldBox>
  )
}

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    borderWidth: 1,
    borderColor: colors.outline,
    borderRadius: 16,
    paddingHorizontal: 16,
  },
  text: fieldTextStyle,
})
