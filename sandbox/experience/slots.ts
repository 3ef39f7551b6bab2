import dayjs from 'dayjs'
import type {
  BookingSlots,
  ExperienceCalendar,
  ExperienceSlot,
  IndividualPrice,
  SlotQuery,
} from '../../src/features/experience/records.ts'
import { on } from '../api.ts'
import { isClosed } from '../business/holidays.ts'
import { dateText, type Lang, rupiah, say, seededRandom, type Words } from '../format.ts'
import { discounted, type Ticket } from '../promotion/discounts.ts'
import { lastSeededId, now, seeded } from '../world.ts'
import { areas, offsets } from './catalogue.ts'
import {
  atSlot,
  fewestGuests,
  findExperience,
  findSlot,
  isOnSale,
  type Offer,
  onSale,
  slotsOn,
  tiersOf,
} from './experiences.ts'

/** How many days ahead people can book. Online classes are planned at shorter notice. */
const horizon = { online: 60, offline: 150 }

const state = seeded(() => ({ taken: {} as Record<string, number> }))

/** Books places of a slot; whoever cancels gives them back with a negative number. */
export function takePlaces(slot_id: number, date: string, places: number) {
  const key = `${slot_id} ${date}`
  state.taken[key] = (state.taken[key] ?? 0) + places
}

/**
 * Pretends that other people book, too: a third of the slots stays empty, the rest fills up as the day comes
 * near. Slots that a business has added have only real bookings.
 */
function takenPlaces(slot_id: number, date: string, ahead: number, quota: number) {
  const demand = seededRandom(slot_id + dayjs(date).diff('2026-01-01', 'day') * 7) - 0.35
  const others = Math.floor(quota * demand * (0.8 + Math.max(0, 1 - ahead / 45)))
  return Math.min(
    quota,
    (slot_id > lastSeededId ? 0 : Math.max(0, others)) + (state.taken[`${slot_id} ${date}`] ?? 0),
  )
}

const dayParts: [until: number, name: Words][] = [
  [6, ['Before sunrise', 'Sebelum fajar']],
  [11, ['Morning', 'Pagi']],
  [15, ['Midday', 'Siang']],
  [18, ['Afternoon', 'Sore']],
  [24, ['Evening', 'Malam']],
]

export function timeOf(offer: Offer, slot_id: number) {
  const { open_time, close_time } = findSlot(offer, slot_id)
  return { open_time, close_time, timezone: areas[offer.area].timezone }
}

/** A time in the time zone of the experience, whatever the server's own is. */
export const timeAt = ({ area }: Offer, date: string, time: string) =>
  dayjs(`${date}T${time}:00${offsets[areas[area].timezone]}`)

/** The slots of a day that can still be booked; with `isWhole`, also those that have begun today. */
function timesOn(offer: Offer, date: string, lang: Lang, isWhole = false) {
  const { type, deadline = 0, confirmation = 0 } = offer
  // A slot also closes when the business could not confirm a booking in time any more.
  const hoursBefore = Math.max(deadline, confirmation)
  const day = dayjs(date)
  const ahead = day.diff(dayjs().startOf('day'), 'day')
  if (!(ahead >= 0 && ahead <= horizon[type])) return []
  const times = slotsOn(offer, day.day()).map(({ slot_id, slot, open_time, quota }) => {
    return {
      slot_id,
      slot,
      slot_name: say(lang, dayParts.find(([until]) => Number.parseInt(open_time, 10) < until)![1]),
      book_date: day.format('YYYY-MM-DD'),
      book_date_format: dateText(day, lang, 'ddd, D MMM YYYY'),
      ...timeOf(offer, slot_id),
      quota,
      total_booked: takenPlaces(slot_id, day.format('YYYY-MM-DD'), ahead, quota),
    }
  })
  return times.filter(({ book_date, open_time }) => {
    const hoursLeft = timeAt(offer, book_date, open_time).diff(now(), 'hour', true)
    if (!isWhole && hoursLeft <= 0) return false
    const isLate = hoursBefore && hoursLeft < hoursBefore
    return !isLate && !isClosed(offer.experience_id, `${book_date} ${open_time}:00`)
  })
}

/** 0 at a time that can't be booked. */
export function placesLeft(offer: Offer, slot_id: number, date: string) {
  const time = timesOn(offer, date, 'en').find((each) => each.slot_id === slot_id)
  return time ? time.quota - time.total_booked : 0
}

const guestsIn = (from: number, to: number, lang: Lang) =>
  say(
    lang,
    from === to
      ? [`${from} guests`, `${from} tamu`]
      : [`${from} to ${to} guests`, `${from} sampai ${to} tamu`],
  )

