import type {
  TicketBroadcast,
  TicketBroadcastDetail,
  TicketBroadcastList,
} from '../../src/features/booking/records.ts'
import type { Account } from '../accounts.ts'
import { on } from '../api.ts'
import { findExperience } from '../experience/experiences.ts'
import { dateText, joinedLines, type Lang, pageOf, say, type Words } from '../format.ts'
import { notify } from '../notifications.ts'
import { refuse } from '../refusal.ts'
import { asTimePasses, now, seeded } from '../world.ts'
import { bookings, bookingsOf, offerOf, startOf } from './bookings.ts'
import type { Booking } from './types.ts'

/** A message from a business to the guests of one experience. */
export interface Broadcast {
  broadcast_id: number
  /** All broadcasts of one message share this number: the business sees them as one. */
  group: number
  experience_id: number
  slot_ids: number[]
  /** "YYYY-MM-DD": the days whose guests get it. */
  from: string
  to: string
  title: Words
  description: Words
  created: number
  /** "immediately", or how long before their slot guests get it, such as "1 hours". */
  delivery_time: string
  told: number[]
  read_by: number[]
}

const texts: [title: Words, description: Words][] = [
  [
    ['High tide in the morning', 'Pagi hari air pasang'],
    [
      `The sea will be at its best half an hour before we planned. Please be at the beach by 06:45, we will have
    coffee ready. Bring a towel and something dry to wear, and leave your valuables at home: there is one
    locker for each guest, but they are small. If you have never swum in the sea before, tell your teacher.`,
      `Ombaknya paling bagus setengah jam lebih awal dari rencana. Datang ke pantai jam 06.45, ya, kopinya sudah
      kami siapkan. Bawa handuk dan baju ganti, dan tinggalkan barang berharga di rumah: setiap tamu dapat satu
      loker, tapi kecil. Kalau kamu belum pernah berenang di laut, bilang ke pelatihmu.`,
    ],
  ],
  [
    ['Park on the north side', 'Parkir di sisi utara'],
    [
      'The south gate is closed for a ceremony. Please park at the northern end of the beach.',
      'Gerbang selatan ditutup untuk upacara. Silakan parkir di sisi utara pantai.',
    ],
  ],
  [
    ['See you soon!', 'Sampai ketemu!'],
    [
      'Your teachers Made and Rio are looking forward to meeting you.',
      'Pelatihmu, Made dan Rio, sudah tidak sabar bertemu kamu.',
    ],
  ],
]

/** The first messages come from the organizer of the first confirmed booking. */
const state = seeded(() => {
  const { experience_id, slot_id, date } = bookings().find((each) => each.status === 'confirmed')!
  const list = texts.map(
    ([title, description], i): Broadcast => ({
      broadcast_id: i + 1,
      group: i + 1,
      experience_id,
      slot_ids: [slot_id],
      from: date,
      to: date,
      title,
      description: joinedLines(description),
      created: now() - (i * 2 + 1) * 40_000_000,
      delivery_time: 'immediately',
      told: [1],
      read_by: i ? [1] : [],
    }),
  )
  // The second account's business has told its guests something, too.
  const visit = bookings().find((each) => each.experience_id === 402 && each.status === 'confirmed')!
  list.push({
    ...list[0]!,
    broadcast_id: 4,
    group: 4,
    experience_id: visit.experience_id,
    slot_ids: [visit.slot_id],
    from: visit.date,
    to: visit.date,
    title: ['Bring a jacket!', 'Bawa jaket, ya!'],
    description: [
      'Mornings on the slope are still cold. There will be hot tea for everybody.',
      'Pagi di lereng masih dingin. Kami sudah siapkan teh hangat untuk semua.',
    ],
    delivery_time: '1 days',
    read_by: [],
  })
  return { list }
})

export const broadcasts = () => state.list
export function keepBroadcasts(list: Broadcast[]) {
  state.list = list
}

/** When a guest gets a message: "1 weeks" before the slot, for example, but never before it was written. */
function sentTo(booking: Booking, { created, delivery_time }: Broadcast) {
  const [count, unit] = delivery_time.split(' ')
  if (!unit) return created
  const time = startOf(booking).subtract(Number(count), unit as 'hours')
  return Math.max(created, time.valueOf())
}

const isFor = (
  { experience_id, slot_ids, from, to }: Broadcast,
  slot: Pick<Booking, 'experience_id' | 'slot_id' | 'date'>,
) =>
  experience_id === slot.experience_id &&
  slot_ids.includes(slot.slot_id) &&
  from <= slot.date &&
  slot.date <= to

/** The messages that a booking has got so far, the latest first. Without a paid ticket there are none. */
export const broadcastsFor = (booking: Booking) =>
  ['complete_payment', 'confirmed', 'completed'].includes(booking.status)
    ? state.list
        .filter((each) => isFor(each, booking))
        .map((broadcast) => ({ broadcast, sent: sentTo(booking, broadcast) }))
        .filter(({ sent }) => sent <= now())
        .toSorted((a, b) => b.sent - a.sent)
    : []

asTimePasses(() => {
  for (const booking of bookings()) {
    const { user_id } = booking
    if (!user_id) continue
    const { name, picture } = offerOf(booking)
    for (const { broadcast } of broadcastsFor(booking)) {
      if (broadcast.told.includes(user_id)) continue
      broadcast.told.push(user_id)
      const words = [
        `News for your visit: <bold>${name[0]}.</bold> ${broadcast.title[0]}`,
        `Kabar untuk kunjunganmu: <bold>${name[1]}.</bold> ${broadcast.title[1]}`,
      ] as const
      notify(user_id, ['detail_broadcast', broadcast.broadcast_id], words, { thumbnail: picture })
    }
  }
})

type Heard = ReturnType<typeof broadcastsFor>[number]

const recordOf = ({ broadcast, sent }: Heard, user: Account, lang: Lang): TicketBroadcast => ({
  broadcast_id: broadcast.broadcast_id,
  title: say(lang, broadcast.title),
  description: say(lang, broadcast.description),
  created_at_format: dateText(sent, lang, 'D MMMM YYYY, HH:mm'),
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
  const { items, paging } = pageOf(heard, data)
  return { ...paging, broadcasts: items.map((each) => recordOf(each, user, lang)) }
})

on<{ broadcast_id: number }>(
  'GetBroadcastTicketDetail',
  'member',
  ({ data, user, lang }): TicketBroadcastDetail => {
    const asked = state.list.find(({ broadcast_id }) => broadcast_id === Number(data.broadcast_id))
    const heard =
      bookingsOf(user)
        .flatMap(broadcastsFor)
        .find(({ broadcast }) => broadcast === asked) ??
      // Guests can still read a message that they have got when their booking has moved to another day.
      (asked?.told.includes(user.user_id) && { broadcast: asked, sent: asked.created })
    if (!heard) return refuse(say(lang, ['This announcement is not known', 'Pengumuman ini tidak dikenal']))
    const { broadcast } = heard
    if (!broadcast.read_by.includes(user.user_id)) broadcast.read_by.push(user.user_id)
    const { name, picture = '' } = findExperience(broadcast.experience_id)
    return { ...recordOf(heard, user, lang), experience: { name: say(lang, name), thumbnail: picture } }
  },
)
