import { feature } from '../../../state/feature'
import { only } from '../../../state/persistence'
import { types } from '../../../state/types'
import type { UserProfile } from '../records'
import { initial, profileFields } from './slice'

const { creators, register } = feature({
  key: 'profile',
  initial,
  stored: only('appLanguage'),
  rows: (request, setter) => ({
    setUserID: setter<number | string>(types.SET_USER_ID, (_, userID) => ({ userID })),
    getProfile: request<never, UserProfile>({
      type: types.GET_PROFILE,
      endpoint: 'GetProfile',
      status: 'statusGetProfile',
      cb: 'both',
      keep: ({ data }) => profileFields(data),
    }),
  }),
})

export const profile = creators
export const registerProfile = register
