import type { BroadcastSlotGroup } from '@/features/business/dashboard/records'
import type { ExperienceTheme } from '@/features/experience/records'
import { base } from '@/features/experience/slice'
import { feature, sendData, type With } from '@/state/feature'
import { types } from '@/state/types'
import { formOf } from '@/utilities/forms'
import { type ExperienceForm, experienceForm } from './form'
import type { ExperienceLanguage, OwnExperienceDetail, SlotEdit, SlotPriceSetup } from './records'

/** If the same request is made several times at once, only the last one is sent. */
const lastOfBurst = { debounce: 100 }

interface Chosen {
  experience_id: number
}

/** An experience that the business hands in, or keeps as a draft. */
interface Written extends With<ExperienceForm> {
  status: 'Draft' | ''
}

/** What a business does with its own experiences. They share a slice with the experiences for travellers. */
const { creators, register } = feature({
  ...base,
  rows: (request, setter) => ({
    getExperience: request<With<Chosen>, OwnExperienceDetail>({
      type: types.GET_EXPERIENCE,
      endpoint: 'DetailExperience',
      status: 'statusGetExperienceDetail',
      timing: lastOfBurst,
      send: ({ data }) => formOf(data),
    }),
    addExperience: request<Written>({
      type: types.ADD_EXPERIENCE,
      endpoint: 'AddExperience',
      status: 'statusExperience',
      coversApp: true,
      addsOne: true,
      timing: { ...lastOfBurst, latest: true },
      send: ({ data }) => experienceForm(data),
    }),
    editExperience: request<Written>({
      type: types.EDIT_EXPERIENCE,
      endpoint: 'EditExperience',
      status: 'statusExperience',
      coversApp: true,
      timing: lastOfBurst,
      send: ({ data }) => experienceForm(data),
    }),
    setLoadingExperience: setter(types.SET_LOADING_EXPERIENCE, () => ({
      statusCheckOTP: '',
      statusExperience: '',
    })),
    getLanguage: request<never, ExperienceLanguage[]>({
      type: types.GET_LANGUAGE,
      endpoint: 'GetLanguage',
      timing: lastOfBurst,
    }),
    getSubTheme: request<With<{ parent_id: number }>, Pick<ExperienceTheme, 'theme_id' | 'theme_name'>[]>({
      type: types.GET_SUB_THEMES,
      endpoint: 'GetSubThemes',
      timing: lastOfBurst,
      send: sendData,
    }),
    getOTP: request<With<{ is_live: string; action: 'add_experience' }>, { otp_code?: string }>({
      type: types.EXPERIENCE_OTP_GET,
      endpoint: 'GenerateOTPExperience',
      status: 'statusOTP',
      coversApp: true,
      timing: lastOfBurst,
      send: sendData,
      keep: ({ data }) => ({ dataOTP: data ?? {} }),
    }),
    checkOTP: request<With<{ otp_code: string }>>({
      type: types.EXPERIENCE_CHECK_OTP,
      endpoint: 'VerifyOTPExperience',
      status: 'statusCheckOTP',
      cb: 'both',
      coversApp: true,
      send: sendData,
    }),
    editSlotExperience: request<With<SlotEdit>>({
      type: types.EDIT_SLOT_EXPERIENCE,
      endpoint: 'EditSlotExperience',
      coversApp: true,
      send: sendData,
    }),
    editSlotPriceExperience: request<With<SlotPriceSetup>>({
      type: types.EDIT_SLOT_PRICE_EXPERIENCE,
      endpoint: 'EditSlotPriceExperience',
      coversApp: true,
      timing: lastOfBurst,
      send: ({ data }) => formOf(data),
    }),
    deleteExperience: request<With<Chosen>>({
      type: types.DELETE_EXPERIENCE,
      endpoint: 'DeleteExperience',
      coversApp: true,
      timing: lastOfBurst,
      send: ({ data }) => formOf(data),
    }),
    unpublishExperience: request<With<Chosen>>({
      type: types.UNPUBLISH_EXPERIENCE,
      endpoint: 'UnpublishExperience',
      coversApp: true,
      timing: lastOfBurst,
      send: ({ data }) => formOf(data),
    }),
    /** The slots of experiences between two days; "12,15" are the ids of two experiences. */
    getSlotExperience: request<
      With<{ experience_ids: string; from_date: string; to_date: string }>,
      BroadcastSlotGroup[]
    >({
      type: types.GET_LIST_SLOT,
      endpoint: 'ListSlotBroadcast',
      send: sendData,
    }),
  }),
})

export const ownExperience = creators
export const registerOwnExperience = register
