import { type ComponentType, useEffect, useState } from 'react'
import { name } from '@/navigation/name'
import { statusbar } from '@/navigation/statusbar'
import { loadFonts } from '@/platform/fonts'
import { fontFiles } from '@/theme/fontFiles'
import { begin } from './begin'
import { SplashScreen } from './SplashScreen'

const fonts = loadFonts(fontFiles)

/** Shows the splash screen at once. The code of the rest of the app runs behind it. */
export function AppRoot() {
  const [App, setApp] = useState<ComponentType>()
  useEffect(() => {
    statusbar(name.SPLASHSCREEN)
    async function start() {
      await begin()
      const { App } = require('./App') as typeof import('./App')
      await fonts
      setApp(() => App)
    }
    start()
  }, [])
  return App ? <App /> : <SplashScreen />
}
