import dayjs from 'dayjs'
import type {
  BroadcastDetail,
  BroadcastList,
  BroadcastSlotGroup,
  BroadcastView,
  Broadcast as Sent,
} from '../../src/features/business/dashboard/records.ts'
import type { Account } from '../accounts.ts'
import { on } from '../api.ts'
import { findOwn, recordsOf } from '../business/own.ts'
import { experiences, findExperience, findSlot, type Offer, type Slot } from '../experience/experiences.ts'
import { ownBusiness } from '../experience/organisers.ts'
import { dateText, type Lang, pageOf, say, typedText, type Words } from '../format.ts'
import { refuse } from '../refusal.ts'
import { now } from '../world.ts'
import { bookings } from './bookings.ts'
import { type Broadcast, broadcasts, keepBroadcasts } from './broadcasts.ts'

/** The messages of a business, the newest first. Each is a group of broadcasts, one for each experience. */
function groupsOf(user: Account) {
  const { bussiness_id } = ownBusiness(user)
  const own = broadcasts().filter((each) => findExperience(each.experience_id).bussiness_id === bussiness_id)
  return [...new Set(own.map(({ group }) => group))]
    .toSorted((a, b) => b - a)
    .map((group) => own.filter((each) => each.group === group))
}
const findGroup = (user: Account, id: number | string) =>
  groupsOf(user).find(([first]) => first!.group === Number(id)) ??
  refuse(['This broadcast no longer exists', 'Broadcast ini sudah tidak ada'])

/** The weekdays between two dates. */
function weekdaysIn(from: string, to: string) {
  const days = Math.min(7, dayjs(to).diff(from, 'day') + 1)
  return Array.from({ length: Math.max(0, days) }, (_, i) => dayjs(from).add(i, 'day'))
}
/** Whether slots still have guests to come. They get messages even if the slot isn't sold any more. */
const isAwaited = (slots: Slot[], from: string, to = '9999') =>
  bookings().some(
    ({ slot_id, date, status }) =>
      status === 'confirmed' && date >= from && date <= to && slots.some((slot) => slot.slot_id === slot_id),
  )
const slotsIn = (offer: Offer, from: string, to: string) =>
  weekdaysIn(from, to).flatMap((day) =>
    offer.slots.filter((slot) => slot.day === day.day() && (!slot.isRemoved || isAwaited([slot], from, to))),
  )

const units: Record<string, Words> = {
  hours: ['hour', 'jam'],
  days: ['day', 'hari'],
  weeks: ['week', 'minggu'],
}
function timeText(delivery_time: string, lang: Lang) {
  const [count, unit = ''] = delivery_time.split(' ')
  if (!units[unit]) return say(lang, ['Sent at once', 'Langsung dikirim'])
  const word = say(lang, units[unit])
  return say(lang, [`${count} ${word}${count === '1' ? '' : 's'} before`, `${count} ${word} sebelumnya`])
}

function viewOf(list: Broadcast[], lang: Lang): BroadcastView {
  const { group, from, to, title, description, delivery_time } = list[0]!
  const [first, last] = [from, to].map((date) => dateText(date, lang, 'D MMM YYYY'))
  return {
    broadcast_group: group,
    broadcast_date: first === last ? first! : `${first} - ${last}`,
    delivery_time: timeText(delivery_time, lang),
    title: say(lang, title),
    description: say(lang, description),
    experiences: list
      .filter(({ slot_ids }) => slot_ids.length)
      .map(({ experience_id, slot_ids }) => {
        const offer = findExperience(experience_id)
        const isAll = slotsIn(offer, from, to).every(({ slot_id }) => slot_ids.includes(slot_id))
        return {
          name: say(lang, offer.name),
          thumbnail: offer.picture ?? '',
          is_all_slot: isAll ? 1 : 0,
          slots: slot_ids.map((id) => {
            const { slot_id, open_time, close_time } = findSlot(offer, id)
            return { slot_id, open_time, close_time }
          }),
        }
      }),
  }
}

