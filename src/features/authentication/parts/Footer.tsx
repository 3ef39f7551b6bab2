import type { ReactNode } from 'react'
import { View } from 'react-native'
import { tw } from '../../../theme'

/** Stays at the bottom, while the form fades away behind it. */
export const Footer = ({ children }: { children: ReactNode }) => (
  <View style={tw`bg-white p-4`}>
    <View
      style={[
        tw`absolute -top-4 left-0 right-0 h-4`,
        {
          backgroundImage: 'linear-gradient(rgba(255,255,255,0), rgba(255,255,255,1))',
          pointerEvents: 'none',
        },
      ]}
    />
    {children}
  </View>
)
