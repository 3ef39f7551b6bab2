import type {
  MerchantOrder,
  MerchantOrderDetail,
  MerchantOrderList,
  OrderStatusCount,
} from '../../src/features/booking/records.ts'
import type { DashboardData } from '../../src/features/business/records.ts'
import type { Account } from '../accounts.ts'
import { on } from '../api.ts'
import { isLinkTyped } from '../business/own.ts'
import { complaintAbout } from '../complaint/store.ts'
import { ownBusiness } from '../experience/organisers.ts'
import { dateText, type Lang, pageOf, rupiah, say, type Words } from '../format.ts'
import { serviceOfComplaint } from '../help.ts'
import { earnedWith } from '../ledger.ts'
import { refuse } from '../refusal.ts'
import { seeded } from '../world.ts'
import { bookings, bookingsOf, canCancel, cancel, confirm, numberOf, offerOf, reject } from './bookings.ts'
import { slotText } from './checkout.ts'
import { methodName } from './methods.ts'
import { incomeOf, itemsOf, paymentDetail } from './prices.ts'
import { newDay, typeName } from './tickets.ts'
import type { Booking } from './types.ts'

type Status = 'complete_payment' | 'ongoing' | 'completed' | 'cancel' | 'reschedule' | 'complain'
const names: Record<Status, Words> = {
  complete_payment: ['Waiting for confirmation', 'Menunggu konfirmasi'],
  ongoing: ['Order in progress', 'Pesanan berjalan'],
  completed: ['Order completed', 'Pesanan selesai'],
  cancel: ['Order cancelled', 'Pesanan dibatalkan'],
  reschedule: ['Reschedule', 'Reschedule'],
  complain: ['Order complained', 'Pesanan dikomplain'],
}

/** The link that the business typed last for each online experience, by id. Its next guests get the same. */
export const links = seeded(() => ({ given: {} as Record<number, string> }))

export const statusOf = (booking: Booking): Status => {
  const { status } = booking
  const complaint = complaintAbout(booking)?.status
  if (complaint === 'pending') return 'complain'
  if (complaint === 'approve') return 'cancel'
  if (status === 'confirmed') return 'ongoing'
  return status === 'complete_payment' || status === 'completed' ? status : 'cancel'
}

/** The business hears of an order once it is paid. */
export const ordersOf = (user: Account) => {
  const { bussiness_id } = ownBusiness(user)
  return bookings()
    .filter((each) => offerOf(each).bussiness_id === bussiness_id)
    .filter(({ status, isUnpaid }) => status !== 'pending_payment' && status !== 'moved' && !isUnpaid)
    .toSorted((a, b) => b.created - a.created)
}
/** What the business earns with a booking: if it was cancelled, only what the terms leave. */
export const incomeWith = (booking: Booking) =>
  statusOf(booking) === 'cancel' ? earnedWith(booking) : incomeOf(booking.price)

const isIn = (booking: Booking, status: string) =>
  status === 'reschedule'
    ? !!booking.old_booking_id && statusOf(booking) === 'complete_payment'
    : statusOf(booking) === status

function orderOf(booking: Booking, lang: Lang): MerchantOrder {
  const offer = offerOf(booking)
  const { experience_id, name } = offer
  const { name: customer, avatar, phone_number } = booking.customer
  return {
    booking_id: booking.booking_id,
    status: statusOf(booking),
    status_name: say(lang, isIn(booking, 'reschedule') ? newDay : names[statusOf(booking)]),
    created_at_format: dateText(booking.created, lang),
    book_date_format: slotText(booking, lang),
    customer: { name: customer, avatar, phone_number },
    experience: {
      experience_id,
      name: say(lang, name),
      url_type: isLinkTyped(offer) ? 'manual' : 'automatic',
      need_setup_url: isLinkTyped(offer) && !links.given[experience_id],
    },
    complain_id: booking.complain_id,
    service_id: serviceOfComplaint(booking.complain_id),
  }
}

