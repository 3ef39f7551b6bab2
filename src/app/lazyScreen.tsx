import { type ComponentType, useEffect, useState } from 'react'

type Module = { default: ComponentType<any> }

type Screen = ComponentType<any> & { preload(): Promise<void> }

/**
 * A screen whose code is fetched when it is first needed. Once it is there, fetched ahead or on a phone, it draws at
 * once: React's own `lazy` would wait a third of a second even then.
 */
export function lazyScreen(load: () => Promise<Module>): Screen {
  let Loaded: ComponentType<any> | undefined
  const preload = async () => {
    Loaded ??= (await load()).default
  }

  function Screen(props: object) {
    const [, redraw] = useState(false)
    useEffect(() => {
      if (Loaded) return
      let timer: ReturnType<typeof setTimeout>
      const fetch = () =>
        preload().then(
          () => redraw(true),
          () => {
            timer = setTimeout(fetch, 1000)
          },
        )
      fetch()
      return () => clearTimeout(timer)
    }, [])
    return Loaded ? <Loaded {...props} /> : null
  }
  return Object.assign(Screen, { preload })
}
