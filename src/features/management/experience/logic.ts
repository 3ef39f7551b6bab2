import type { Action } from 'redux'
import { name, type Target } from '@/navigation/name'
import { resetToBusiness } from '../resetToBusiness'
import { registerOwnExperience } from './actions'

/** Back to the dashboard, or to a screen above it. */
const leadTo =
  <Sent extends Action>(above: (sent: Sent) => Target[] = () => []) =>
  (_: unknown, sent: Sent) =>
    resetToBusiness(...above(sent))

/** An experience that is handed in is thanked for, and nobody comes back to hand it in twice. */
const saved = leadTo(({ payload }: Action & { payload: { status: 'Draft' | '' } }) =>
  payload.status ? [] : [[name.SUCCESS_EXPERIENCE_LIST]],
)

/** The menu of the experience loads what has changed. */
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
