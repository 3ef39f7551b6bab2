import type { ComplaintStatus } from '../../src/features/complaint/records.ts'
import type { Account } from '../accounts.ts'
import { bookings, complaintsUntil, offerOf, payBack, payOut } from '../booking/bookings.ts'
import type { Booking } from '../booking/types.ts'
import { findOrganiser } from '../experience/organisers.ts'
import type { Words } from '../format.ts'
import { refuse } from '../refusal.ts'
import { asTimePasses, now, seeded } from '../world.ts'

export interface StoredComplaint {
  complain_id: number
  booking_id: number
  text: Words
  /** Storage keys. */
  files: string[]
  status: ComplaintStatus
  reason?: Words
  created: number
  /** When the business has decided, or customer support has taken it over. */
  decided?: number
}

type Seed = [experience_id: number, name: string, status: ComplaintStatus, text: Words, reason?: Words]

const seeds: Seed[] = [
  [
    104,
    'Ayu Lestari',
    'approve',
    [
      'We waited for two hours, and then the tour was cut short.',
      'Kami menunggu dua jam, lalu turnya dipersingkat.',
    ],
  ],
  [
    301,
    'Ayu Lestari',
    'reject',
    ['The class was over after two hours, not four.', 'Kelasnya selesai setelah dua jam, bukan empat.'],
    [
      'Everybody had finished their cloth, and could have stayed for another.',
      'Kain semua tamu sudah jadi, dan mereka boleh tinggal untuk membuat lagi.',
    ],
  ],
  [
    401,
    'Mei Lin Hartono',
    'pending',
    [
      'The roasting was cancelled because of the rain, and nothing took its place.',
      'Sesi sangrai dibatalkan karena hujan, dan tidak ada gantinya.',
    ],
  ],
  [
    201,
    'Ayu Lestari',
    'review_admin',
    [
      'Our guide came an hour late, and the best light was gone.',
      'Pemandu kami terlambat satu jam, dan cahaya terbaiknya sudah lewat.',
    ],
    ['The walk was made longer for that.', 'Sebagai gantinya, turnya diperpanjang.'],
  ],
]

const bookingFor = (experience_id: number, name: string) =>
  bookings().find(
    (each) =>
      each.experience_id === experience_id && each.customer.name === name && each.status === 'completed',
  )!

const state = seeded(() => ({
  list: seeds.map(([experience_id, name, status, text, reason], i): StoredComplaint => {
    const booking = bookingFor(experience_id, name)
    booking.complain_id = i + 1
    const created = now() - (seeds.length - i) * 43_200_000
    const decided = status === 'pending' ? undefined : created + 3_600_000
    if (status === 'approve') payBack(booking, decided)
    return {
      complain_id: i + 1,
      booking_id: booking.booking_id,
      text,
      files: [offerOf(booking).picture ?? ''].filter(Boolean),
      status,
      reason,
      created,
      decided,
    }
  }),
}))

/** The latest first. */
export const complaints = () => state.list.toReversed()

export const bookingOf = ({ booking_id }: StoredComplaint) =>
  bookings().find((each) => each.booking_id === booking_id)!

export const complaintAbout = ({ complain_id }: Booking) =>
  state.list.find((each) => each.complain_id === complain_id)

export function addComplaint(booking: Booking, text: string, files: string[]) {
  const complain_id = state.list.length + 1
  const { booking_id } = booking
  booking.complain_id = complain_id
  state.list.push({ complain_id, booking_id, text: [text, text], files, status: 'pending', created: now() })
  return complain_id
}

/** A traveller can object to a rejection for so many days. Customer support then decides in the same time. */
const daysToObject = 3

/** The time from which the organizer can be paid for a booking. */
function freeFrom(booking: Booking) {
  const complaint = complaintAbout(booking)
  if (!complaint) return complaintsUntil(booking)
  const { status, decided = now() } = complaint
  const isRejected = status === 'reject' || status === 'review_admin'
  return isRejected ? decided + daysToObject * 86_400_000 : Number.POSITIVE_INFINITY
}

/** Whether a complaint was rejected and the time for objections is over. */
export const isFinal = (complaint: StoredComplaint) => freeFrom(bookingOf(complaint)) < now()

/** Asks customer support to look at a rejected complaint again. */
export function mediate(complaint: StoredComplaint) {
  if (complaint.status === 'reject') Object.assign(complaint, { status: 'review_admin', decided: now() })
}

asTimePasses(() => {
  for (const complaint of state.list)
    if (complaint.status === 'review_admin' && isFinal(complaint)) complaint.status = 'reject'
  for (const booking of bookings())
    if (booking.status === 'completed' && !booking.isPaidOut && freeFrom(booking) < now())
      payOut(booking, undefined, freeFrom(booking))
})

/** The account of the organizer, who decides on the complaint. */
export const ownerOf = (complaint: StoredComplaint) =>
  findOrganiser(offerOf(bookingOf(complaint)).bussiness_id).owner

/** Finds a complaint for its traveller or its organizer; for others it does not exist. */
export function findComplaint({ user_id }: Account, id: number | string) {
  const found = state.list.find((each) => each.complain_id === Number(id))
  if (!found || ![bookingOf(found).user_id, ownerOf(found)].includes(user_id))
    return refuse(['This complaint is not known', 'Komplain ini tidak ditemukan'])
  return found
}
