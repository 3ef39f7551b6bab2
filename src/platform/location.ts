import {
  Accuracy,
  getCurrentPositionAsync,
  getForegroundPermissionsAsync,
  getLastKnownPositionAsync,
  hasServicesEnabledAsync,
  requestBackgroundPermissionsAsync,
  requestForegroundPermissionsAsync,
} from 'expo-location'
import { Alert, Platform } from 'react-native'
import { oneDialogAtATime } from './oneDialogAtATime'
import type { Location } from './types'

const timeLimit = 20000
const maximumAge = 1000

const giveUp = () =>
  new Promise<never>((_, reject) => {
    setTimeout(() => reject(new Error('No position within the time limit')), timeLimit)
  })

async function explain({ title, text }: { title: string; text: string }) {
  const { status, canAskAgain } = await getForegroundPermissionsAsync()
  if (status !== 'denied' || !canAskAgain) return
  await new Promise<void>((read) =>
    Alert.alert(title, text, [{ text: 'OK', onPress: () => read() }], { cancelable: true, onDismiss: read }),
  )
}

export const location: Location = {
  async requestPermission(always, reason) {
    if (reason && Platform.OS === 'android') await explain(reason)
    const { granted, canAskAgain } = await oneDialogAtATime(requestForegroundPermissionsAsync)
    if (!granted) return canAskAgain ? 'denied' : 'never_ask_again'
    // The position while the app is closed is optional, so it doesn't matter if this is refused.
    if (always && Platform.OS === 'ios')
      await oneDialogAtATime(requestBackgroundPermissionsAsync).catch(() => undefined)
    return 'granted'
  },
  isEnabled: () => hasServicesEnabledAsync(),
  async isRefused() {
    const { granted, canAskAgain } = await getForegroundPermissionsAsync()
    return !(granted || canAskAgain) || !(await hasServicesEnabledAsync())
  },
  async position() {
    const known = await getLastKnownPositionAsync({ maxAge: maximumAge })
    const { coords } =
      known ?? (await Promise.race([getCurrentPositionAsync({ accuracy: Accuracy.High }), giveUp()]))
    return { latitude: coords.latitude, longitude: coords.longitude }
  },
}
