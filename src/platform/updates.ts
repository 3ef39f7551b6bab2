import {
  addUpdatesStateChangeListener,
  checkForUpdateAsync,
  fetchUpdateAsync,
  reloadAsync,
} from 'expo-updates'
import type { Updates } from './types'

export const updates: Updates = {
  check: async () => (await checkForUpdateAsync()).isAvailable,
  async download(onProgress) {
    const subscription = addUpdatesStateChangeListener(({ context }) => onProgress(context.downloadProgress))
    try {
      const { isNew } = await fetchUpdateAsync()
      if (!isNew) throw new Error('There is no update any more')
    } finally {
      subscription.remove()
    }
  },
  restart: () => reloadAsync(),
}
