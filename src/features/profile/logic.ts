import { setLanguage } from '../../i18n'
import { secureStore } from '../../platform/secureStore'
import { requestUnits } from './actions'

export const profileUnits = requestUnits({
  getProfile: {
    async done({ data }) {
      await setLanguage(data?.language)
      await secureStore.set('user_id', JSON.stringify({ user_id: data?.user_id })).catch(() => {})
    },
  },
})