type Ask = Pick<SlotQuery, 'book_date' | 'adult_participant' | 'child_participant' | 'is_private_group'>

/** What can be bought on a day. Kinds of tickets that the experience does not sell are left out. */
function slotsOf(offer: Offer, ask: Ask, lang: Lang, isWhole = false): BookingSlots {
  const times = timesOn(offer, ask.book_date, lang, isWhole)
  const guests = Number(ask.adult_participant) + Number(ask.child_participant)
  const cost = (amount: number, ticket: Ticket) => {
    const discount_price = discounted(offer, amount, ticket)
    return { price_format: rupiah(amount), discount_price, discount_price_format: rupiah(discount_price) }
  }

  const individual = () =>
    times.flatMap((time): ExperienceSlot<IndividualPrice>[] => {
      const there = atSlot(offer, time.slot_id)
      const { adult, child } = there.price
      if (adult === undefined) return []
      const ticket = { kind: 'individu', slot_id: time.slot_id } as const
      const forAdult = cost(adult, { ...ticket, guest: 'adult' })
      const forChild = cost(child ?? 0, { ...ticket, guest: 'child' })
      const min_guest = fewestGuests(there)
      return [
        {
          ...time,
          ...forAdult,
          is_sold_out: time.quota - time.total_booked < Math.max(guests, min_guest),
          description: '',
          min_guest,
          max_guest: time.quota,
          tier_price_id: 0,
          is_group: false,
          is_private_group: false,
          price: {
            adult_format: forAdult.price_format,
            discount_price_adult: forAdult.discount_price,
            discount_price_adult_format: forAdult.discount_price_format,
            child: child ?? '',
            child_format: forChild.price_format,
            discount_price_child: forChild.discount_price,
            discount_price_child_format: forChild.discount_price_format,
          },
        },
      ]
    })

  /** A ticket for each slot and group size, unless the party is larger than that. */
  const group = (is_private_group: boolean) =>
    times.flatMap((time) =>
      tiersOf(atSlot(offer, time.slot_id), is_private_group ? 'party' : 'group')
        .filter(({ to }) => guests <= to)
        .map(
          ({ tier_price_id, from, to, price }): ExperienceSlot<number> => ({
            ...time,
            ...cost(price, { kind: is_private_group ? 'private_group' : 'group', slot_id: time.slot_id }),
            is_sold_out: time.total_booked > (is_private_group ? 0 : time.quota - Math.max(guests, from)),
            description: guestsIn(from, to, lang),
            min_guest: from,
            max_guest: to,
            tier_price_id,
            is_group: !is_private_group,
            is_private_group,
            price,
          }),
        ),
    )

  const { adult, group: isGroup, party } = offer.price
  return {
    individu: adult === undefined ? undefined : individual(),
    group: isGroup && group(false),
    private_group: party && Number(ask.is_private_group) ? group(true) : undefined,
  }
}

/** Whether the smallest party that may come still finds a place. */
function isOpen(offer: Offer, book_date: string, isWhole = false) {
  const party = { adult_participant: fewestGuests(offer), child_participant: 0, is_private_group: 1 } as const
  const ask = { ...party, book_date }
  const { individu = [], group = [], private_group = [] } = slotsOf(offer, ask, 'en', isWhole)
  return [...individu, ...group, ...private_group].some((slot) => !slot.is_sold_out)
}

/** Today's experiences stay listed until midnight, because the home screen must not be empty at night. */
export const isListed = (offer: Offer, date: string) => isOpen(offer, date, true)

export function firstOpenDay(offer: Offer) {
  for (let ahead = 0; ahead <= horizon[offer.type]; ahead++) {
    const date = dayjs().add(ahead, 'day').format('YYYY-MM-DD')
    if (isOpen(offer, date)) return date
  }
  return ''
}

on<SlotQuery>('BookingSlotExperience', 'guest', ({ data, lang }) => {
  const offer = findExperience(data.experience_id)
  // A business can still move guests whose experience is not sold any more.
  return isOnSale(offer) || data.reschedule ? slotsOf(offer, data, lang) : {}
})

on<{ experience_id: number }>('GetExperienceCalendar', 'guest', ({ data }): ExperienceCalendar => {
  const offer = findExperience(data.experience_id)
  return { disabled_days: [0, 1, 2, 3, 4, 5, 6].filter((day) => !slotsOn(offer, day).length) }
})

on<{ date: string }>('CheckExperienceType', 'guest', ({ data }) => {
  const isOnline = onSale().some((offer) => offer.type === 'online' && isListed(offer, data.date))
  return { online: isOnline ? 'available' : 'empty' }
})
