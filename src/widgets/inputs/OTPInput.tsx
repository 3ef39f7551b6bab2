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
  /** Empties all boxes when the user asks for a new code. */
  _setEmptyField(): void
  /** Changes a box as if the user had typed in it; four characters fill all boxes. */
  _onChangeText(position: Position, text: string): void
}

interface Props {
  ref?: Ref<OTPField>
  refKey?: string
  /** Called with the code as one text, complete or not. */
  onChange?(code: string): void
  isErr?: boolean
  textInputProps?: TextInputProps
  wrapProps?: ViewProps
}

/** The four boxes of a one-time code. They don't check whether the code is complete: the screen does. */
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
            // The Tab key skips all empty boxes but the first: their `onFocus` would only send it back there.
            tabIndex={digits[position] || position === firstEmpty(code) ? 0 : -1}
            value={digits[position]}
            onChangeText={(text) => change(position, text)}
            onKeyPress={(event) => {
              if (event.nativeEvent.key !== 'Backspace') return
              // Otherwise a browser would delete the character in the box that gets the focus now.
              if (position) event.preventDefault()
              erase(position)
            }}
            {...textInputProps}
            onFocus={(event) => {
              setFocused(position)
              textInputProps?.onFocus?.(event)
              const next = firstEmpty(latest.current)
              // A tap on a later empty box goes to the first empty one, so that the code is typed from its
              // first digit. This comes last: in browsers, `focus()` runs the `onFocus` of the other box at
              // once.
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
  // Shows which box has the focus: there is no cursor.
  focused: { backgroundColor: colors.blue10, borderTopLeftRadius: 8, borderTopRightRadius: 8 },
  wrong: { borderColor: colors.red },
})
