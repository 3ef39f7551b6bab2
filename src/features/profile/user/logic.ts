import { secureStore } from '../../../platform/secureStore'
import { registerProfile } from './actions'

export const profileSlice = registerProfile({
  getProfile: {
    async done({ data }) {
      await secureStore.set('user_id', JSON.stringify({ user_id: data?.user_id })).catch(() => {})
    },
  },
})
