import type { ReactNode } from 'react'
import { View } from 'react-native'
import { tw } from '../../../theme'

/** Stays at the bottom while the form scrolls behind it. */
export const Footer = ({ children }: { children: ReactNode }) => (
  <View style={tw`bg-white p-4`}>{children}</View>
)
