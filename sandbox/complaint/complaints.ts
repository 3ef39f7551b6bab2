import dayjs from 'dayjs'
import type {
  Complaint,
  ComplaintBooking,
  ComplaintList,
  ComplaintListItem,
  ComplaintMonthGroup,
  ComplaintStatus,
  ComplaintSummary,
} from '../../src/features/complaint/records.ts'
import type { Account } from '../accounts.ts'
import { on } from '../api.ts'
import {
  bookingsOf,
  complaintsUntil,
  daysAhead,
  findOwn,
  guestsOf,
  numberOf,
  offerOf,
  payBack,
} from '../booking/bookings.ts'
import { experienceOf, slotText } from '../booking/checkout.ts'
import type { Booking } from '../booking/types.ts'
import { timeOf } from '../experience/slots.ts'
import { dateText, type Lang, pageOf, say, type Words } from '../format.ts'
import { serviceOfComplaint } from '../help.ts'
import { notify } from '../notifications.ts'
import { refuse } from '../refusal.ts'
import { keepFiles } from '../uploads.ts'
import { now } from '../world.ts'
import {
  addComplaint,
  bookingOf,
  complaintAbout,
  complaints,
  findComplaint,
  isFinal,
  ownerOf,
  type StoredComplaint,
} from './store.ts'

const names: Record<ComplaintStatus, Words> = {
  pending: ['Complaint filed', 'Komplain diajukan'],
  approve: ['Complaint approved', 'Komplain disetujui'],
  reject: ['Complaint rejected', 'Komplain ditolak'],
  review_admin: ['Complaint mediated', 'Komplain dimediasi'],
}

const ownOf = ({ user_id }: Account) => complaints().filter((each) => bookingOf(each).user_id === user_id)

on('ComplaintSummary', 'member', ({ user, lang }) => {
  const own = ownOf(user)
  const entries = Object.entries(names).map(([status, name]) => {
    const total = own.filter((each) => each.status === status).length
    return [status, { total, status_name: say(lang, name) }]
  })
  return Object.fromEntries(entries) as ComplaintSummary
})

function itemOf(complaint: StoredComplaint, lang: Lang): ComplaintListItem {
  const booking = bookingOf(complaint)
  const offer = offerOf(booking)
  const { name, image, type } = experienceOf(offer, lang)
  return {
    complain_id: complaint.complain_id,
    status_name: say(lang, names[complaint.status]),
    experience: { name, image, type },
    total_participant: guestsOf(booking),
    month_name: dateText(booking.date, lang, 'MMM'),
    date: dayjs(booking.date).date(),
    day_name: dateText(booking.date, lang, 'dddd'),
    ...timeOf(offer, booking.slot_id),
    service_id: serviceOfComplaint(complaint.complain_id),
  }
}

interface ListQuery {
  page?: number
  limit?: number
  status?: ComplaintStatus | 'all'
  experience_id?: number | 'all'
  is_first_page?: number | string
}

on<ListQuery>('ComplaintList', 'member', ({ data, user, lang }): ComplaintList => {
  const { status = 'all', experience_id = 'all' } = data
  const found = ownOf(user)
    .filter((each) => status === 'all' || each.status === status)
    .filter((each) => experience_id === 'all' || bookingOf(each).experience_id === Number(experience_id))
  const { items, paging } = pageOf(found, data)
  if (Number(data.is_first_page)) return { ...paging, complains: items.map((each) => itemOf(each, lang)) }
  const months: ComplaintMonthGroup[] = []
  for (const each of items) {
    const month_name = dateText(each.created, lang, 'MMMM YYYY')
    if (months.at(-1)?.month_name !== month_name) months.push({ month_name, data: [] })
    months.at(-1)!.data.push(itemOf(each, lang))
  }
  return { ...paging, complains: months }
})

/** Guests can complain as soon as the visit should have begun, for example when no guide comes. */
const hasBegun = (booking: Booking) =>
  booking.status === 'completed' || (booking.status === 'confirmed' && daysAhead(booking) < 0)
const isOpen = (booking: Booking) =>
  hasBegun(booking) && !booking.complain_id && complaintsUntil(booking) > now()

