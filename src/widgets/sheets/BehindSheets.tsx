import { type ReactNode, useSyncExternalStore } from 'react'
import { View, type ViewProps } from 'react-native'
import { tw } from '../../theme'
import { openSheets } from './openSheets'

/** The screens: out of reach for screen readers, and for a browser's Tab key, while a sheet lies above them. */
export function BehindSheets({ children }: { children: ReactNode }) {
  const isCovered = useSyncExternalStore(openSheets.subscribe, openSheets.isCovering)
  const browser = { inert: isCovered } as ViewProps
  return (
    <View style={tw`fill`} aria-hidden={isCovered} {...browser}>
      {children}
    </View>
  )
}
