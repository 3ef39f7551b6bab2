import type { ReactNode } from 'react'
import { View } from 'react-native'
import { tw } from '@/theme'
import { useCovered } from './layers'

/** The screens: out of reach for screen readers, and for a browser's Tab key, while something lies above them. */
export const BehindLayers = ({ children }: { children: ReactNode }) => (
  <View style={tw`fill`} {...useCovered()}>
    {children}
  </View>
)