interface ListQuery {
  page?: number
  limit?: number
  status?: string
  experience_id?: number | 'all'
}

on<ListQuery>('GetBookingList', 'member', ({ data, user, lang }): MerchantOrderList => {
  const { status = 'all', experience_id } = data
  const found = ordersOf(user)
    .filter((each) => status === 'all' || isIn(each, status))
    .filter((each) => !Number(experience_id) || each.experience_id === Number(experience_id))
  const { items, paging } = pageOf(found, data)
  return { ...paging, bookings: items.map((each) => orderOf(each, lang)) }
})

const findOrder = (user: Account, id: number | string) =>
  ordersOf(user).find((each) => each.booking_id === Number(id)) ??
  refuse(['This order is not known', 'Pesanan ini tidak dikenal'])

on<{ booking_id: number }>('GetBookingDetail', 'member', ({ data, user, lang }): MerchantOrderDetail => {
  const booking = findOrder(user, data.booking_id)
  const payment_method = methodName(booking.payment_code, lang)
  const income = incomeWith(booking)
  return {
    ...orderOf(booking, lang),
    booking_number: numberOf(booking),
    booking_type: typeName(booking, lang),
    adult_participant: booking.adults,
    child_participant: booking.children,
    booking_items: itemsOf(booking.price, lang),
    payment_detail: paymentDetail(booking.price, payment_method),
    payment_method,
    total_income_format: income ? rupiah(income) : '',
    old_booking_id: booking.old_booking_id,
    reject_reason: booking.organizerReason ?? booking.cancel_reason,
  }
})

on('GetDashboardData', 'member', ({ user, lang }): DashboardData => {
  const orders = ordersOf(user)
  const entries = Object.entries(names).map(([status, name]): [string, OrderStatusCount] => {
    const found = orders.filter((each) => isIn(each, status))
    const images = [...new Set(found.map(({ customer }) => customer.avatar))]
    return [status, { total: found.length, status_name: say(lang, name), images }]
  })
  return { balance_format: user.total_balance_format, booking_status: Object.fromEntries(entries) }
})

interface Decision {
  booking_id: number
  status: 'confirmed' | 'rejected' | 'cancel'
  cancel_reason?: string
  reject_reason?: string
  /** The link of an online meeting. The fields below are sent instead when a Google calendar makes it. */
  location?: string
  url_type?: 'automatic'
  refresh_token?: string
  email?: string
}

function decide(data: Decision, user: Account) {
  const booking = findOrder(user, data.booking_id)
  if (booking.status !== 'complete_payment')
    refuse(['This order has been decided already', 'Pesanan ini sudah diputuskan'])
  if (data.status === 'rejected') return reject(booking, data.reject_reason)
  const offer = offerOf(booking)
  const { type, experience_id } = offer
  if (type === 'offline') return confirm(booking)
  if (data.location) links.given[experience_id] = data.location
  if (data.refresh_token) user.is_connect_google = true
  const given = isLinkTyped(offer) ? links.given[experience_id] : undefined
  if (!given && !user.is_connect_google) {
    const message = 'Your account is not connected to Google'
    refuse(message, [{ code: 450, message }])
  }
  confirm(booking, given ?? `https://meet.example/${booking.token.slice(0, 8)}`)
}

/** Travellers cancel; their organizers confirm and reject. */
on<Decision>('ActionBooking', 'member', ({ data, user, lang }) => {
  if (data.status !== 'cancel') return decide(data, user)
  const booking = bookingsOf(user).find((each) => each.booking_id === Number(data.booking_id))
  if (!booking || !canCancel(booking))
    return refuse(
      say(lang, ['This booking can no longer be cancelled', 'Pesanan ini tidak bisa dibatalkan lagi']),
    )
  cancel(booking)
  booking.cancel_reason = data.cancel_reason
})
