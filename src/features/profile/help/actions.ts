import { files } from '@/platform/files'
import { feature } from '@/state/feature'
import { everything } from '@/state/persistence'
import type { Status } from '@/state/slices'
import { types } from '@/state/types'
import { formOf } from '@/utilities/forms'
import type { FeedbackCategory } from '../records'

const initial = {
  message: '' as unknown,
  statusGetFeedbackCategoryList: '' as Status,
  statusCreateFeedback: '' as Status,
  feedbackCategoryList: [] as FeedbackCategory[],
  dataCreateFeedback: {} as object,
}

type HelpCenter = typeof initial

declare module '@/state/slices' {
  interface Slices {
    help_center: HelpCenter
  }
}

interface Feedback {
  category_id: number
  description: string
  media: { path: string; mime: string }[]
}

const { creators, register } = feature({
  key: 'help_center',
  initial,
  stored: everything,
  // Signing out keeps the topics: they are the same for every user.
  handlers: { [types.CLEAR_DATA]: (slice) => slice },
  rows: (request) => ({
    getFeedbackCategoryList: request<never, FeedbackCategory[]>({
      type: types.GET_FEEDBACK_CATEGORY_LIST,
      endpoint: 'GetFeedbackCategoryList',
      status: 'statusGetFeedbackCategoryList',
      timing: { latest: true },
      keep: ({ data }) => ({ feedbackCategoryList: data ?? [] }),
    }),
    createFeedback: request<Feedback, object>({
      type: types.CREATE_FEEDBACK,
      endpoint: 'CreateFeedback',
      status: 'statusCreateFeedback',
      coversApp: true,
      addsOne: true,
      async send({ category_id, description, media }) {
        const form = formOf({ category_id, description })
        for (const { path, mime } of media)
          await files.append(form, 'media', { path, name: path.split('/').at(-1)!, type: mime })
        return form
      },
      keep: ({ data }) => ({ dataCreateFeedback: data ?? {} }),
    }),
  }),
})

export const helpCenter = creators
export const helpCenterSlice = register()
