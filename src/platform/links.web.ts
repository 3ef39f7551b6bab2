import { openedLinks } from './testing'
import type { Links } from './types'

export const links: Links = {
  listen(onLink) {
    if (location.search) {
      const start = location.href
      // Else a reload would open the link again.
      history.replaceState(history.state, '', location.pathname)
      onLink(start)
    }
    return openedLinks.listen(onLink)
  },
}
