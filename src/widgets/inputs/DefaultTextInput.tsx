import { useId } from 'react'
import {
  type StyleProp,
  StyleSheet,
  Text,
  TextInput,
  type TextInputProps,
  View,
  type ViewProps,
  type ViewStyle,
} from 'react-native'
import { colors, fonts, tw } from '@/theme'
import { BoxIcon, type BoxIconProps } from './BoxIcon'
import { ErrorInput } from './ErrorInput'
import { FieldBox } from './FieldBox'
import { returnKey } from './fields'
import { fieldTextStyle, useTyping } from './fieldText'
import { type TextFieldProps, useTextField } from './useTextField'

export interface DefaultTextInputProps extends TextFieldProps {
  /** Shown on the edge of the box while the field has the focus. */
  title?: string
  label?: string
  iconLeftProps?: BoxIconProps
  iconRightProps?: BoxIconProps
  /** Has no effect: the fields of the sign-in and profile forms look like all others. */
  loginRegister?: boolean
  boxProps?: { style?: StyleProp<ViewStyle> }
  wrapProps?: ViewProps
  withMarginBottom?: boolean
}

const autofill: { [keyboard: string]: TextInputProps['autoComplete'] } = {
  'email-address': 'email',
  'phone-pad': 'tel',
}

/**
 * The text field of forms, which checks what is typed. For amounts, long texts and the editors of a business
 * use `InputTextNew`.
 */
export function DefaultTextInput(props: DefaultTextInputProps) {
  const { title, label, maxLength, wrapProps, boxProps } = props
  const { didBlur, placeholder, style, ...settings } = props.textInputProps ?? {}
  const { keyboardType = 'default', secureTextEntry, multiline } = settings
  const { input, field, value, errors, hasFocus, type, focus, leave } = useTextField(props)
  const errorId = useId()
  const typing = useTyping(multiline)
  const hasError = errors.length > 0
  const hasTitle = hasFocus && !!title
  const isPlain = secureTextEntry || ['email-address', 'numeric'].includes(keyboardType)
  const borderColor = hasFocus ? colors.blue : hasError ? colors.red : colors.black20
  return (
    <View {...wrapProps} style={[wrapProps?.style, props.withMarginBottom && tw`mb-4`]}>
      {!!label && (
        // While the title shows instead, the label keeps its place: the field must not move under the finger.
        <Text numberOfLines={1} style={[styles.label, hasTitle && styles.hidden]}>
          {label}
        </Text>
      )}
      <View>
        <FieldBox input={input} style={[styles.box, { borderColor }, boxProps?.style]}>
          <BoxIcon icon={props.iconLeftProps} withRipple />
          <TextInput
            ref={input}
            accessibilityLabel={label || title || placeholder}
            accessibilityHint={errors.join(', ')}
            {...{ 'aria-invalid': hasError, 'aria-describedby': hasError ? errorId : undefined }}
            {...typing}
            placeholderTextColor={colors.gray5}
            autoCorrect={false}
            autoCapitalize={isPlain ? 'none' : 'sentences'}
            autoComplete={autofill[keyboardType]}
            maxLength={maxLength}
            {...returnKey(field, settings)}
            value={value}
            onChangeText={type}
            onFocus={focus}
            onBlur={leave}
            // Where Android's keyboards suggest words, a capital that is changed while typing doubles the text. With this
            // type they suggest none.
            keyboardType={props.lowercase ? 'visible-password' : undefined}
            {...settings}
            placeholder={hasFocus ? undefined : placeholder}
            style={[
              styles.text,
              'errorProps' in props && styles.withErrors,
              multiline && styles.lines,
              style,
            ]}
          />
          <BoxIcon icon={props.iconRightProps} />
        </FieldBox>
        {hasTitle && (
          <Text numberOfLines={1} style={styles.title}>
            {title}
          </Text>
        )}
      </View>
      {hasError && <ErrorInput error={errors} nativeID={errorId} />}
    </View>
  )
}

const styles = StyleSheet.create({
  label: {
    marginBottom: 8,
    fontFamily: fonts.poppinsSemibold,
    fontSize: 14,
    lineHeight: 18,
    color: colors.black60,
  },
  hidden: { opacity: 0 },
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    overflow: 'hidden',
    paddingHorizontal: 20,
    borderWidth: 1,
    borderRadius: 24,
    backgroundColor: colors.white,
  },
  text: { ...fieldTextStyle, color: colors.black },
  // Set even without a message, so that the field keeps its height when one appears.
  withErrors: { minHeight: 47, paddingBottom: 12 },
  lines: { height: 80, paddingTop: 13, paddingBottom: 13 },
  title: {
    position: 'absolute',
    top: -8,
    left: 7,
    maxWidth: '90%',
    overflow: 'hidden',
    paddingHorizontal: 8,
    borderRadius: 8,
    fontFamily: fonts.poppinsRegular,
    fontSize: 11,
    color: colors.blue,
    backgroundColor: colors.white,
    pointerEvents: 'none',
  },
})
