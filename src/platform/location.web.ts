import type { Location, Position } from './types'

const options = { enableHighAccuracy: true, timeout: 20000, maximumAge: 1000 }

const position = () =>
  new Promise<Position>((resolve, reject) => {
    navigator.geolocation.getCurrentPosition(
      ({ coords }) => resolve({ latitude: coords.latitude, longitude: coords.longitude }),
      reject,
      options,
    )
  })

const permission = async () => (await navigator.permissions.query({ name: 'geolocation' })).state

/**
 * Browsers ask for the permission only when an app requests the position. The time limit of a second begins
 * with the user's answer. If no position comes in time, the permission has been given all the same.
 */
const ask = () =>
  new Promise<boolean>((answer) => {
    navigator.geolocation.getCurrentPosition(
      () => answer(true),
      ({ code }) => answer(code !== 1),
      { timeout: 1000, maximumAge: Number.POSITIVE_INFINITY },
    )
  })

export const location: Location = {
  async requestPermission() {
    // Some browsers still report "prompt" after the user has agreed.
    if ((await permission()) === 'prompt' && (await ask())) return 'granted'
    const state = await permission()
    return state === 'granted' ? 'granted' : state === 'denied' ? 'never_ask_again' : 'denied'
  },
  isEnabled: async () => 'geolocation' in navigator,
  isRefused: async () => (await permission()) === 'denied',
  position,
}
