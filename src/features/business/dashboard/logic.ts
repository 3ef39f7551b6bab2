import { firstError } from '@/api/reply'
import { types } from '@/state/types'
import { registerDashboard } from './actions'

export const dashboardBusinessSlice = registerDashboard({
  editAutoUrl: {
    refused: (reply) =>
      String(firstError(reply)) === '450' ? { type: types.EDIT_AUTO_URL_FAIL_AUTH } : undefined,
  },
})
