import type { ReactNode } from 'react'
import { View } from 'react-native'
import { tw } from '@/theme'
import { useCovered } from './layers'

/** Holds the screens: screen readers and the Tab key can't reach them while a layer lies above. */
export const BehindLayers = ({ children }: { children: ReactNode }) => (
  <View style={tw`fill`} {...useCovered()}>
    {children}
  </View>
)
