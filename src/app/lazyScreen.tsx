import { type ComponentType, useEffect, useState } from 'react'
import { translator } from '@/i18n'
import { LostScreen } from './ScreenBoundary'

type Module = { default: ComponentType<any> }

type Screen = ComponentType<any> & { preload(): Promise<void> }

/**
 * A screen whose code is loaded when it is first needed. If the code is there already, the screen shows at
 * once: React's own `lazy` would still wait a third of a second.
 */
export function lazyScreen(load: () => Promise<Module>): Screen {
  let Loaded: ComponentType<any> | undefined
  const preload = async () => {
    Loaded ??= (await load()).default
  }

  function Screen(props: object) {
    const [state, setState] = useState<'' | 'loaded' | 'failed'>('')
    const fetch = () =>
      preload().then(
        () => setState('loaded'),
        () => setState('failed'),
      )
    useEffect(() => {
      if (!Loaded) fetch()
    }, [])

    if (Loaded) return <Loaded {...props} />
    return state && <LostScreen text={translator.t('networkfailed')} onRetry={fetch} />
  }
  return Object.assign(Screen, { preload })
}
