import { type ReactNode, type Ref, useId, useState } from 'react'
import {
  type StyleProp,
  StyleSheet,
  TextInput,
  type TextInputProps,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native'
import { translator } from '@/i18n'
import { colors, getTwStyle, tw } from '@/theme'
import { Typography } from '../text/Typography'
import { EnlargedEditor } from './EnlargedEditor'
import { ErrorInputNew } from './ErrorInput'
import { FieldBox } from './FieldBox'
import { type Field, returnKey, useField } from './fields'
import { fieldTextStyle, useTyping } from './fieldText'
import { afterPress } from './press'
import { isEmail } from './rules'
import { useValue, type ValueProps } from './useValue'

type TextSettings = Omit<TextInputProps, 'value' | 'onChangeText' | 'id' | 'style'>

export interface InputTextNewProps<Value extends string | number = string>
  extends TextSettings,
    ValueProps<Value> {
  ref?: Ref<Field>
  refKey?: string
  label?: string
  borderRadius?: number
  /** Outlined in red, without a message: the screen shows its own. */
  isError?: boolean
  /** Outlined in green: what is typed has been accepted. */
  isRight?: boolean
  /** The form's messages, shown below. */
  errorProps?: string[]
  leftIcon?(): ReactNode
  rightIcon?(): ReactNode
  minHeight?: number
  /** A text without line breaks, shown on as many lines as it takes. */
  wraps?: boolean
  /** Adds a button that opens a larger editor for the same text. */
  withMaximize?: boolean
  /** The heading of the larger editor; by default the label. */
  editorTitle?: string
  style?: StyleProp<TextStyle>
  containerStyle?: string | StyleProp<ViewStyle>
}

const iconSlot = 'py-3 android:py-4'

/**
 * A text field that only reports what is typed, with icons, a counter or a larger editor. For names, e-mail
 * addresses, phone numbers and passwords use `DefaultTextInput`, which checks them.
 */
export function InputTextNew<Value extends string | number = string>(props: InputTextNewProps<Value>) {
  const { value, onChangeText, id, onChangeUseForm, textFormatter, onChangeTextFormatter, ...rest } = props
  const { ref, refKey = id ?? '', errorProps = [], label, isError, isRight, ...looks } = rest
  const {
    borderRadius = 12,
    leftIcon,
    rightIcon,
    minHeight,
    withMaximize,
    editorTitle = label,
    wraps,
    ...own
  } = looks
  const { containerStyle, style, onFocus, onBlur, ...settings } = own
  const { maxLength, keyboardType, multiline = wraps, placeholder, editable } = settings

  const [hasFocus, setFocus] = useState(false)
  const [isWrong, setWrong] = useState(false)
  const shown = useValue(props)
  const isNoEmail = () => keyboardType === 'email-address' && !!shown.text && !isEmail(shown.text)
  const { input, field } = useField({
    ref,
    refKey,
    editable,
    checkError(report) {
      const haveError = isNoEmail()
      setWrong(haveError)
      report({ haveError })
    },
  })
  const errorId = useId()
  const count = maxLength ? `${String(shown.value).length}/${maxLength}` : ''

  const errors = isWrong ? [translator.t('emailnotvalid')] : errorProps
  const hasError = isError || errors.length > 0
  const calm = isRight ? colors.green60 : hasFocus ? colors.blue50 : colors.black20
  const borderColor = hasError ? colors.redError : calm
  const box = [styles.box, { borderRadius, borderColor }]
  const text: TextInputProps = {
    accessibilityLabel: label ?? placeholder,
    ...{ 'aria-invalid': hasError, 'aria-describedby': errors.length ? errorId : undefined },
    autoCapitalize: 'none',
    ...useTyping(multiline),
    ...returnKey(field, settings),
    // Keeps the return key from starting a new line in browsers; on phones, `returnKey` does that.
    ...(wraps && { blurOnSubmit: true }),
    // Otherwise iOS scrolls the text inside the field, and leaves the field itself behind the keyboard.
    scrollEnabled: false,
    ...settings,
    multiline,
    style: [styles.text, multiline && styles.lines, style],
    value: shown.text,
    onChangeText: (typed) => {
      setWrong(false)
      shown.change(wraps ? typed.replace(/\s*\n\s*/g, ' ') : typed)
    },
  }
  return (
    <View style={getTwStyle<ViewStyle>(containerStyle)}>
      {!!(label || maxLength) && (
        <View style={tw`mb-2 flex-row items-end justify-between gap-3`}>
          <Typography type="Small-Semibold" containerStyle="shrink">
            {label}
          </Typography>
          {!!count && (
            <Typography type="xSmall-Regular" color="gray3">
              {count}
            </Typography>
          )}
        </View>
      )}
      <FieldBox input={input} style={[box, { minHeight }]}>
        {leftIcon && <View style={tw.style(iconSlot)}>{leftIcon()}</View>}
        <TextInput
          ref={input}
          {...text}
          onFocus={(event) => {
            setFocus(true)
            onFocus?.(event)
          }}
          onBlur={(event) => {
            setFocus(false)
            if (isNoEmail()) afterPress(() => setWrong(true))
            onBlur?.(event)
          }}
        />
        {rightIcon && <View style={tw.style(iconSlot)}>{rightIcon()}</View>}
        {withMaximize && <EnlargedEditor title={editorTitle} count={count} text={text} boxStyle={box} />}
      </FieldBox>
      <ErrorInputNew error={errors} nativeID={errorId} />
    </View>
  )
}

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'flex-start',
    paddingHorizontal: 16,
    borderWidth: 1,
    backgroundColor: colors.white,
  },
  text: { ...fieldTextStyle, alignSelf: 'stretch' },
  // Makes the field as high as its text in browsers. Phones do that by themselves.
  lines: { fieldSizing: 'content' } as TextStyle,
})
