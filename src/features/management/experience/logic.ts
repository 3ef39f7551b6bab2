import type { Action } from 'redux'
import { name, type Target } from '@/navigation/name'
import { resetToBusiness } from '../resetToBusiness'
import { registerOwnExperience } from './actions'

/** Opens the business's dashboard, and the given screens above it. */
const leadTo =
  <Sent extends Action>(above: (sent: Sent) => Target[] = () => []) =>
  (_: unknown, sent: Sent) =>
    resetToBusiness(...above(sent))

/** Opens the dashboard, with a thank-you page above it unless a draft was saved. "Back" skips the form. */
const saved = leadTo(({ payload }: Action & { payload: { status: 'Draft' | '' } }) =>
  payload.status ? [] : [[name.SUCCESS_EXPERIENCE_LIST]],
)

/** Opens the menu of the experience anew, so that it loads what has changed. */
const changed = leadTo(({ payload }: Action & { payload: { data: { experience_id: number } } }) => [
  [name.MENU_EXPERIENCE, { screen: 'edit', experienceId: payload.data.experience_id }],
])

export const ownExperienceSlice = registerOwnExperience({
  addExperience: { done: saved },
  editExperience: { done: saved },
  editSlotExperience: { done: changed },
  editSlotPriceExperience: { done: changed },
  deleteExperience: { done: leadTo() },
  unpublishExperience: { done: leadTo() },
})
