import { location } from '@/platform/location'
import { selectors } from '@/state/selectors'
import type { RootState } from '@/state/slices'

export const hasPosition = (state: RootState) => !!selectors.userLocation(state)?.latitude

/** A position is known, and the device can tell a newer one. */
export const isLocated = async (state: RootState) =>
  hasPosition(state) && (await location.isEnabled().catch(() => false))
