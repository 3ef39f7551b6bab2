import type { Position } from '../../../platform/types'
import { feature } from '../../../state/feature'
import { only } from '../../../state/persistence'
import { types } from '../../../state/types'
import { getDistanceLocation } from '../../../utilities/places'
import type { ExperienceArea } from '../../experience/records'

const initial = {
  message: '' as unknown,
  location: undefined as Position | undefined,
  /** How often the suitcase was opened from the home since the last choice of a mood, counted from 1. */
  countListSuit: 1,
  /** The banner of the experience home is still to be shown. */
  showBanner: true,
}

declare module '../../../state/slices' {
  interface Slices {
    home: typeof initial
  }
}

/** Nearer than this a new position is the old one. */
const moved = 500

const { creators, register } = feature({
  key: 'home',
  initial,
  stored: only('savedCurrentVersion', 'healthCenter', 'location', 'countListSuit', 'showBanner'),
  rows: (request, setter) => ({
    getAllArea: request<never, ExperienceArea[]>({
      type: types.GET_ALL_AREA,
      endpoint: 'GetAllArea',
      cb: 'both',
    }),
    setLocationUser: setter<{ data: Position }>(types.SET_LOCATION_USER, ({ location }, { data }) => {
      const { latitude = 0, longitude = 0 } = location ?? {}
      return getDistanceLocation(latitude, longitude, data.latitude, data.longitude) > moved
        ? { location: data }
        : {}
    }),
    resetCountSeeSuit: setter(types.RESET_COUNT_SEE_SUIT, () => ({ countListSuit: 1 })),
  }),
})

export const home = creators
export const homeSlice = register()
