import { home } from '@/features/destination/homeTab/actions'
import { profile } from '@/features/profile/user/actions'
import { setLanguage } from '@/i18n'
import { name } from '@/navigation/name'
import { listener } from '@/navigation/push'
import { container, service } from '@/navigation/service'
import { device } from '@/platform/device'
import type { Unit } from '@/state/chain'
import { languageOf } from '@/state/headers'
import { deviceLanguage, main } from '@/state/main'
import { showChangeMood } from '@/state/moods'
import { selectors } from '@/state/selectors'
import type { RootState } from '@/state/slices'
import { types } from '@/state/types'

/** The first screen: the onboarding once, the choice of a mood when it is due, else the home screen. */
export function firstRoute(state: RootState) {
  if (selectors.isOnboarded(state)) return name.ONBOARDING
  return showChangeMood(state) ? name.MOOD : name.HOME
}

/** Picks the language and opens the first screen. */
export const launchUnit: Unit = {
  types: types.LAUNCH_APP,
  debounce: 500,
  async work(_, { dispatch, getState }) {
    // Responses to the requests below may open screens, which needs the navigator.
    if (!container.isReady()) await new Promise((ready) => container.addListener('ready', ready))
    dispatch(main.saveDeviceInfo({ phoneType: device.model, systemVersion: device.systemVersion }))
    dispatch(main.set({ lang: deviceLanguage(), setLang: true }))
    const state = getState()
    if (selectors.isLogin(state)) dispatch(profile.getProfile())
    await setLanguage(languageOf(state))

    const first = firstRoute(state)
    if (first === name.ONBOARDING) dispatch(home.setCurrentVersion({ version: device.version }))
    // In development, another screen may show: the gallery, or any if changed code launches the app again.
    if (service.getCurrentRoute() === name.SPLASHSCREEN)
      service.navigate(first, first === name.MOOD ? { from: 'experience' } : undefined)
    if (first !== name.ONBOARDING) dispatch(listener.resumeListenerPending())
  },
}
