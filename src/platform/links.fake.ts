import { openedLinks } from './testing'
import type { Links } from './types'

export const links: Links = { listen: openedLinks.listen }
