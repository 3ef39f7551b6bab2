import { name, type Opening, type RouteName } from '@/navigation/name'
import { service } from '@/navigation/service'
import { location } from '@/platform/location'
import { selectors } from '@/state/selectors'
import type { RootState } from '@/state/slices'

/** From one screen of the suitcase to the next, unless the traveller has gone elsewhere in the meantime. */
export function goOn<R extends RouteName>(from: RouteName, to: R, ...params: Opening<R>) {
  if (service.getCurrentRoute() !== from) return
  service.navigate(to, ...params)
  // Nobody stays behind before a step whose screen is not there yet.
  if (service.getCurrentRoute() === from) service.navigate(name.HOME)
}

export const hasPosition = (state: RootState) => !!selectors.userLocation(state)?.latitude

/** A position is known, and the device can tell a newer one. */
export const isLocated = async (state: RootState) =>
  hasPosition(state) && (await location.isEnabled().catch(() => false))
