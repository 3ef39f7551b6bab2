import { posthog } from './posthog'
import { note } from './testing'
import type { Analytics } from './types'

export const analytics: Analytics = {
  event(name, properties) {
    note('event', name, properties)
    posthog.event(name, properties)
  },
  screenView(name) {
    note('screenView', name)
    posthog.screenView(name)
  },
}
