import type { ReactNode } from 'react'
import { View, type ViewProps, type ViewStyle } from 'react-native'
import { tw } from '@/theme'

interface Props {
  when: boolean
  style?: ViewStyle
  children: ReactNode
}

/**
 * Fields that cannot be changed for a while: what is typed into something that is on its way would be lost. These are
 * grey, too; a form closes by itself while its own button is loading.
 */
export const Closed = ({ when, style, children }: Props) => (
  <View
    // For browsers, where the keyboard reaches it all the same.
    {...({ inert: when } as ViewProps)}
    // Phones would leave it out while it is open, and take the fields out of the screen for a moment to close them.
    collapsable={false}
    style={[style, when && [tw`opacity-60`, { pointerEvents: 'none' }]]}
  >
    {children}
  </View>
)
