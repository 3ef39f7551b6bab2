import { AppConfig } from '@/api/AppConfig'
import { openedNotifications, testDevice } from './testing'
import type { Push } from './types'

/** The stand-in server's log shows the tags under which this installation can be reached. */
const tell = () =>
  void globalThis.navigator?.sendBeacon?.(
    `${AppConfig.API_HOST}/sandbox/push`,
    JSON.stringify(testDevice.push.tags),
  )

export const push: Push = {
  start(_appId, onOpened) {
    openedNotifications.listen(onOpened)
  },
  addTag(key, text) {
    testDevice.push.tags[key] = text
    tell()
  },
  removeTags(keys) {
    for (const key of keys) delete testDevice.push.tags[key]
    tell()
  },
}
