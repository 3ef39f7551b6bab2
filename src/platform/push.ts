import { OneSignal } from 'react-native-onesignal'
import { inTurn } from './inTurn'
import type { Push } from './types'

/** The service's native half refuses everything before it has its app id. */
let isOn = false

export const push: Push = {
  start(appId, onOpened) {
    if (!appId) return
    isOn = true
    OneSignal.initialize(appId)
    OneSignal.Notifications.addEventListener('click', onOpened)
    inTurn(() => OneSignal.Notifications.requestPermission(false)).catch(() => undefined)
  },
  addTag(key, text) {
    if (isOn) OneSignal.User.addTag(key, text)
  },
  removeTags(keys) {
    if (isOn) OneSignal.User.removeTags(keys)
  },
}
