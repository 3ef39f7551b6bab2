import type {
  TicketBroadcast,
  TicketBroadcastDetail,
  TicketBroadcastList,
} from '../../src/features/booking/records.ts'
import type { Account } from '../accounts.ts'
import { on } from '../api.ts'
import { findExperience } from '../experiences.ts'
import { dateText, type Lang, pageOf, say } from '../format.ts'
import { refuse } from '../refusal.ts'
import { now, seeded } from '../world.ts'
import { type Booking, bookings, bookingsOf } from './bookings.ts'

export interface Broadcast {
  broadcast_id: number
  experience_id: number
  slot_ids: number[]
  /** "YYYY-MM-DD": the days whose guests get it. */
  from: string
  to: string
  title: string
  description: string
  /** Nobody sees it before. */
  sent: number
  read_by: number[]
}

const texts: [title: string, description: string][] = [
  [
    'High tide in the morning',
    `The sea will be at its best half an hour before we planned. Please be at the beach by 06:45, we will have
    coffee ready. Bring a towel and something dry to wear, and leave your valuables at home: there is one
    locker for each guest, but they are small. If you have never swum in the sea before, tell your teacher.`,
  ],
  ['Parkir di sisi utara', 'Gerbang selatan ditutup untuk upacara. Silakan parkir di sisi utara pantai.'],
  ['See you soon!', 'Your teachers Made and Rio are looking forward to meeting you.'],
]

/** The organizer of the first confirmed booking has something to tell. */
const state = seeded(() => {
  const { experience_id, slot_id, date } = bookings().find((each) => each.status === 'confirmed')!
  const list = texts.map(
    ([title, description], i): Broadcast => ({
      broadcast_id: i + 1,
      experience_id,
      slot_ids: [slot_id],
      from: date,
      to: date,
      title,
      description: description.replace(/\s+/g, ' '),
      sent: now() - (i * 2 + 1) * 40_000_000,
      read_by: i ? [1] : [],
    }),
  )
  return { list }
})

const reaches = (
  { experience_id, slot_ids, from, to, sent }: Broadcast,
  slot: Pick<Booking, 'experience_id' | 'slot_id' | 'date'>,
) =>
  experience_id === slot.experience_id &&
  slot_ids.includes(slot.slot_id) &&
  from <= slot.date &&
  slot.date <= to &&
  sent <= now()

/** Those who have a ticket hear it, nobody else. */
export const broadcastsFor = (booking: Booking) =>
  ['complete_payment', 'confirmed', 'completed'].includes(booking.status)
    ? state.list.filter((each) => reaches(each, booking))
    : []

const recordOf = (broadcast: Broadcast, user: Account, lang: Lang): TicketBroadcast => ({
  broadcast_id: broadcast.broadcast_id,
  title: broadcast.title,
  description: broadcast.description,
  created_at_format: dateText(broadcast.sent, lang, 'D MMMM YYYY, HH:mm'),
  is_read: broadcast.read_by.includes(user.user_id),
})

interface ListQuery {
  page?: number
  limit?: number
  experience_id: number
  book_date: string
  slot_id: number
}

on<ListQuery>('GetBroadcastTicketList', 'member', ({ data, user, lang }): TicketBroadcastList => {
  const booking = bookingsOf(user).find(
    ({ experience_id, slot_id, date }) =>
      experience_id === Number(data.experience_id) &&
      slot_id === Number(data.slot_id) &&
      date === data.book_date,
  )
  const heard = booking ? broadcastsFor(booking) : []
  const { items, paging } = pageOf(
    heard.toSorted((a, b) => b.sent - a.sent),
    data,
  )
  return { ...paging, broadcasts: items.map((each) => recordOf(each, user, lang)) }
})

on<{ broadcast_id: number }>(
  'GetBroadcastTicketDetail',
  'member',
  ({ data, user, lang }): TicketBroadcastDetail => {
    const broadcast = bookingsOf(user)
      .flatMap(broadcastsFor)
      .find((each) => each.broadcast_id === Number(data.broadcast_id))
    if (!broadcast)
      return refuse(say(lang, ['This announcement is not known', 'Pengumuman ini tidak dikenal']))
    if (!broadcast.read_by.includes(user.user_id)) broadcast.read_by.push(user.user_id)
    const { name, picture = '' } = findExperience(broadcast.experience_id)
    return { ...recordOf(broadcast, user, lang), experience: { name, thumbnail: picture } }
  },
)
