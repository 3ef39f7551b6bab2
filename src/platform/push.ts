import { OneSignal } from 'react-native-onesignal'
import type { Push } from './types'

export const push: Push = {
  start(appId, onOpened) {
    OneSignal.initialize(appId)
    OneSignal.Notifications.addEventListener('click', onOpened)
    OneSignal.Notifications.requestPermission(false).catch(() => undefined)
  },
  addTag: (key, text) => OneSignal.User.addTag(key, text),
  removeTags: (keys) => OneSignal.User.removeTags(keys),
}
