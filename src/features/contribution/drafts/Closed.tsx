import type { ReactNode } from 'react'
import { View, type ViewProps } from 'react-native'
import { tw } from '@/theme'

/** Fields that cannot be changed for a while: what is typed into something that is on its way would be lost. */
export const Closed = ({ when, children }: { when: boolean; children: ReactNode }) => (
  <View
    // For browsers, where the keyboard reaches it all the same.
    {...({ inert: when } as ViewProps)}
    style={when && [tw`opacity-60`, { pointerEvents: 'none' }]}
  >
    {children}
  </View>
)
