import { memo, type ReactNode } from 'react'
import { type StyleProp, View, type ViewStyle } from 'react-native'
import { type ColorName, getTwStyle, tw } from '@/theme'
import { TouchableOpacity } from '../base/TouchableOpacity'
import { Typography } from '../text/Typography'

interface Look {
  ground: ColorName
  border: ColorName
  label: ColorName
  pressed: number
}

const looks = {
  solid: { ground: 'blue50', border: 'blue50', label: 'white', pressed: 0.8 },
  ghost: { ground: 'white', border: 'blue50', label: 'blue50', pressed: 0.5 },
  link: { ground: 'white', border: 'white', label: 'blue50', pressed: 0.5 },
} satisfies Record<string, Look>

interface Props {
  children?: string
  mode?: keyof typeof looks
  onPress?(): unknown
  disabled?: boolean
  /** As wide as its parent, not as its label. */
  full?: boolean
  leftIcon?: ReactNode
  rightIcon?: ReactNode
  borderRadius?: number
  style?: string | StyleProp<ViewStyle>
  containerStyle?: string | StyleProp<ViewStyle>
}

/** A solid or outlined button or a link, with icons. For requests use `Button`: it can show a spinner. */
export const ButtonNew = memo((props: Props) => {
  const { children = '', mode = 'solid', onPress, disabled = false, full = true, borderRadius = 28 } = props
  const { ground, border, label, pressed } = looks[mode]
  // In a button as wide as its parent, a long label gets the room of icons that are missing.
  const hasIcons = !full || props.leftIcon || props.rightIcon
  const frame = {
    backgroundColor: tw.color(ground),
    borderColor: tw.color(border),
    borderRadius,
    opacity: disabled ? 0.25 : 1,
  }
  return (
    <View style={[full ? tw`flex-col` : tw`flex-row`, getTwStyle<ViewStyle>(props.containerStyle)]}>
      <TouchableOpacity
        activeOpacity={pressed}
        disabled={disabled}
        onPress={() => onPress?.()}
        style={[
          tw`flex-row items-center justify-center border px-8 py-4`,
          frame,
          getTwStyle<ViewStyle>(props.style),
        ]}
        boxProps={{ style: tw`shrink flex-row items-center justify-center` }}
      >
        {hasIcons && <View style={tw`w-6`}>{props.leftIcon}</View>}
        <Typography type="Small-Semibold" color={label} style="px-2 text-center" containerStyle="shrink">
          {children}
        </Typography>
        {hasIcons && <View style={tw`w-6`}>{props.rightIcon}</View>}
      </TouchableOpacity>
    </View>
  )
})
