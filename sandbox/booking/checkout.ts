import { randomUUID } from 'node:crypto'
import type {
  BookingConfirmation,
  BookingResult,
  CreatedBooking,
  OrderBody,
  PreviewRequest,
} from '../../src/features/booking/records.ts'
import { type Ask, on } from '../api.ts'
import { endSpending } from '../authentication.ts'
import { durationOf, languagesOf, termsOf } from '../experience/detail.ts'
import {
  atSlot,
  findExperience,
  findSlot,
  isOnSale,
  moveTermsOf,
  type Offer,
  tiersOf,
} from '../experience/experiences.ts'
import { businessOf } from '../experience/organisers.ts'
import { placesLeft, timeOf } from '../experience/slots.ts'
import { dateText, type Lang, say } from '../format.ts'
import { refuse } from '../refusal.ts'
import { now } from '../world.ts'
import { confirmableUntil, daysAhead, findOwn, guestsOf, moveOf, numberOf, placeOrder } from './bookings.ts'
import { balanceCode, infoOf, linkOf, methodName, methods } from './methods.ts'
import { itemsOf, paymentDetail, priceOf, ticketValue } from './prices.ts'
import type { Booking, Party } from './types.ts'

/** Flags come as 1, "1" or true. */
const isSet = (value: unknown) => Number(value) > 0

function partyOf({ adult_participant, child_participant, ...data }: Order, lang: Lang): Party {
  const [adults, children] = [adult_participant, child_participant].map((count) => Number(count || 0))
  if (!Number.isInteger(adults) || !Number.isInteger(children) || adults! < 0 || children! < 0)
    refuse(say(lang, ['How many guests will come?', 'Berapa tamu yang akan datang?']))
  const kind = isSet(data.is_private_group) ? 'private_group' : isSet(data.is_group) ? 'group' : 'individu'
  return { kind, adults: adults!, children: children! }
}

/** Travellers can move a confirmed booking up to the organizer's time limit, one move at a time. */
export function canMove(booking: Booking) {
  const offer = findExperience(booking.experience_id)
  const terms = moveTermsOf(offer)
  return (
    booking.status === 'confirmed' &&
    offer.status === 'Published' &&
    !!terms &&
    daysAhead(booking) * 24 >= Math.max(terms.hours, 0.01) &&
    !moveOf(booking)
  )
}

type Order = PreviewRequest | OrderBody

function read({ data, user, lang }: Ask<Order>) {
  const offer = findExperience(data.experience_id)
  if (businessOf(user)?.bussiness_id === offer.bussiness_id)
    refuse(say(lang, ['You cannot book your own experience', 'Kamu tidak bisa memesan experiencemu sendiri']))
  const party = partyOf(data, lang)
  const slot_id = Number(data.slot_id)
  const tiers =
    party.kind !== 'individu' && tiersOf(atSlot(offer, slot_id), party.kind === 'group' ? 'group' : 'party')
  if (tiers && !tiers.some(({ tier_price_id }) => tier_price_id === Number(data.tier_price_id)))
    refuse(say(lang, ['Which ticket do you want?', 'Tiket yang mana?']))
  const date = String(data.book_date).slice(0, 10)
  const old = isSet(data.reschedule) ? findOwn(user, data.old_booking_id!, lang) : undefined
  if (old && (!canMove(old) || old.experience_id !== offer.experience_id))
    refuse(say(lang, ['This booking can no longer be moved', 'Jadwal pesanan ini tidak bisa diubah lagi']))
  const left = isOnSale(offer) ? placesLeft(offer, slot_id, date) : 0
  if (left < (party.kind === 'private_group' ? findSlot(offer, slot_id).quota : guestsOf(party)))
    refuse(
      left
        ? say(lang, [`Only ${left} places are left`, `Hanya tersisa ${left} tempat`])
        : say(lang, ['This time is sold out', 'Waktu ini sudah habis terjual']),
    )
  const balance = isSet(data.use_balance_amount) ? user.total_balance : 0
  const { coupon_code: coupon, payment_code } = data
  const extras = { coupon, payment_code, oldTicketValue: old && ticketValue(old.price), balance }
  return {
    offer,
    party,
    slot_id,
    date,
    old,
    left,
    price: priceOf(atSlot(offer, slot_id), { ...party, slot_id }, extras, lang),
  }
}

export const experienceOf = (offer: Offer, lang: Lang) => ({
  experience_id: offer.experience_id,
  name: say(lang, offer.name),
  image: offer.picture ?? '',
  type: offer.type,
  language: languagesOf(offer),
  duration_format: durationOf(offer, lang),
})

