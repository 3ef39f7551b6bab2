import { location } from '@/platform/location'
import { selectors } from '@/state/selectors'
import type { RootState } from '@/state/slices'

export const hasPosition = (state: RootState) => !!selectors.userLocation(state)?.latitude

/** A position is stored, and location is switched on, so that it can be renewed. */
export const isLocated = async (state: RootState) =>
  hasPosition(state) && (await location.isEnabled().catch(() => false))
