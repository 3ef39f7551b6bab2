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

/** Browsers leave the page usable beside their question. Once it is answered, the position may take longer. */
const leftAlone = () =>
  new Promise<undefined>((leave) => {
    setTimeout(async () => {
      if ((await permission()) === 'prompt') leave(undefined)
    }, 10_000)
  })

export const location: Location = {
  async requestPermission() {
    // Asking for the position is the only way to ask for the permission.
    if ((await permission()) === 'prompt') {
      const known = await position().catch(() => undefined)
      // Some browsers go on saying that they would ask.
      if (known) return 'granted'
    }
    const state = await permission()
    return state === 'granted' ? 'granted' : state === 'denied' ? 'never_ask_again' : 'denied'
  },
  awaitPermission: () => Promise.race([location.requestPermission(), leftAlone()]),
  isEnabled: async () => 'geolocation' in navigator,
  isRefused: async () => (await permission()) === 'denied',
  position,
}
