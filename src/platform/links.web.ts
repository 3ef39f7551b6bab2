import { openedLinks } from './testing'
import type { Links } from './types'

/** The link that has opened the page. The address loses it, so that a reload doesn't follow it again. */
let start = location.search && location.href
if (start) history.replaceState(history.state, '', location.pathname + location.hash)

export const links: Links = {
  listen(onLink) {
    if (start) onLink(start)
    start = ''
    return openedLinks.listen(onLink)
  },
}
