import dayjs from 'dayjs'
import type {
  BookedExperienceOption,
  BookingRecord,
  TicketItem,
  TicketList,
  TicketMonthSection,
  TicketStatus,
  TicketSummary,
} from '../../src/features/booking/records.ts'
import { type Ask, on } from '../api.ts'
import { termsOf } from '../experience/detail.ts'
import { findOrganiser } from '../experience/organisers.ts'
import { timeOf } from '../experience/slots.ts'
import { dateText, type Lang, pageOf, say, type Words } from '../format.ts'
import { refuse } from '../refusal.ts'
import {
  bookingsOf,
  canCancel,
  findOwn,
  guestsOf,
  meetingPlace,
  numberOf,
  offerOf,
  startOf,
} from './bookings.ts'
import { broadcastsFor } from './broadcasts.ts'
import { canMove, slotText } from './checkout.ts'
import { infoOf, linkOf, methodName } from './methods.ts'
import { itemsOf, paymentDetail } from './prices.ts'
import type { Booking } from './types.ts'

const names: Record<TicketStatus, Words> = {
  confirmed: ['Purchase was successful', 'Pembelian berhasil'],
  reschedule: ['Reschedule', 'Reschedule'],
  pending_payment: ['Waiting for payment', 'Menunggu pembayaran'],
  complete_payment: ['Waiting for confirmation', 'Menunggu konfirmasi'],
  completed: ['Order completed', 'Pesanan selesai'],
  cancel: ['Order cancelled', 'Pesanan dibatalkan'],
  complain: ['Order complained', 'Pesanan dikomplain'],
}
export const newDay: Words = ['New date awaiting confirmation', 'Jadwal baru menunggu konfirmasi']

const statusOf = ({ status }: Booking) => (status === 'moved' ? 'cancel' : status)
export const statusName = (booking: Booking, lang: Lang) =>
  say(
    lang,
    booking.old_booking_id && booking.status === 'complete_payment' ? newDay : names[statusOf(booking)],
  )

const isIn: Record<TicketStatus, (booking: Booking) => boolean> = {
  confirmed: ({ status }) => status === 'confirmed',
  reschedule: ({ old_booking_id, status }) => !!old_booking_id && status !== 'cancel',
  pending_payment: ({ status }) => status === 'pending_payment',
  complete_payment: ({ status }) => status === 'complete_payment',
  completed: ({ status }) => status === 'completed',
  cancel: ({ status }) => status === 'cancel',
  complain: ({ complain_id }) => !!complain_id,
}

/** Confirmed tickets begin with the next visit, all other lists with the latest. */
function sorted(list: Booking[], status: string | undefined) {
  const direction = status === 'confirmed' ? 1 : -1
  return list.toSorted((a, b) => direction * startOf(a).diff(startOf(b)) || a.booking_id - b.booking_id)
}

function itemOf(booking: Booking, lang: Lang): TicketItem {
  const offer = offerOf(booking)
  return {
    booking_id: booking.booking_id,
    status: statusOf(booking),
    status_name: statusName(booking, lang),
    old_booking_id: booking.old_booking_id,
    complain_id: booking.complain_id,
    can_cancel: canCancel(booking),
    can_reschedule: canMove(booking),
    can_review: booking.status === 'completed' && !booking.is_reviewed,
    month_name: dateText(booking.date, lang, 'MMMM YYYY'),
    date: dayjs(booking.date).date(),
    day_name: dateText(booking.date, lang, 'dddd'),
    ...timeOf(offer, booking.slot_id),
    total_participant: guestsOf(booking),
    adult_participant: booking.adults,
    child_participant: booking.children,
    experience: {
      experience_id: offer.experience_id,
      name: say(lang, offer.name),
      image: offer.picture ?? '',
      cancellation_terms: termsOf(offer, lang).map((description) => ({ description })),
    },
  }
}

/** The user's bookings, without those that were replaced by one for another day. */
const shownOf = ({ user }: Pick<Ask, 'user'>) => bookingsOf(user).filter(({ status }) => status !== 'moved')

interface ListQuery {
  page?: number
  limit?: number
  status?: TicketStatus | 'complete' | 'all'
  experience_id?: number | 'all'
}

