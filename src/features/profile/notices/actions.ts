import { feature } from '../../../state/feature'
import { paginationLimit } from '../../../state/heldList'
import type { Status } from '../../../state/slices'
import { types } from '../../../state/types'
import type { NotificationItem, NotificationList } from '../records'

const initial = {
  message: '' as unknown,
  status: '' as Status,
  statusNew: '' as Status,
  statusRead: '' as Status,
  listNotification: { notifications: [] as NotificationItem[], nextPage: 0, currentPage: 0 },
}

type Notification = typeof initial

declare module '../../../state/slices' {
  interface Slices {
    notification: Notification
  }
}

const { creators, register } = feature({
  key: 'notification',
  initial,
  rows: (request, _, paged) => ({
    get: paged<never, NotificationList>({
      type: types.NOTIFICATION_GET,
      more: types.NOTIFICATION_GET_MORE,
      endpoint: 'NotificationList',
      status: 'status',
      statusMore: 'statusNew',
      send: () => ({ limit: paginationLimit }),
      next: ({ listNotification }) => listNotification.nextPage,
      keep: ({ data }, { listNotification }, _payload, isMore) => ({
        listNotification: {
          notifications: [...(isMore ? listNotification.notifications : []), ...(data?.notifications ?? [])],
          nextPage: data?.next_page ?? 0,
          currentPage: data?.page ?? 1,
        },
      }),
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
