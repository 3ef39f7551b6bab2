import { Linking } from 'react-native'
import type { Links } from './types'

/** A short link leads to the long one that carries the parameters. */
const resolve = async (url: string) => {
  const shortLinks = process.env.EXPO_PUBLIC_SHORT_LINK_DOMAIN
  if (!shortLinks || !url.startsWith(`${shortLinks}/`)) return url
  return fetch(url).then(
    (answer) => answer.url,
    () => url,
  )
}

export const links: Links = {
  listen(onLink) {
    let newest = 0
    const report = async (url?: string | null) => {
      if (!url) return
      const arrived = ++newest
      const address = await resolve(url)
      if (arrived === newest) onLink(address)
    }
    const subscription = Linking.addEventListener('url', ({ url }) => report(url))
    Linking.getInitialURL().then(report, () => undefined)
    return () => {
      newest++
      subscription.remove()
    }
  },
}
