import { useSyncExternalStore } from 'react'
import { Platform, StatusBar as SystemStatusBar, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import type { StatusBar } from './types'

let ground = 'transparent'
let redraw = () => {}

export const statusBar: StatusBar = {
  set({ color, translucent }) {
    SystemStatusBar.setBarStyle('dark-content')
    SystemStatusBar.setHidden(false)
    ground = translucent ? 'transparent' : color
    redraw()
  },
}

const subscribe = (listener: () => void) => {
  redraw = listener
  return () => {
    redraw = () => {}
  }
}

/** Colours Android's status bar, which is transparent: this view lies behind it and above the screens. */
export const StatusBarGround = () => {
  const color = useSyncExternalStore(subscribe, () => ground)
  const { top } = useSafeAreaInsets()
  if (Platform.OS !== 'android') return null
  return (
    <View
      style={{
        position: 'absolute',
        top: 0,
        left: 0,
        right: 0,
        height: top,
        backgroundColor: color,
        pointerEvents: 'none',
      }}
    />
  )
}
