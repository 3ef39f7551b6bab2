import type { Tracking } from './types'

export const tracking: Tracking = {
  request: async () => 'unavailable',
  status: async () => 'unavailable',
}
