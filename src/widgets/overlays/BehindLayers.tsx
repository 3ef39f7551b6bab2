import { type ReactNode, useRef } from 'react'
import { View, type ViewInstance } from 'react-native'
import { tw } from '@/theme'
import { useCovered } from './layers'

/** Holds the screens: screen readers and the Tab key can't reach them while a layer lies above. */
export function BehindLayers({ children }: { children: ReactNode }) {
  const box = useRef<ViewInstance>(null)
  return (
    <View ref={box} style={tw`fill`} {...useCovered(box)}>
      {children}
    </View>
  )
}
