import { type ReactNode, useRef } from 'react'
import { View, type ViewInstance } from 'react-native'
import { tw } from '@/theme'
import { useCovered } from './layers'
import { DoubleTapShield } from './TapShield'

/** Holds the screens: screen readers and the Tab key can't reach them while a layer lies above. */
export function BehindLayers({ children }: { children: ReactNode }) {
  const box = useRef<ViewInstance>(null)
  const covered = useCovered(box)
  return (
    <View ref={box} style={tw`fill`} {...covered}>
      {children}
      {/* The tap that has closed what lay above may be the first of two. */}
      {!covered['aria-hidden'] && <DoubleTapShield />}
    </View>
  )
}