on('GetBookingListForComplaint', 'member', ({ user, lang }): ComplaintBooking[] =>
  bookingsOf(user)
    .filter(isOpen)
    .toSorted((a, b) => b.date.localeCompare(a.date))
    .map((booking) => {
      const { name, image } = experienceOf(offerOf(booking), lang)
      return {
        booking_id: booking.booking_id,
        booking_number: numberOf(booking),
        book_date_format: slotText(booking, lang),
        experience: { name, image },
      }
    }),
)

interface Draft {
  booking_id: string
  description: string
  media?: File | File[]
}

on<Draft>('CreateComplaint', 'member', ({ data, user, lang }) => {
  const booking = findOwn(user, data.booking_id, lang)
  if (booking.complain_id)
    refuse(say(lang, ['There is a complaint about this booking already', 'Pesanan ini sudah dikomplain']))
  if (!isOpen(booking))
    refuse(
      say(lang, [
        'You can complain within 3 days after your visit',
        'Komplain bisa diajukan dalam 3 hari setelah kunjungan',
      ]),
    )
  const files = keepFiles(data.media ?? []).map(({ key }) => key)
  const complain_id = addComplaint(booking, data.description, files)
  const { name, picture } = offerOf(booking)
  notify(
    ownerOf(complaintAbout(booking)!)!,
    ['booking_complain', complain_id],
    [
      `A guest has a complaint about <bold>${name[0]}</bold>`,
      `Seorang tamu mengajukan komplain tentang <bold>${name[1]}</bold>`,
    ],
    { thumbnail: picture },
  )
  return { complain_id }
})

on<{ complain_id: string }>('ComplaintDetail', 'member', ({ data, user, lang }): Complaint => {
  const complaint = findComplaint(user, data.complain_id)
  const { complain_id, booking_id, status, text, reason, files, created } = complaint
  const booking = bookingOf(complaint)
  const experience = experienceOf(offerOf(booking), lang)
  const { name, avatar, phone_number } = booking.customer
  const mayDecide = status === 'pending' && ownerOf(complaint) === user.user_id
  return {
    complain: {
      complain_id,
      booking_id,
      description: say(lang, text),
      reject_reason: reason ? say(lang, reason) : '',
    },
    status,
    status_name: say(lang, names[status]),
    created_at_format: dateText(created, lang),
    booking_id,
    booking: { booking_number: numberOf(booking), created_at_format: dateText(booking.created, lang) },
    experience: { ...experience, thumbnail: experience.image, book_date_format: slotText(booking, lang) },
    customer: { name, avatar, phone_number },
    files: files.map((file) => ({ file, thumbnail: file, image_source: 'kelvaro' })),
    can_reject: mayDecide,
    can_refund: mayDecide,
    service_id: serviceOfComplaint(complain_id),
    show_discussion_section: isFinal(complaint) ? 0 : 1,
  }
})

const verdicts: Record<'approve' | 'reject', Words> = {
  approve: [
    'Your complaint was <bold>accepted</bold>. The refund is on your balance.',
    'Komplainmu <bold>diterima</bold>. Pengembalian dananya sudah masuk ke saldo.',
  ],
  reject: [
    'Your complaint was <bold>not accepted</bold>. See the reason.',
    'Komplainmu <bold>tidak diterima</bold>. Lihat alasannya.',
  ],
}

interface Verdict {
  complain_id: number
  status: 'approve' | 'reject'
  reject_reason?: string
}

on<Verdict>('ActionComplaint', 'member', ({ data, user }) => {
  const complaint = findComplaint(user, data.complain_id)
  const booking = bookingOf(complaint)
  if (ownerOf(complaint) !== user.user_id)
    refuse(['Only the organizer decides on a complaint', 'Hanya penyelenggara yang bisa memutuskan komplain'])
  if (complaint.status !== 'pending')
    refuse(['This complaint has been decided already', 'Komplain ini sudah diputuskan'])
  if (!verdicts[data.status]) refuse('Unknown status')
  Object.assign(complaint, { status: data.status, decided: now() })
  if (data.status === 'approve') payBack(booking)
  else complaint.reason = [data.reject_reason ?? '', data.reject_reason ?? '']
  if (booking.user_id)
    notify(booking.user_id, [`complain_${data.status}`, complaint.complain_id], verdicts[data.status], {
      thumbnail: offerOf(booking).picture,
    })
})
