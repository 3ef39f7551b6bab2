import type { ReactNode } from 'react'
import { type StyleProp, Text, type TextStyle, View, type ViewStyle } from 'react-native'
import { colors, fonts, size } from '@/theme'
import { ActivityIndicator } from '../base/ActivityIndicator'
import { TouchableOpacity, type TouchableOpacityProps } from '../base/TouchableOpacity'

interface Props {
  text?: string
  onPress?: TouchableOpacityProps['onPress']
  disabled?: boolean
  isLoading?: boolean
  onlyBorder?: boolean
  /** The colour of the spinner. */
  color?: string
  loaderStyle?: StyleProp<ViewStyle>
  leftIcon?: ReactNode
  marginTop?: number
  style?: StyleProp<ViewStyle>
  styleText?: StyleProp<TextStyle>
}

const frame: ViewStyle = { borderRadius: 28 }
const filled: ViewStyle = { ...frame, backgroundColor: colors.blue, padding: size.paddingLarge }
const outlined: ViewStyle = {
  ...frame,
  backgroundColor: colors.white,
  padding: 14.5,
  borderWidth: 1.5,
  borderColor: colors.blue,
}
const row: ViewStyle = { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' }
const label: TextStyle = {
  fontFamily: fonts.poppinsSemibold,
  fontSize: 14,
  lineHeight: 18,
  color: colors.white,
  textAlign: 'center',
}

/**
 * The button of forms and sheets, which can show a spinner. For one with icons, a link or a button as wide as
 * its label use `ButtonNew`.
 */
export function Button(props: Props) {
  const { text, onPress, disabled = false, isLoading = false, onlyBorder, leftIcon, marginTop = 0 } = props
  const {
    color = onlyBorder ? colors.blue : colors.white,
    loaderStyle = { paddingHorizontal: 65, alignItems: 'center' },
  } = props
  const isPlain = !onlyBorder && !disabled
  return (
    <TouchableOpacity
      accessibilityLabel={text}
      aria-busy={isLoading}
      // Some buttons are only 40 points high: this makes 44 for the finger.
      hitSlop={2}
      disabled={disabled || isLoading}
      onPress={onPress}
      style={[onlyBorder ? outlined : filled, disabled && { opacity: 0.24 }, { marginTop }, props.style]}
    >
      {isLoading ? (
        <View style={loaderStyle}>
          <ActivityIndicator unFull color={color} />
        </View>
      ) : (
        <View style={row}>
          {leftIcon && <View style={{ paddingRight: 10 }}>{leftIcon}</View>}
          <Text
            style={
              isPlain && props.styleText
                ? props.styleText
                : [label, onlyBorder && { color: colors.blue }, disabled && { opacity: 0.9 }, props.styleText]
            }
          >
            {text}
          </Text>
        </View>
      )}
    </TouchableOpacity>
  )
}
