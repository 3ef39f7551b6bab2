import { feature } from '../../state/feature'
import type { Status } from '../../state/slices'
import { types } from '../../state/types'
import { getDistanceLocation } from '../../utilities/places'

interface UserLocation {
  latitude: number
  longitude: number
}

const initialHome = { message: '' as unknown, location: undefined as UserLocation | undefined }
const initialSuit = { message: '' as unknown, status: '' as Status }

/** Nearer than this a new position is the old one. */
const moved = 500

const homeSlice = feature(initialHome, (_, setter) => ({
  setLocationUser: setter<{ data: UserLocation }>(types.SET_LOCATION_USER, ({ location }, { data }) => {
    const { latitude = 0, longitude = 0 } = location ?? {}
    return getDistanceLocation(latitude, longitude, data.latitude, data.longitude) > moved
      ? { location: data }
      : {}
  }),
}))

const suitSlice = feature(initialSuit, (request) => ({
  setLocation: request<{ data: { lat: number; lng: number } }>({
    type: types.SET_LOCATION,
    endpoint: 'SavedLocation',
    status: 'status',
    timing: { debounce: 10 },
    send: ({ data }) => data,
  }),
}))

export const home = homeSlice.creators
export const homeReducer = homeSlice.reducer
export const suit = suitSlice.creators
export const suitReducer = suitSlice.reducer
export const suitUnits = suitSlice.units()
