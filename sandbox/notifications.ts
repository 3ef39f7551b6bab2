import dayjs from 'dayjs'
import type { NotificationItem, NotificationList } from '../src/features/profile/records.ts'
import { accounts } from './accounts.ts'
import { type Ask, on } from './api.ts'
import { dateText, pageOf, say, type Words } from './format.ts'
import { refuse } from './refusal.ts'
import { notices } from './seed/notifications.ts'
import { seeded } from './world.ts'

interface Notice extends Omit<NotificationItem, 'message' | 'created_at_formatted'> {
  user_id: number
  words: Words
  created: string
}

const state = seeded(() => ({
  /** The latest first. */
  list: accounts.list.flatMap(({ user_id, username }) =>
    (notices[username] ?? []).map(
      ([entity, entity_id, words, reference_data], i): Notice => ({
        notification_id: user_id * 100 + i,
        user_id,
        entity,
        entity_id,
        words,
        reference_data: reference_data && { ...reference_data },
        is_read: i < 5 ? 0 : 1,
        created: dayjs()
          .subtract(i * 7 + 1, 'hours')
          .toISOString(),
      }),
    ),
  ),
}))

/** Adds a notification about what somebody else, or the server, has done. */
export function notify(
  user_id: number,
  [entity, entity_id]: [entity: NotificationItem['entity'], entity_id: number],
  words: Words,
  reference_data?: NotificationItem['reference_data'],
) {
  const notification_id = Math.max(0, ...state.list.map((each) => each.notification_id)) + 1
  const created = new Date().toISOString()
  state.list.unshift({
    notification_id,
    user_id,
    entity,
    entity_id,
    words,
    reference_data,
    is_read: 0,
    created,
  })
}

const listOf = ({ user }: Ask) => state.list.filter((each) => each.user_id === user.user_id)

on<{ page?: number; limit?: number }>('NotificationList', 'member', (ask): NotificationList => {
  const { items, paging } = pageOf(listOf(ask), ask.data)
  return {
    ...paging,
    notifications: items.map(({ user_id: _, words, created, ...notice }) => ({
      ...notice,
      message: say(ask.lang, words),
      created_at_formatted: dateText(created, ask.lang, 'D MMM YYYY, HH:mm'),
    })),
  }
})

on<{ notification_id: number }>('NotificationRead', 'member', (ask) => {
  const notice = listOf(ask).find((each) => each.notification_id === Number(ask.data.notification_id))
  if (!notice) return refuse(['This notification no longer exists', 'Notifikasi ini sudah tidak ada'])
  notice.is_read = 1
})

on('NotificationStatus', 'member', (ask) => ({
  is_all_read: listOf(ask).every((each) => each.is_read) ? 1 : 0,
}))

/** The notifications of all accounts about one thing. */
export const noticesOf = (entity: NotificationItem['entity'], entity_id: number) =>
  state.list.filter((each) => each.entity === entity && each.entity_id === entity_id)
