import { OneSignal } from 'react-native-onesignal'
import { oneDialogAtATime } from './oneDialogAtATime'
import type { Push } from './types'

/** Whether the service has started. Without an app id it never does, and its other functions would fail. */
let isOn = false

export const push: Push = {
  start(appId, onOpened) {
    if (!appId) return
    isOn = true
    OneSignal.initialize(appId)
    OneSignal.Notifications.addEventListener('click', onOpened)
    oneDialogAtATime(() => OneSignal.Notifications.requestPermission(false)).catch(() => undefined)
  },
  addTag(key, text) {
    if (isOn) OneSignal.User.addTag(key, text)
  },
  removeTags(keys) {
    if (isOn) OneSignal.User.removeTags(keys)
  },
}