function preview(ask: Ask<Order>): BookingConfirmation {
  const { user, lang, data } = ask
  const { offer, party, slot_id, date, left, price } = read(ask)
  return {
    experience: { ...experienceOf(offer, lang), cancellation_terms: termsOf(offer, lang) },
    booking_detail: {
      book_date: date,
      adult_participant: party.adults,
      child_participant: party.children,
      is_private_group: party.kind === 'private_group',
      is_group: party.kind === 'group',
      day_name: dateText(date, lang, 'dddd'),
      month_name: dateText(date, lang, 'MMMM'),
      date: Number(date.slice(8)),
      ...timeOf(offer, slot_id),
    },
    customer: { name: user.name, email: user.email, phone_number: `+${user.phone_number}` },
    merchant: { bussiness_id: offer.bussiness_id },
    booking_items: itemsOf(price, lang),
    remaining_quota: left,
    total_balance: user.total_balance,
    total_balance_format: user.total_balance_format,
    payment_detail: paymentDetail(price, methodName(data.payment_code ?? '', lang)),
  }
}

const created = (booking: Booking, ask: Ask): CreatedBooking => ({
  booking_id: booking.booking_id,
  message: booking.price.bill ? 'Payment Needed' : 'No Payment Needed',
  midtrans: linkOf(booking, ask),
})

function order(ask: Ask<OrderBody>): CreatedBooking {
  const { user, lang, data, session } = ask
  const { offer, party, slot_id, date, old, price } = read(ask)
  const email = user.email || data.email
  if (!user.phone_number || !email)
    return refuse(say(lang, ['Your contact data is not complete', 'Data kontakmu belum lengkap']))
  const payment_code = data.payment_code || balanceCode
  if (price.bill && !methods[payment_code])
    refuse(
      say(lang, [
        'Your balance is not enough. Please choose a payment method for the rest.',
        'Saldomu tidak cukup. Pilih metode pembayaran untuk sisanya.',
      ]),
    )
  if (price.balance && session.confirmedAction !== 'create_booking')
    refuse(
      say(lang, ['Confirm with a code to use your balance', 'Konfirmasi dengan kode untuk memakai saldomu']),
    )
  if (price.balance) endSpending('create_booking', ask)
  const visit = { experience_id: offer.experience_id, slot_id, date, old_booking_id: old?.booking_id }
  const booking = placeOrder({
    user_id: user.user_id,
    customer: { name: user.name, avatar: user.avatar, phone_number: user.phone_number, email },
    ...visit,
    ...party,
    price,
    payment_code: price.bill ? payment_code : balanceCode,
    deadline: Math.min(now() + (methods[payment_code]?.minutes ?? 0) * 60_000, confirmableUntil(visit)),
    token: randomUUID(),
  })
  return created(booking, ask)
}

/** The same endpoint shows the price of an order and, with `is_create`, places it. */
on<Order>('CreateBooking', 'member', (ask) =>
  'is_create' in ask.data ? order(ask as Ask<OrderBody>) : preview(ask),
)

on<{ booking_id: number }>('GetBookingResult', 'member', (ask): BookingResult => {
  const { data, user, lang } = ask
  const booking = findOwn(user, data.booking_id, lang)
  const offer = findExperience(booking.experience_id)
  return {
    booking_id: booking.booking_id,
    booking_number: numberOf(booking),
    booking_status: booking.status === 'moved' ? 'cancel' : booking.status,
    created_at_format: dateText(booking.created, lang, 'D MMMM YYYY, HH:mm'),
    book_date_format: slotText(booking, lang),
    expired_at_format: deadlineText(booking, lang),
    expired_at_timestamp: Math.floor(booking.deadline / 1000),
    experience: experienceOf(offer, lang),
    booking_items: itemsOf(booking.price, lang),
    customer: { email: booking.customer.email },
    payment_detail: paymentDetail(booking.price, methodName(booking.payment_code, lang)),
    payment_info: infoOf(booking, ask),
    payment_link: linkOf(booking, ask),
  }
})

const deadlineText = ({ deadline }: Booking, lang: Lang) =>
  dateText(deadline, lang, 'dddd, D MMMM YYYY, HH:mm')

export function slotText(booking: Booking, lang: Lang) {
  const { open_time, close_time, timezone } = timeOf(findExperience(booking.experience_id), booking.slot_id)
  return `${dateText(booking.date, lang, 'dddd, D MMMM YYYY')}, ${open_time} - ${close_time} ${timezone}`
}

on<{ password: string }>('ConfirmPasswordBooking', 'member', ({ data, user, lang }) => {
  if (data.password === user.password) return
  const message = say(lang, ['The password is not correct', 'Kata sandi salah'])
  refuse(message, [{ code: 'password', message }])
})