on<ListQuery>('GetMyTicketList', 'member', ({ data, user, lang }): TicketList => {
  const status = data.status === 'complete' ? 'completed' : data.status
  const wanted = Number(data.experience_id)
  const found = shownOf({ user })
    .filter((each) => !status || status === 'all' || (isIn[status] ?? refuse('Unknown status'))(each))
    .filter((each) => !wanted || each.experience_id === wanted)
  const { items, paging } = pageOf(sorted(found, status), data)
  const sections: TicketMonthSection[] = []
  for (const item of items.map((each) => itemOf(each, lang))) {
    if (sections.at(-1)?.month_name !== item.month_name)
      sections.push({ month_name: item.month_name, data: [] })
    sections.at(-1)!.data.push(item)
  }
  return { ...paging, bookings: sections }
})

on('GetMyTicketDashboardData', 'member', ({ user, lang }) => {
  const shown = shownOf({ user })
  const entries = Object.entries(names).map(([status, name]) => {
    const found = shown.filter(isIn[status as TicketStatus])
    const images = [...new Set(found.map((each) => offerOf(each).picture ?? ''))]
    return [status, { total: found.length, status_name: say(lang, name), images }]
  })
  return Object.fromEntries(entries) as TicketSummary
})

on('GetExperienceListMasterDovuzezez', 'member', ({ user, lang }): BookedExperienceOption[] =>
  [...new Set(bookingsOf(user).map(offerOf))].map(({ experience_id, name }) => ({
    experience_id,
    name: say(lang, name),
  })),
)

const types: Record<Booking['kind'], Words> = {
  individu: ['Individual', 'Perorangan'],
  group: ['Group', 'Grup'],
  private_group: ['Private group', 'Grup eksklusif'],
}
export const typeName = ({ kind }: Booking, lang: Lang) => say(lang, types[kind])

/** A confirmed booking has a ticket for each guest; before that, it is one record. */
on<{ booking_id: number }>('GetMyTicketDetail', 'member', (ask): BookingRecord[] => {
  const { data, user, lang, origin } = ask
  const booking = findOwn(user, data.booking_id, lang)
  const offer = offerOf(booking)
  const { booking_id, date, slot_id, price } = booking
  const payment_method = methodName(booking.payment_code, lang)
  const status = statusOf(booking)
  const isIssued = status === 'confirmed' || status === 'completed'
  const ticket = {
    booking_id,
    booking_number: numberOf(booking),
    status: status === 'completed' ? ('complete' as const) : status,
    status_name: statusName(booking, lang),
    reject_reason: booking.organizerReason,
    old_booking_id: booking.old_booking_id,
    book_date_format: slotText(booking, lang),
    book_date_only: date,
    slot_id,
    calendar_url: `${origin}/api/calendar/${booking.token}?lang=${lang}`,
    expired_at_timestamp: Math.floor(booking.deadline / 1000),
    adult_participant: booking.adults,
    child_participant: booking.children,
    booking_type: typeName(booking, lang),
    location: meetingPlace(booking),
    // The position of the experience, unless its guests were told to meet elsewhere.
    lat: booking.location ? undefined : offer.at?.lat,
    lng: booking.location ? undefined : offer.at?.lng,
    total_broadcast: broadcastsFor(booking).length,
    payment_method,
    payment_info: infoOf(booking, ask),
    payment_link: linkOf(booking, ask),
    payment_detail: paymentDetail(price, payment_method),
    booking_items: itemsOf(price, lang),
    customer: { email: booking.customer.email },
    merchant: { name: findOrganiser(offer.bussiness_id).name },
    experience: {
      experience_id: offer.experience_id,
      name: say(lang, offer.name),
      image: offer.picture ?? '',
      thumbnail: offer.picture ?? '',
      type: offer.type,
      status: offer.status,
    },
  }
  return Array.from({ length: isIssued ? guestsOf(booking) : 1 }, (_, i) => ({
    ...ticket,
    ticket_number: `${booking.token.slice(0, 6).toUpperCase()}${i + 1}`,
  }))
})
