import type { ReactNode } from 'react'
import { type StyleProp, View, type ViewStyle } from 'react-native'
import { tw } from '@/theme'
import { SafeArea } from './SafeArea'

interface Props {
  children?: ReactNode
  safeAreaViewStyle?: StyleProp<ViewStyle>
  viewStyle?: StyleProp<ViewStyle>
}

/** A screen that does not scroll, or does so in a part of it. */
export const ContainerSafeAreaViewWrap = ({ children, safeAreaViewStyle, viewStyle }: Props) => (
  <SafeArea style={[tw`bg-white`, safeAreaViewStyle]}>
    <View style={[tw`fill bg-white`, viewStyle]}>{children}</View>
  </SafeArea>
)
