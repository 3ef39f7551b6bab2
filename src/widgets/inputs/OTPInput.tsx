import { type Ref, useImperativeHandle, useRef, useState } from 'react'
import {
  StyleSheet,
  TextInput,
  type TextInputInstance,
  type TextInputProps,
  View,
  type ViewProps,
} from 'react-native'
import { translator } from '@/i18n'
import { colors, fonts, size } from '@/theme'
import type { Field } from './fields'
import { type Code, emptyCode, erased, firstEmpty, type Position, positions, typed } from './otp'

export interface OTPField extends Field {
  /** For a user who asks for a new code. */
  _setEmptyField(): void
  /** As if the user had changed that box; four characters fill them all. */
  _onChangeText(position: Position, text: string): void
}

interface Props {
  ref?: Ref<OTPField>
  refKey?: string
  /** The code as one text, complete or not. */
  onChange?(code: string): void
  isErr?: boolean
  textInputProps?: TextInputProps
  wrapProps?: ViewProps
}

/** The four boxes of a one-time code. It checks nothing: the screen says when the code is complete. */
export function OTPInput({ ref, refKey = '', onChange, isErr, textInputProps, wrapProps }: Props) {
  const [code, setCode] = useState(emptyCode)
  const { digits } = code
  const [focused, setFocused] = useState<Position>()
  const latest = useRef(emptyCode)
  const boxes = useRef<(TextInputInstance | null)[]>([])
  const keep = (code: Code) => {
    latest.current = code
    setCode(code)
    onChange?.(Object.values(code.digits).join(''))
  }

  const change = (position: Position, text: string) => {
    const code = typed(latest.current, position, text)
    if (!code) return
    keep(code)
    const next = firstEmpty(code)
    if (next === undefined) boxes.current[position]?.blur()
    else boxes.current[next]?.focus()
  }
  const erase = (position: Position) => {
    keep(erased(latest.current, position))
    boxes.current[position - 1]?.focus()
  }

  useImperativeHandle(
    ref,
    () => ({
      refKey,
      checkError: (report) => report(),
      textInputSetFocus: () => boxes.current[firstEmpty(latest.current) ?? 0]?.focus(),
      _setEmptyField: () => change(0, ''),
      _onChangeText: change,
    }),
    [refKey],
  )

  return (
    <View {...wrapProps} style={[wrapProps?.style, styles.row]}>
      {positions.map((position) => (
        <View key={position} style={styles.box}>
          <TextInput
            ref={(box) => {
              boxes.current[position] = box
            }}
            accessibilityLabel={`${translator.t('verification')} ${position + 1}/${positions.length}`}
            autoFocus={position === 0}
            keyboardType="number-pad"
            autoComplete="one-time-code"
            returnKeyType="next"
            autoCorrect={false}
            caretHidden
            // It would send the Tab key back to the first empty one, and nobody got past the code.
            tabIndex={digits[position] || position === firstEmpty(code) ? 0 : -1}
            value={digits[position]}
            onChangeText={(text) => change(position, text)}
            onKeyPress={(event) => {
              if (event.nativeEvent.key !== 'Backspace') return
              // A browser would take the character out of the box that gets the focus now.
              if (position) event.preventDefault()
              erase(position)
            }}
            {...textInputProps}
            onFocus={(event) => {
              setFocused(position)
              textInputProps?.onFocus?.(event)
              const next = firstEmpty(latest.current)
              // Who comes back with the code taps anywhere, and types it from its first digit on. In browsers the other
              // box has got the focus when this returns.
              if (next !== undefined && next < position && !digits[position]) boxes.current[next]?.focus()
            }}
            onBlur={() => setFocused(undefined)}
            style={[
              styles.digit,
              position === focused && styles.focused,
              isErr && styles.wrong,
              textInputProps?.style,
            ]}
          />
        </View>
      ))}
    </View>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center' },
  box: {
    marginHorizontal: size.fullWidth / 41.4,
    minHeight: size.minHeightPin,
    backgroundColor: colors.white,
  },
  digit: {
    width: size.fullWidth / 5.3,
    minHeight: size.minHeightPin,
    padding: 0,
    borderBottomWidth: 2,
    borderColor: colors.blue,
    outlineStyle: 'solid',
    outlineWidth: 0,
    includeFontPadding: false,
    textAlign: 'center',
    fontFamily: fonts.poppinsBold,
    fontSize: 24,
    lineHeight: 30,
    color: colors.black,
  },
  // The only sign of it: there is no cursor.
  focused: { backgroundColor: colors.blue10, borderTopLeftRadius: 8, borderTopRightRadius: 8 },
  wrong: { borderColor: colors.red },
})
