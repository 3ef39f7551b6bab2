import { files } from '@/platform/files'
import type { FilePart } from '@/platform/types'
import { feature, sendData, type With } from '@/state/feature'
import { paginationLimit } from '@/state/heldList'
import { only } from '@/state/persistence'
import { types } from '@/state/types'
import type { ActivitySummary, BadgeReply, ProfileUpdate, ReferralList, UserProfile } from '../records'
import { handlers, initial, profileFields } from './slice'

export interface EmailCodeRequest {
  email: string
  /** What the code is requested for: a new address, the present one, or another code for that. */
  from: 'personal_info' | 'profile' | 'step_otp'
  /** Called once the new address is verified. */
  callback?(): void
}

const friendsPage = ({ page = 1 }: { page?: number }) => ({ page, limit: paginationLimit })

const { creators, register } = feature({
  key: 'profile',
  initial,
  stored: only('appLanguage'),
  keptOnStartAnew: ['appLanguage', 'userID'],
  handlers,
  rows: (request, setter) => ({
    setUserID: setter<number | string>(types.SET_USER_ID, (_, userID) => ({ userID })),
    getProfile: request<never, UserProfile>({
      type: types.GET_PROFILE,
      endpoint: 'GetProfile',
      status: 'statusGetProfile',
      cb: 'both',
      keep: ({ data }, { statusUpdate, appLanguage }) => ({
        ...(data && profileFields(data)),
        // While a new language is being saved, the response may still have the former one.
        ...(statusUpdate === 'loading' && { appLanguage }),
      }),
    }),
    updateProfile: request<With<ProfileUpdate>>({
      type: types.UPDATE_PROFILE,
      endpoint: 'UpdateProfile',
      status: 'statusUpdate',
      cb: 'both',
      coversApp: true,
      send: sendData,
      keep: (_, { appLanguage }, { data }) => ({
        appLanguage: 'language' in data ? data.language : appLanguage,
      }),
    }),
    updateProfilePicture: request<With<{ file: FilePart }>>({
      type: types.UPDATE_PROFILE_PICTURE,
      endpoint: 'UpdateProfilePicture',
      status: 'statusUpdate',
      coversApp: true,
      async send({ data }) {
        const form = new FormData()
        await files.append(form, 'file', data.file)
        return form
      },
    }),
    getMySummary: request<never, ActivitySummary>({
      type: types.GET_MYSUMMARY,
      endpoint: 'ProfileActivitySummary',
      status: 'statusMySummary',
      keep: ({ data }) => ({
        isSummaryKnown: true,
        totalContribution: data?.total_contribute ?? 0,
        totalBadge: data?.total_contribute ?? 0,
        totalFile: data?.total_file ?? 0,
        profileName: data?.name ?? '',
        profileUsername: data?.username ?? '',
        profilePicture: data?.avatar ?? '',
        tncLink: data?.tnc_link ?? '',
        privacyPolicyLink: data?.privacy_policy_link ?? '',
      }),
    }),
    profileBadge: request<never, BadgeReply>({
      type: types.PROFILE_BADGE,
      endpoint: 'ProfileBadge',
      status: 'statusProfileBadge',
    }),
    sendEmailVerification: request<EmailCodeRequest>({
      type: types.SEND_EMAIL_VERIFICATION,
      endpoint: 'SendEmailVerification',
      status: 'statusEmailVerification',
      cb: 'both',
      coversApp: true,
      send: ({ email }) => ({ email }),
    }),
    verifyOTPEmail: request<{ otp_code: string }>({
      type: types.VERIFY_OTP_EMAIL,
      endpoint: 'VerifyOTPEmail',
      status: 'statusVerifyOTPEmail',
      cb: 'both',
      coversApp: true,
      send: ({ otp_code }) => ({ otp_code }),
      keep: () => ({ is_email_verified: true }),
    }),
    getReferralList: request<{ page?: number }, ReferralList>({
      type: types.GET_REFERRAL_LIST,
      endpoint: 'GetReferralList',
      status: 'statusGetReferralList',
      send: friendsPage,
    }),
    getReferralListMore: request<{ page?: number }, ReferralList>({
      type: types.GET_REFERRAL_LIST_MORE,
      endpoint: 'GetReferralList',
      status: 'statusGetReferralListMore',
      send: friendsPage,
    }),
  }),
})

export const profile = creators
export const registerProfile = register
