import { firstError } from '@/api/reply'
import { types } from '@/state/types'
import { dashboardBusiness, registerDashboard } from './actions'

export const dashboardBusinessSlice = registerDashboard({
  editAutoUrl: {
    refused: (reply) =>
      String(firstError(reply)) === '450' ? { type: types.EDIT_AUTO_URL_FAIL_AUTH } : undefined,
  },
  rescheduleExperience: {
    done: (_reply, _action, { dispatch }) => void dispatch(dashboardBusiness.getListAgenda({ data: {} })),
  },
})
