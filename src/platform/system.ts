import { setStringAsync } from 'expo-clipboard'
import { openBrowserAsync, WebBrowserPresentationStyle } from 'expo-web-browser'
import { Linking, Share } from 'react-native'
import type { System } from './types'

const barColor = '#0080C9'

export const system: System = {
  canOpen: (url) => Linking.canOpenURL(url).catch(() => false),
  open: async (url) => void (await Linking.openURL(url)),
  async launch(packageName) {
    // Only Android can start an app by its package name, so iOS never loads this library.
    const { openApplication } = await import('expo-intent-launcher')
    openApplication(packageName)
  },
  openSettings: () => Linking.openSettings(),
  async browse(url) {
    const look = {
      toolbarColor: barColor,
      secondaryToolbarColor: barColor,
      enableBarCollapsing: true,
      enableDefaultShareMenuItem: true,
      showTitle: false,
      presentationStyle: WebBrowserPresentationStyle.FULL_SCREEN,
    }
    await openBrowserAsync(url, look).catch(() => Linking.openURL(url))
  },
  share: async (text, title) => !!(await Share.share({ message: text, url: text, title })),
  copy: async (text) => void (await setStringAsync(text)),
}
