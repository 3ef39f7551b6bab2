import { feature } from '@/state/feature'
import { paginationLimit } from '@/state/heldList'
import type { Status } from '@/state/slices'
import { types } from '@/state/types'
import type { NotificationList } from '../records'

const initial = {
  message: '' as unknown,
  statusRead: '' as Status,
}

type Notification = typeof initial

declare module '@/state/slices' {
  interface Slices {
    notification: Notification
  }
}

const listPage = ({ page = 1 }: { page?: number }) => ({ page, limit: paginationLimit })

const { creators, register } = feature({
  key: 'notification',
  initial,
  rows: (request) => ({
    get: request<{ page?: number }, NotificationList>({
      type: types.NOTIFICATION_GET,
      endpoint: 'NotificationList',
      status: 'status',
      send: listPage,
    }),
    getMore: request<{ page?: number }, NotificationList>({
      type: types.NOTIFICATION_GET_MORE,
      endpoint: 'NotificationList',
      send: listPage,
    }),
    read: request<{ notification_id: number }>({
      type: types.NOTIFICATION_READ,
      endpoint: 'NotificationRead',
      status: 'statusRead',
      timing: { debounce: 500, latest: true },
      send: ({ notification_id }) => ({ notification_id }),
    }),
  }),
})

export const notification = creators
export const notificationSlice = register()