on('GetBroadcastListExperience', 'member', ({ user, lang }) => {
  const { bussiness_id } = ownBusiness(user)
  const today = dayjs(now()).format('YYYY-MM-DD')
  return experiences.list
    .filter((each) => each.bussiness_id === bussiness_id)
    .filter(({ status, slots }) => status === 'Published' || isAwaited(slots, today))
    .map(({ experience_id, name }) => ({ experience_id, name: say(lang, name) }))
})

interface SlotQuery {
  experience_ids: string
  from_date: string
  to_date: string
}

/** Slots at the same time on several weekdays are one row. */
on<SlotQuery>('ListSlotBroadcast', 'member', ({ data, user, lang }): BroadcastSlotGroup[] =>
  String(data.experience_ids)
    .split(',')
    .map((id) => findOwn(user, id))
    .map((offer) => {
      const slots = slotsIn(offer, data.from_date, data.to_date)
      const times = [...new Set(slots.map((slot) => `${slot.open_time} ${slot.close_time}`))].toSorted()
      return {
        experience_id: offer.experience_id,
        name: say(lang, offer.name),
        slots: times.map((time) => {
          const [open_time = '', close_time = ''] = time.split(' ')
          const same = slots.filter((slot) => slot.open_time === open_time && slot.close_time === close_time)
          return {
            slot_id: same.map(({ slot_id }) => slot_id),
            open_time,
            close_time,
            day_name: same.map(({ day }) => dateText(dayjs().day(day), lang, 'dddd')),
          }
        }),
      }
    }),
)

/** Stores a message. Guests who have got it before it was edited are not notified again. */
function write(user: Account, data: Sent, group: number, before: Broadcast[] = []) {
  const { from_date: from, to_date: to, title, description, delivery_time } = data
  if (!title || !description) refuse(['The message is empty', 'Pesannya masih kosong'])
  let id = Math.max(0, ...broadcasts().map(({ broadcast_id }) => broadcast_id))
  const written = recordsOf<{ experience_id: number; slot_id: number[] }>(data.agenda).map(
    (entry): Broadcast => {
      const { experience_id } = findOwn(user, entry.experience_id)
      const old = before.find((each) => each.experience_id === experience_id)
      const fresh = { broadcast_id: old ? 0 : ++id, created: now(), told: [], read_by: [] }
      const fields = { group, experience_id, slot_ids: entry.slot_id.map(Number), from, to }
      const texts = {
        title: typedText(title, old?.title),
        description: typedText(description, old?.description),
      }
      return { ...fresh, ...old, ...fields, ...texts, delivery_time }
    },
  )
  keepBroadcasts([...broadcasts().filter((each) => !before.includes(each)), ...written])
}

on<Sent>('CreateBroadcast', 'member', ({ data, user }) =>
  write(user, data, Math.max(0, ...broadcasts().map(({ group }) => group)) + 1),
)
on<Sent & Group>('EditBroadcast', 'member', ({ data, user }) => {
  const before = findGroup(user, data.broadcast_group)
  write(user, data, before[0]!.group, before)
})

interface Group {
  broadcast_group: number
}

on<{ page?: number; limit?: number }>('ListBroadcast', 'member', ({ data, user, lang }): BroadcastList => {
  const { items, paging } = pageOf(groupsOf(user), data)
  return { ...paging, broadcasts: items.map((each) => viewOf(each, lang)) }
})

on<Group>('DetailBroadcast', 'member', ({ data, user, lang }): BroadcastDetail => {
  const list = findGroup(user, data.broadcast_group)
  const { from, to, title, description, delivery_time } = list[0]!
  return {
    format: viewOf(list, lang),
    raw: {
      experience_ids: list.map(({ experience_id }) => experience_id),
      from_date: from,
      to_date: to,
      slots_experience: list.map(({ experience_id, slot_ids }) => ({
        experience_id,
        slots: slot_ids.map((slot_id) => ({ slot_id })),
      })),
      delivery_time,
      title: say(lang, title),
      description: say(lang, description),
    },
  }
})

on<Group>('DeleteBroadcast', 'member', ({ data, user }) => {
  const gone = findGroup(user, data.broadcast_group)
  keepBroadcasts(broadcasts().filter((each) => !gone.includes(each)))
})
