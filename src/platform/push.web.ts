import { openedNotifications, testDevice } from './testing'
import type { Push } from './types'

export const push: Push = {
  start(_appId, onOpened) {
    openedNotifications.listen(onOpened)
  },
  addTag(key, text) {
    testDevice.push.tags[key] = text
  },
  removeTags(keys) {
    for (const key of keys) delete testDevice.push.tags[key]
  },
}
