import { randomUUID } from 'node:crypto'
import dayjs from 'dayjs'
import { accounts } from '../accounts.ts'
import { findExperience, type Offer, slotsOn } from '../experience/experiences.ts'
import { travellers } from '../seed/reviews.ts'
import { now } from '../world.ts'
import { balanceCode } from './methods.ts'
import { priceOf } from './prices.ts'
import type { Booking } from './types.ts'

interface Seed
  extends Partial<Pick<Booking, 'kind' | 'adults' | 'children' | 'organizerReason' | 'is_reviewed'>> {
  by: string
  experience: number
  /** Days from today. If that day is closed, the next open one counts, or in the past the one before. */
  day: number
  status: Booking['status']
  payment_code: string
  /** Which slot of the day, counted from 1. */
  time?: number
  /** Hours that are left for the payment. */
  hours?: number
  location?: string
  /** How much money the balance had for this booking. */
  balance?: number
  /** For a booking that replaces another one: how many entries further up the other one is. */
  moves?: number
}

const own: Seed[] = [
  {
    by: 'ayu',
    experience: 101,
    day: 6,
    adults: 2,
    children: 1,
    status: 'confirmed',
    payment_code: 'credit_card',
  },
  {
    by: 'ayu',
    experience: 406,
    day: 2,
    time: 2,
    status: 'confirmed',
    payment_code: 'gopay',
    location: 'https://meet.example/kopi-lereng',
  },
  { by: 'ayu', experience: 401, day: 12, adults: 2, status: 'complete_payment', payment_code: 'bca_va' },
  {
    by: 'ayu',
    experience: 105,
    day: 20,
    adults: 3,
    status: 'pending_payment',
    payment_code: 'mandiri_bill',
    hours: 21,
  },
  { by: 'ayu', experience: 205, day: 9, status: 'pending_payment', payment_code: 'gopay', hours: 0.2 },
  { by: 'ayu', experience: 301, day: -9, adults: 2, status: 'completed', payment_code: 'shopeepay' },
  { by: 'ayu', experience: 104, day: -30, status: 'completed', payment_code: 'bni_va', is_reviewed: true },
  {
    by: 'ayu',
    experience: 403,
    day: 15,
    status: 'cancel',
    payment_code: 'bri_va',
    organizerReason: 'Hujan deras, lebahnya perlu istirahat minggu ini.',
  },
  { by: 'ayu', experience: 1101, day: 4, status: 'cancel', payment_code: 'credit_card' },
  { by: 'ayu', experience: 102, day: 8, adults: 2, status: 'confirmed', payment_code: 'credit_card' },
  {
    by: 'ayu',
    experience: 102,
    day: 16,
    adults: 2,
    status: 'complete_payment',
    payment_code: 'gopay',
    moves: 1,
  },
  {
    by: 'bima',
    experience: 503,
    day: 5,
    kind: 'private_group',
    adults: 4,
    status: 'confirmed',
    payment_code: 'bca_va',
  },
  {
    by: 'citra',
    experience: 102,
    day: 10,
    kind: 'group',
    adults: 8,
    status: 'confirmed',
    payment_code: 'bca_va',
  },
]

/** Citra has a visit every fortnight, so that her list of tickets has several pages. */
const favourites = [204, 206, 1102, 804, 1003, 303, 207, 109]
const history = Array.from(
  { length: 26 },
  (_, i): Seed => ({
    by: 'citra',
    experience: favourites[i % favourites.length]!,
    kind: favourites[i % favourites.length] === 303 ? 'group' : 'individu',
    adults: favourites[i % favourites.length] === 303 ? 4 : 1,
    day: -14 * (i + 1),
    status: 'completed',
    payment_code: 'gopay',
    is_reviewed: i > 2,
  }),
)

/** More orders for the business of the second account. */
const statuses = ['complete_payment', 'confirmed', 'completed', 'complete_payment', 'cancel'] as const
const orders = Array.from({ length: 28 }, (_, i): Seed => {
  const status = statuses[i % statuses.length]!
  return {
    by: travellers[i]![0],
    experience: [401, 402, 403, 406, 407][i % 5]!,
    day: status === 'completed' ? -2 * i : 3 + i,
    adults: 1 + (i % 3),
    status,
    payment_code: i % 2 ? 'credit_card' : 'bca_va',
  }
})

/** The business can confirm this one only with a link from its Google calendar. */
const tasting: Seed = {
  by: 'eka',
  experience: 407,
  day: 11,
  adults: 2,
  status: 'complete_payment',
  payment_code: 'gopay',
}

/** The first booking was refunded to the balance, which then paid for the second. */
const saver: Seed[] = [
  { by: 'eka', experience: 104, day: -45, status: 'cancel', payment_code: 'gopay' },
  {
    by: 'eka',
    experience: 109,
    day: -21,
    status: 'completed',
    payment_code: balanceCode,
    balance: 155_000,
    is_reviewed: true,
  },
]

/** Recent visits: guests can complain about them, or have done so. */
const past = [
  ['ayu', 402],
  ['Mei Lin Hartono', 401],
  ['ayu', 201],
] as const
const visits = past.map(
  ([by, experience], i): Seed => ({
    ...{ by, experience, adults: 2, day: -1 - i },
    status: 'completed',
    payment_code: 'gopay',
    is_reviewed: true,
  }),
)

function customerOf(name: string) {
  const account = accounts.list.find((each) => each.username === name)
  if (account) return { user_id: account.user_id, customer: account }
  const face = travellers.find(([each]) => each === name)?.[1]
  const email = `${name.toLowerCase().replace(/\W+/g, '.')}@example.com`
  const phone_number = `62813${String(name.length * 7919).padStart(8, '0')}`
  return { customer: { name, avatar: face ? `people/${face}.webp` : '', phone_number, email } }
}

/** The next open day, or in the past the one before: a visit that is over must not move into the future. */
function openDay(offer: Offer, ahead: number) {
  let day = dayjs().add(ahead, 'day')
  while (!slotsOn(offer, day.day()).length) day = day.add(ahead < 0 ? -1 : 1, 'day')
  return day.format('YYYY-MM-DD')
}

export const seedBookings = () => {
  const list: Booking[] = []
  for (const [i, seed] of [...own, ...history, ...orders, tasting, ...saver, ...visits].entries()) {
    const { by, experience, day, time = 1, hours = 1, moves, payment_code, status } = seed
    const {
      kind = 'individu',
      adults = 1,
      children = 0,
      organizerReason,
      location,
      is_reviewed,
      balance,
    } = seed
    const offer = findExperience(experience)
    const date = openDay(offer, day)
    const old = moves ? list[i - moves] : undefined
    const oldTicketValue = old?.price.subtotal
    const { slot_id } = slotsOn(offer, dayjs(date).day())[time - 1]!
    const { user_id, customer } = customerOf(by)
    const { name, avatar, phone_number, email } = customer
    list.push({
      booking_id: 7001 + i,
      user_id,
      customer: { name, avatar, phone_number, email },
      experience_id: experience,
      slot_id,
      date,
      kind,
      adults,
      children,
      price: priceOf(offer, { kind, slot_id, adults, children }, { oldTicketValue, balance }, 'en'),
      payment_code,
      created: Math.min(now(), dayjs(date).valueOf()) - (1 + (i % 4)) * 86_400_000,
      deadline: now() + hours * 3_600_000,
      status,
      token: randomUUID(),
      old_booking_id: old?.booking_id,
      organizerReason,
      location,
      is_reviewed,
    })
  }
  return list
}
