import type { ReactNode } from 'react'
import { type StyleProp, View, type ViewStyle } from 'react-native'
import { themeStyles, tw } from '@/theme'

interface Props {
  children: ReactNode
  /** Its parts stand beside each other as long as there is room. */
  wraps?: boolean
  style?: StyleProp<ViewStyle>
}

/** The bar at the bottom of a screen, with what can be done there. The content scrolls behind it. */
export const FooterBar = ({ children, wraps, style }: Props) => (
  <View
    style={[
      tw`bg-white px-4 py-3`,
      themeStyles.topShadow,
      wraps && tw`flex-row flex-wrap items-center gap-x-4 gap-y-2`,
      style,
    ]}
  >
    {children}
  </View>
)
