import { firstError } from '@/api/reply'
import { dashboardBusiness, registerDashboard } from './actions'

export const dashboardBusinessSlice = registerDashboard({
  editAutoUrl: {
    refused(reply, action) {
      if (String(firstError(reply)) === '450') return dashboardBusiness.failEditAutoUrlAuth(reply, action)
    },
  },
  rescheduleExperience: {
    done: (_reply, _action, { dispatch }) => void dispatch(dashboardBusiness.getListAgenda({ data: {} })),
  },
})
