import { BottomTabBarHeightContext } from '@react-navigation/bottom-tabs'
import { HeaderShownContext } from '@react-navigation/elements'
import { type ReactNode, use } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'
import { SafeAreaView } from 'react-native-safe-area-context'
import { tw } from '@/theme'

interface Props {
  isUnderStatusBar?: boolean
  style?: StyleProp<ViewStyle>
  children: ReactNode
}

/**
 * Fills a screen except for the notch and the system's bars. Where there is a header or a tab bar, that one
 * keeps clear of them.
 */
export function SafeArea({ isUnderStatusBar, style, children }: Props) {
  const top = use(HeaderShownContext) || isUnderStatusBar ? 'off' : 'additive'
  const bottom = use(BottomTabBarHeightContext) === undefined ? 'additive' : 'off'
  return (
    <SafeAreaView edges={{ top, bottom, left: 'additive', right: 'additive' }} style={[tw`fill`, style]}>
      {children}
    </SafeAreaView>
  )
}
