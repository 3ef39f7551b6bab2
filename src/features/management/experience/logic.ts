import { name } from '@/navigation/name'
import { onceInFront } from '@/navigation/useWhenInFront'
import type { With } from '@/state/feature'
import type { EffectTools } from '@/state/request'
import { resetToBusiness } from '../resetToBusiness'
import { registerOwnExperience } from './actions'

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

export const ownExperienceSlice = registerOwnExperience({
  addExperience: { done: showSaved },
  editExperience: { done: showSaved },
  editSlotExperience: { done: showMenu },
  editSlotPriceExperience: { done: showMenu },
  deleteExperience: { done: showDashboard },
  unpublishExperience: { done: showDashboard },
})
