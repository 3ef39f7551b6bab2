import type { ReactNode } from 'react'
import { type StyleProp, View, type ViewStyle } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { tw } from '@/theme'

/** Every header gets the route of its screen. */
export interface HeaderProps<Params = { title?: string }> {
  route: { name: string; params?: Params }
}

interface Props {
  /** The style of the whole header, also of its part behind the status bar. */
  ground?: StyleProp<ViewStyle>
  style?: StyleProp<ViewStyle>
  children: ReactNode
}

export const HeaderRow = ({ ground, style, children }: Props) => (
  <View style={[tw`bg-white`, ground, { paddingTop: useSafeAreaInsets().top }]}>
    <View style={[tw`min-h-[52px] flex-row items-center pr-4`, style]}>{children}</View>
  </View>
)
