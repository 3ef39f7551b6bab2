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
      {/* The second tap of a double tap that closes a layer lands here. */}
      {!covered['aria-hidden'] && <DoubleTapShield />}
    </View>
  )
}
