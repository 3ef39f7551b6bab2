import { firstError } from '@/api/reply'
import { authentication } from '@/features/authentication/actions'
import { keep } from '@/features/authentication/storedSession'
import { name } from '@/navigation/name'
import { service } from '@/navigation/service'
import { push } from '@/platform/push'
import { types } from '@/state/types'
import { profile, registerProfile } from './actions'

export const profileSlice = registerProfile({
  getProfile: {
    async done({ data }) {
      if (data) await keep('user_id', { user_id: data.user_id })
    },
  },
  updateProfile: {
    done(_, { payload }, { dispatch }) {
      dispatch(profile.getProfile())
      if (!('phone_number' in payload.data)) return
      const { phone_number } = payload.data
      dispatch(authentication.tags(phone_number))
      push.addTag('phoneNumber', phone_number)
    },
    refused: (reply) =>
      firstError(reply) === 'name' ? { type: types.UPDATE_PROFILE_FAIL_II } : { noRetry: true },
  },
  updateProfilePicture: {
    done: (_, __, { dispatch }) => void dispatch(profile.getProfile()),
    refused: () => ({ noRetry: true }),
  },
  sendEmailVerification: {
    done(_, { payload }) {
      // The screen is open already when another code is requested there.
      if (service.getCurrentRoute() !== name.OTP_EMAIL_VERIFICATION)
        service.push(name.OTP_EMAIL_VERIFICATION, payload)
    },
    refused: (reply) =>
      firstError(reply) === 'email' ? { type: types.SEND_EMAIL_VERIFICATION_EMAIL_FAIL } : undefined,
  },
  verifyOTPEmail: {
    done: (_, __, { dispatch }) => void dispatch(profile.getProfile()),
  },
})
