import { resetToBusiness } from '@/features/management/resetToBusiness'
import { name } from '@/navigation/name'
import { onceInFront } from '@/navigation/useWhenInFront'
import type { EffectTools, With } from '@/state/feature'
import { downloadAndOpenFile } from '@/utilities/downloadAndOpenFile'
import { experience, registerExperience } from './actions'

interface Sent {
  payload: { status: 'Draft' | '' }
}

/** Back to the dashboard; an experience that is handed in is thanked for first, and nobody comes back to hand it in twice. */
const showSaved = (_: unknown, { payload }: Sent, { isInFront }: EffectTools) =>
  onceInFront(isInFront, () =>
    payload.status ? resetToBusiness() : resetToBusiness([name.SUCCESS_EXPERIENCE_LIST]),
  )

/** Back to the menu of the experience, which loads what has changed. */
function showMenu(_: unknown, { payload }: { payload: With<{ experience_id: number }> }, tools: EffectTools) {
  const { experience_id: experienceId } = payload.data
  onceInFront(tools.isInFront, () =>
    resetToBusiness([name.MENU_EXPERIENCE, { screen: 'edit', experienceId }]),
  )
}

const showDashboard = (_: unknown, __: unknown, { isInFront }: EffectTools) =>
  onceInFront(isInFront, () => resetToBusiness())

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
  addExperience: { done: showSaved },
  editExperience: { done: showSaved },
  editSlotExperience: { done: showMenu },
  editSlotPriceExperience: { done: showMenu },
  deleteExperience: { done: showDashboard },
  unpublishExperience: { done: showDashboard },
  setReportReview: {
    done: (_, { payload }, { dispatch }) =>
      void dispatch(experience.enableReportToggle({ review_id: payload.data.review_id })),
  },
})
