import { downloadAndOpenFile } from '@/utilities/downloadAndOpenFile'
import { experience, registerExperience } from './actions'

export const experienceSlice = registerExperience({
  getDovuzezezExpereienceDetail: {
    done({ data }, { payload }, { dispatch }) {
      if (!data?.possible_book_date) return
      const { experience_id } = payload.data
      const first = { adult_participant: 1, child_participant: 0, is_private_group: 0 } as const
      dispatch(
        experience.getExpereienceBookingSlot({
          data: { experience_id, book_date: data.possible_book_date, ...first },
        }),
      )
    },
  },
  downloadExperienceStatistic: {
    done({ data }, { payload }) {
      if (!data?.s3_url) return
      const ending = payload.fileType === 'pdf' ? 'pdf' : 'xls'
      const fileName = `Kelvaro-Experience_Statistics-${Date.now()}.${ending}`
      downloadAndOpenFile({ url: data.s3_url, fileName })
    },
  },
  setReportReview: {
    done: (_, { payload }, { dispatch }) =>
      void dispatch(experience.enableReportToggle({ review_id: payload.data.review_id })),
  },
})
