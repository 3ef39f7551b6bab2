import dayjs from 'dayjs'
import type {
  AgendaDateList,
  AgendaEntry,
  AgendaList,
  AgendaMonth,
  MeetingPlaces,
  MovedSlot,
} from '../../src/features/business/dashboard/records.ts'
import type { Account } from '../accounts.ts'
import { on } from '../api.ts'
import { durationOf, languagesOf } from '../experience/detail.ts'
import { findSlot } from '../experience/experiences.ts'
import { ownBusiness } from '../experience/organisers.ts'
import { placesLeft, timeOf } from '../experience/slots.ts'
import { dateText, type Lang, pageOf, say } from '../format.ts'
import { refuse } from '../refusal.ts'
import {
  bookings,
  daysAhead,
  guestsOf,
  meetAt,
  meetingPlace,
  moveTo,
  offerOf,
  placesOf,
  startOf,
} from './bookings.ts'
import { links } from './merchant.ts'
import type { Booking } from './types.ts'

/** The confirmed bookings of a business, the next ones first. */
function guestsTo(user: Account) {
  const { bussiness_id } = ownBusiness(user)
  return bookings()
    .filter((each) => each.status === 'confirmed')
    .filter((each) => offerOf(each).bussiness_id === bussiness_id)
    .toSorted((a, b) => startOf(a).diff(startOf(b)))
}

function groupsOf(list: Booking[], key: (booking: Booking) => string) {
  const groups: Record<string, Booking[]> = {}
  for (const each of list) groups[key(each)] = [...(groups[key(each)] ?? []), each]
  return Object.values(groups)
}
const total = (list: Booking[], count: (booking: Booking) => number) =>
  list.reduce((sum, each) => sum + count(each), 0)
const adults = (list: Booking[]) => total(list, (each) => each.adults)
const children = (list: Booking[]) => total(list, (each) => each.children)

const dayOf = ({ experience_id, date }: Booking) => `${date} ${experience_id}`
const slotsOf = (day: Booking[]) =>
  groupsOf(day, ({ slot_id }) => `slot ${slot_id}`).toSorted((a, b) => a[0]!.slot_id - b[0]!.slot_id)

const experienceOf = (booking: Booking, lang: Lang) => {
  const { experience_id, name, type, picture: thumbnail = '' } = offerOf(booking)
  return { experience_id, name: say(lang, name), type, thumbnail }
}
const dateOf = ({ date }: Booking, lang: Lang) => ({
  date: dateText(date, lang, 'DD'),
  month_name: dateText(date, lang, 'MMM'),
  book_date: date,
})

function entryOf(day: Booking[], lang: Lang): AgendaEntry {
  const first = day[0]!
  const offer = offerOf(first)
  return {
    ...dateOf(first, lang),
    total_participant: total(day, guestsOf),
    adult_participant: adults(day),
    child_participant: children(day),
    experience: {
      ...experienceOf(first, lang),
      language: languagesOf(offer),
      duration_format: durationOf(offer, lang),
    },
    slots: slotsOf(day).map((guests) => {
      const { slot_id } = guests[0]!
      const { slot, quota } = findSlot(offer, slot_id)
      return {
        slot_id,
        slot,
        ...timeOf(offer, slot_id),
        total_booked: total(guests, guestsOf),
        quota,
        can_reschedule: daysAhead(guests[0]!) > 0 && offer.price.adult !== undefined,
      }
    }),
  }
}

interface ListQuery {
  page?: number
  limit?: number
  date?: string
  experience_id?: number | 'all'
}

on<ListQuery>('ListAgenda', 'member', ({ data, user, lang }): AgendaList => {
  const wanted = Number(data.experience_id)
  const found = guestsTo(user)
    .filter(({ date }) => !data.date || date === data.date)
    .filter(({ experience_id }) => !wanted || experience_id === wanted)
  const { items, paging } = pageOf(groupsOf(found, dayOf), data)
  const agendas: AgendaMonth[] = []
  for (const day of items) {
    const month_name = dateText(day[0]!.date, lang, 'MMMM YYYY')
    if (agendas.at(-1)?.month_name !== month_name) agendas.push({ month_name, datas: [] })
    agendas.at(-1)!.datas.push(entryOf(day, lang))
  }
  return { ...paging, agendas }
})

interface Day {
  experience_id: number
  book_date: string
}

on<Day & ListQuery>('ListDateUrl', 'member', ({ data, user, lang }): AgendaDateList => {
  const experience_id = Number(data.experience_id)
  const found = guestsTo(user).filter((each) => each.experience_id === experience_id)
  const { items, paging } = pageOf(groupsOf(found, dayOf), data)
  return { ...paging, agendas: items.map(([first]) => ({ ...dateOf(first!, lang), experience_id })) }
})

/** The id of a slot on a certain day. */
const agendaId = ({ slot_id, date }: Booking) => slot_id * 100_000 + dayjs(date).diff('2020-01-01', 'day')

on<Day>('ListLinkUrl', 'member', ({ data, user, lang }): MeetingPlaces => {
  const day = guestsTo(user).filter(
    ({ experience_id, date }) => experience_id === Number(data.experience_id) && date === data.book_date,
  )
  if (!day.length)
    return refuse(['There are no guests on this day any more', 'Tidak ada tamu lagi pada hari ini'])
  return {
    experience: experienceOf(day[0]!, lang),
    slots: slotsOf(day).map((guests) => {
      const offer = offerOf(guests[0]!)
      const { slot_id } = guests[0]!
      const { open_time, close_time } = timeOf(offer, slot_id)
      return {
        agenda_id: agendaId(guests[0]!),
        slot: findSlot(offer, slot_id).slot,
        location: meetingPlace(guests[0]!),
        open_time,
        close_time,
        total_participant: { total_adult: adults(guests), total_child: children(guests) },
        avatars: guests.map(({ customer }) => customer.avatar),
      }
    }),
  }
})

on<{ agenda_id: number; location: string }>('EditLinkUrl', 'member', ({ data, user }) => {
  const guests = guestsTo(user).filter((each) => agendaId(each) === Number(data.agenda_id))
  if (!guests.length)
    refuse(['There are no guests at this time any more', 'Tidak ada tamu lagi pada jam ini'])
  for (const each of guests) meetAt(each, data.location)
  const { experience_id } = guests[0]!
  if (links.given[experience_id]) links.given[experience_id] = data.location
})

on<MovedSlot>('RescheduleExperience', 'member', ({ data, user }) => {
  const { experience_id, slot_id, old_slot_id, book_date, old_book_date, reschedule_reason } = data
  const moved = guestsTo(user).filter(
    (each) =>
      each.experience_id === Number(experience_id) &&
      each.slot_id === Number(old_slot_id) &&
      each.date === old_book_date,
  )
  if (!moved[0])
    return refuse(['There are no guests at this time any more', 'Tidak ada tamu lagi pada jam ini'])
  if (placesLeft(offerOf(moved[0]), Number(slot_id), book_date) < total(moved, placesOf))
    refuse(['This time has no room for all guests', 'Jam ini tidak cukup untuk semua tamu'])
  for (const each of moved) moveTo(each, { slot_id: Number(slot_id), date: book_date }, reschedule_reason)
})
