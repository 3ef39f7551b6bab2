import dayjs from 'dayjs'
import type { BookingStatus } from '../../src/features/booking/records.ts'
import { type Account, accounts } from '../accounts.ts'
import { areas } from '../catalogue.ts'
import { cityOf, findExperience, findSlot, type Offer } from '../experiences.ts'
import { dateText, type Lang, say, type Words } from '../format.ts'
import { income, payment, refund } from '../ledger.ts'
import { notify } from '../notifications.ts'
import { findOrganiser } from '../organisers.ts'
import { countDiscounts } from '../promotion/discounts.ts'
import { refuse } from '../refusal.ts'
import { takePlaces, timeOf } from '../slots.ts'
import { inTime, now, seeded } from '../world.ts'
import { countUse } from './coupons.ts'
import { type Party, type Price, surplusOf, ticketValue } from './prices.ts'
import { seedBookings } from './seed.ts'

export interface Booking extends Party {
  booking_id: number
  /** Some customers have no account here. */
  user_id?: number
  customer: { name: string; avatar: string; phone_number: string; email: string }
  experience_id: number
  slot_id: number
  /** "YYYY-MM-DD" */
  date: string
  price: Price
  payment_code: string
  created: number
  deadline: number
  /** "moved": a booking for another day has taken its place. */
  status: Exclude<BookingStatus, 'new'> | 'completed' | 'moved'
  /** Opens its payment page, for whoever has it. */
  token: string
  /** Names the order that it was placed with, and what that order said. */
  request_id?: string
  request?: string
  old_booking_id?: number
  /** Given up before it was paid. */
  isUnpaid?: boolean
  reason?: string
  /** The link of the online meeting, or the place to meet if it is not the usual one. */
  location?: string
  is_reviewed?: boolean
  complain_id?: number
}

export const offerOf = ({ experience_id }: Pick<Booking, 'experience_id'>) => findExperience(experience_id)
export const guestsOf = ({ adults, children }: Party) => adults + children

/** As people read it. */
export const numberOf = ({ booking_id, created }: Booking) =>
  `KLV-${dateText(created, 'en', 'YYMMDD')}-${booking_id}`

/** Not over, and not given up. */
const isHeld = ({ status }: Booking) => !['cancel', 'moved', 'completed'].includes(status)

/** A private group has the slot for itself. */
export const placesOf = (booking: Booking) =>
  booking.kind === 'private_group' ? findSlot(offerOf(booking), booking.slot_id).quota : guestsOf(booking)

const holdPlaces = (booking: Booking, sign: 1 | -1) =>
  takePlaces(booking.slot_id, booking.date, sign * placesOf(booking))

const state = seeded(() => {
  const list = seedBookings()
  for (const booking of list) {
    if (isHeld(booking)) holdPlaces(booking, 1)
    const { status, price, created } = booking
    payment(booking, price.balance, created)
    if (status === 'cancel') refund(booking, price.balance + price.bill, created + 3_600_000)
    if (status === 'completed') earn(booking, ticketValue(price))
  }
  return { list }
})

export const bookings = () => state.list

export const bookingsOf = ({ user_id }: Account) => state.list.filter((each) => each.user_id === user_id)

/** Somebody else's booking is as unknown as one that does not exist. */
export const findOwn = (user: Account, id: number | string, lang: Lang) =>
  bookingsOf(user).find((each) => each.booking_id === Number(id)) ??
  refuse(say(lang, ['This booking is not known', 'Pesanan ini tidak dikenal']))

const accountOf = ({ user_id }: Booking) => accounts.list.find((each) => each.user_id === user_id)
const ownerOf = ({ bussiness_id }: Offer) => {
  const { owner } = findOrganiser(bussiness_id)
  return accounts.list.find((each) => each.user_id === owner)
}
/** The money belongs to the business, at the latest once the day is over. */
function earn(booking: Booking, amount: number) {
  const { owner } = findOrganiser(offerOf(booking).bussiness_id)
  income(owner, booking, amount, Math.min(now(), dayjs(booking.date).endOf('day').valueOf()))
}

/** A link, or an address. */
export function meetingPlace(booking: Booking) {
  const offer = offerOf(booking)
  if (booking.location || offer.type === 'online') return booking.location ?? ''
  return `${findOrganiser(offer.bussiness_id).name}, ${cityOf(offer)}, ${areas[offer.area].state}`
}

/** What people learn from each other's decisions. */
const news = {
  need_confirmation: [
    'Somebody has ordered % Please confirm in time.',
    'Ada pesanan untuk % Segera konfirmasi, ya.',
  ],
  booking_confirmed: ['Your booking is confirmed: %', 'Bookingmu sudah dikonfirmasi: %'],
  booking_rejected: [
    'The organizer cannot take your booking: %',
    'Penyelenggara tidak bisa menerima bookingmu: %',
  ],
  link_url_updated: [
    'The organizer has changed where you meet. Your ticket has it: %',
    'Penyelenggara mengubah tempat bertemu. Lihat tiketmu: %',
  ],
  reschedule_booking_confirmed: ['Your new date is confirmed: %', 'Jadwal barumu sudah dikonfirmasi: %'],
} satisfies Record<string, Words>

