import { feature } from '../../state/feature'
import { types } from '../../state/types'
import type { UserProfile } from './records'
import { initial, profileFields } from './slice'

const { creators, reducer, units } = feature(initial, (request, setter) => ({
  setUserID: setter<number | string>(types.SET_USER_ID, (_, userID) => ({ userID })),
  getProfile: request<never, UserProfile>({
    type: types.GET_PROFILE,
    endpoint: 'GetProfile',
    status: 'statusGetProfile',
    cb: 'both',
    keep: ({ data }) => profileFields(data),
  }),
}))

export const profile = creators
export const profileReducer = reducer
export const requestUnits = units
