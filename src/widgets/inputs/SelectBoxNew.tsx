import type { ReactNode } from 'react'
import { type StyleProp, View, type ViewStyle } from 'react-native'
import { IcChevronDown, IcChevronRight } from '@/asset/icons/actions'
import { getTwStyle, tw } from '@/theme'
import { TouchableOpacity } from '../base/TouchableOpacity'
import { Typography } from '../text/Typography'
import type { TextType } from '../text/textType'

interface Props {
  value?: string | null
  placeholder?: string
  onPress?(): void
  iconOrientation?: 'right' | 'down' | 'none'
  type?: TextType
  leftIcon?: ReactNode
  disabled?: boolean
  /** Outlined in red, for a message that the form shows below. */
  isError?: boolean
  containerStyle?: string | StyleProp<ViewStyle>
}

/** Looks like a field and shows what was chosen. A tap opens the choices. */
export function SelectBoxNew(props: Props) {
  const { value, placeholder, iconOrientation = 'right', type = 'xSmall-Regular', leftIcon, disabled } = props
  const Chevron = iconOrientation === 'right' ? IcChevronRight : IcChevronDown
  return (
    <TouchableOpacity
      disabled={disabled}
      onPress={() => props.onPress?.()}
      style={[getTwStyle<ViewStyle>(props.containerStyle), disabled && tw`opacity-40`]}
      boxProps={{
        style: [
          tw`grow flex-row items-center rounded-3 border border-black20 bg-white px-4 py-2.3 android:py-3.7`,
          props.isError && tw`border-redError`,
        ],
      }}
    >
      {leftIcon && <View style={tw`mr-2`}>{leftIcon}</View>}
      <Typography type={type} color={value ? 'black60' : 'black40'} containerStyle="flex-1">
        {value ?? placeholder}
      </Typography>
      {iconOrientation !== 'none' && <Chevron width={24} height={24} />}
    </TouchableOpacity>
  )
}
