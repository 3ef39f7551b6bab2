import { type ReactNode, useRef, useState } from 'react'
import {
  type StyleProp,
  StyleSheet,
  TextInput,
  type TextInputInstance,
  type TextInputProps,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native'
import { translator } from '../../i18n'
import { colors, getTwStyle, tw } from '../../theme'
import { Typography } from '../text/Typography'
import { EnlargedEditor } from './EnlargedEditor'
import { FieldBox } from './FieldBox'
import { afterPress } from './press'
import { isEmail } from './rules'
import { typed } from './typed'
import { useValue, type ValueProps } from './useValue'

type TextSettings = Omit<TextInputProps, 'value' | 'onChangeText' | 'id' | 'style'>

export interface InputTextNewProps<Value extends string | number = string>
  extends TextSettings,
    ValueProps<Value> {
  borderRadius?: number
  /** The screen shows its own message. */
  isError?: boolean
  leftIcon?(): ReactNode
  rightIcon?(): ReactNode
  minHeight?: number
  /** Adds a button that opens a larger editor. */
  withMaximize?: boolean
  style?: StyleProp<TextStyle>
  containerStyle?: string | StyleProp<ViewStyle>
}

const iconSlot = 'py-3 android:py-4'

export function InputTextNew<Value extends string | number = string>(props: InputTextNewProps<Value>) {
  const { value, onChangeText, id, onChangeUseForm, textFormatter, onChangeTextFormatter, ...rest } = props
  const { borderRadius = 12, isError, leftIcon, rightIcon, minHeight, withMaximize, ...looks } = rest
  const { containerStyle, style, onFocus, onBlur, ...settings } = looks
  const { maxLength, keyboardType, multiline, placeholder } = settings

  const input = useRef<TextInputInstance>(null)
  const [hasFocus, setFocus] = useState(false)
  const [isWrong, setWrong] = useState(false)
  const shown = useValue(props)

  const borderColor = isError || isWrong ? colors.redError : hasFocus ? colors.blue50 : colors.black20
  const box = [styles.box, { borderRadius, borderColor }]
  const text: TextInputProps = {
    accessibilityLabel: placeholder,
    autoCapitalize: 'none',
    placeholderTextColor: colors.black30,
    selectionColor: colors.blue,
    textAlignVertical: multiline ? 'top' : 'center',
    underlineColorAndroid: 'transparent',
    ...settings,
    style: [styles.text, style],
    value: shown.text,
    onChangeText: (typed) => {
      setWrong(false)
      shown.change(typed)
    },
  }
  return (
    <View style={getTwStyle<ViewStyle>(containerStyle)}>
      {!!maxLength && (
        <Typography type="xSmall-Regular" color="gray3" containerStyle="items-end pb-1">
          {`${String(shown.value).length}/${maxLength}`}
        </Typography>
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
            const isMail = keyboardType === 'email-address'
            if (isMail && shown.local && !isEmail(String(shown.local))) afterPress(() => setWrong(true))
            onBlur?.(event)
          }}
        />
        {rightIcon && <View style={tw.style(iconSlot)}>{rightIcon()}</View>}
        {withMaximize && <EnlargedEditor text={text} boxStyle={box} />}
      </FieldBox>
      {isWrong && (
        <Typography
          type="xSmall-Regular"
          color="redError"
          containerStyle="pt-1"
          accessibilityLiveRegion="polite"
        >
          {translator.t('emailnotvalid')}
        </Typography>
      )}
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
  text: { ...typed, alignSelf: 'stretch' },
})
