import { feature } from '@/state/feature'
import { paginationLimit } from '@/state/heldList'
import type { Status } from '@/state/slices'
import { types } from '@/state/types'
import type { NotificationItem, NotificationList } from '../records'

const initial = {
  message: '' as unknown,
  status: '' as Status,
  statusNew: '' as Status,
  statusRead: '' as Status,
  /** How many have been read: with the last one the home's dot goes. */
  countRead: 0,
  listNotification: { notifications: [] as NotificationItem[], nextPage: 0, currentPage: 0 },
}

type Notification = typeof initial

declare module '@/state/slices' {
  interface Slices {
    notification: Notification
  }
}

/** An answered request loses its buttons where it stands: loading the list anew would lose the place in it. */
const answered = (slice: Notification, { request }: { request: { live_moment_id: number } }) => ({
  ...slice,
  listNotification: {
    ...slice.listNotification,
    notifications: slice.listNotification.notifications.map((item) =>
      item.entity === 'request_live_moment' && item.entity_id === request.live_moment_id
        ? { ...item, reference_data: { ...item.reference_data, live_moment_status: 'answered' } }
        : item,
    ),
  },
})

const { creators, register } = feature({
  key: 'notification',
  initial,
  handlers: { ACCEPT_REQUEST_LIVE_MOMENT_SUCCESS: answered, REJECT_REQUEST_LIVE_MOMENT_SUCCESS: answered },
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
      keep: (_, { countRead }) => ({ countRead: countRead + 1 }),
    }),
  }),
})

export const notification = creators
export const notificationSlice = register()