function tell(account: Account | undefined, entity: keyof typeof news, booking: Booking, why = '') {
  const { name, picture } = offerOf(booking)
  const [english, indonesian] = news[entity]
  const about = (text: string) => text.replace('%', `<bold>${name}.</bold>${why && ` ${why}`}`)
  const words: Words = [about(english), about(indonesian)]
  if (account) notify(account.user_id, [entity, booking.booking_id], words, { thumbnail: picture })
}

export const startOf = (booking: Booking) =>
  dayjs(`${booking.date}T${timeOf(offerOf(booking), booking.slot_id).open_time}`)
export const daysAhead = (booking: Booking) => startOf(booking).diff(now(), 'day', true)

/** Today's tickets are sold until midnight, so a booking is over with its day. */
const isOver = (booking: Booking) => dayjs(booking.date).endOf('day').valueOf() < now()

/** The booking that is to take the place of this one. */
export const moveOf = ({ booking_id }: Booking) =>
  state.list.find((each) => each.old_booking_id === booking_id && isHeld(each))
/** Once the new booking is paid for, only that one is shown. */
export const isReplaced = (booking: Booking) => {
  const move = moveOf(booking)
  return booking.status === 'moved' || (!!move && move.status !== 'pending_payment')
}

export const canCancel = (booking: Booking) => isHeld(booking) && daysAhead(booking) > 0 && !moveOf(booking)

function settle(booking: Booking) {
  countUse(booking.price.coupon)
  countDiscounts(booking.price.items.map(({ rule_id }) => rule_id))
  tell(ownerOf(offerOf(booking)), 'need_confirmation', booking)
}

export function place(order: Omit<Booking, 'booking_id' | 'status' | 'created'>) {
  const booking: Booking = {
    ...order,
    booking_id: Math.max(...state.list.map((each) => each.booking_id)) + 1,
    created: now(),
    status: order.price.bill ? 'pending_payment' : 'complete_payment',
  }
  state.list.push(booking)
  holdPlaces(booking, 1)
  payment(booking, booking.price.balance)
  if (booking.status === 'complete_payment') settle(booking)
  return booking
}

export function receivePayment(booking: Booking) {
  if (booking.status !== 'pending_payment') return
  booking.status = 'complete_payment'
  settle(booking)
}

/** Who comes at the same time meets at the same place. */
const placeOfOthers = (booking: Booking) =>
  state.list.find(
    (each) =>
      each !== booking &&
      each.status === 'confirmed' &&
      each.slot_id === booking.slot_id &&
      each.date === booking.date,
  )?.location

export function meetAt(booking: Booking, location: string) {
  if (booking.location === location) return
  booking.location = location
  tell(accountOf(booking), 'link_url_updated', booking)
}

export function confirm(booking: Booking, location?: string) {
  booking.status = 'confirmed'
  booking.location = placeOfOthers(booking) ?? location
  const old = state.list.find((each) => each.booking_id === booking.old_booking_id)
  tell(accountOf(booking), old ? 'reschedule_booking_confirmed' : 'booking_confirmed', booking)
  if (!old) return
  holdPlaces(old, -1)
  old.status = 'moved'
  refund(booking, surplusOf(booking.price))
}

/** The organizer has to take another day. */
export function moveTo(booking: Booking, to: Pick<Booking, 'slot_id' | 'date'>, why: string) {
  holdPlaces(booking, -1)
  Object.assign(booking, to)
  booking.location = placeOfOthers(booking) ?? booking.location
  holdPlaces(booking, 1)
  tell(accountOf(booking), 'reschedule_booking_confirmed', booking, why)
}

/** What comes back when the traveller cancels: everything until the organizer has confirmed, then by the terms. */
function refundOf(booking: Booking) {
  const { status, price } = booking
  if (status === 'pending_payment') return price.balance
  if (status === 'complete_payment') return price.balance + price.bill
  const days = daysAhead(booking)
  const share = { free: days >= 1 ? 1 : 0.5, strict: days >= 7 ? 0.5 : 0, none: 0 }
  const { refunds, rules } = offerOf(booking)
  const given = refunds?.filter(({ hours }) => days * 24 >= hours).map(({ percent }) => percent / 100)
  return Math.round(ticketValue(price) * (given ? Math.max(0, ...given) : share[rules?.terms ?? 'free']))
}

/** The organizer does not take it. */
export function reject(booking: Booking, reason?: string) {
  cancel(booking, reason)
  tell(accountOf(booking), 'booking_rejected', booking)
}

/** Gives back the places and the money. What the traveller does not get belongs to the organizer. */
export function cancel(booking: Booking, reason?: string) {
  const { status, price } = booking
  const share = refundOf(booking)
  refund(booking, share)
  if (status === 'confirmed') earn(booking, ticketValue(price) - share)
  holdPlaces(booking, -1)
  Object.assign(booking, { status: 'cancel', reason, isUnpaid: status === 'pending_payment' })
}

/** After a complaint the traveller gets the tickets paid back, by the organizer who has earned with them. */
export const payBack = (booking: Booking, created?: number) =>
  refund(booking, ticketValue(booking.price), created)

inTime(() => {
  for (const booking of state.list) {
    const { status, deadline, price } = booking
    if (status === 'pending_payment' && deadline < now()) cancel(booking)
    if (status === 'complete_payment' && isOver(booking)) cancel(booking)
    if (status === 'confirmed' && isOver(booking) && !moveOf(booking)) {
      booking.status = 'completed'
      earn(booking, ticketValue(price))
    }
  }
})
