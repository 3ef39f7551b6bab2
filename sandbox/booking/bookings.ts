import { type Account, accounts } from '../accounts.ts'
import { areas } from '../experience/catalogue.ts'
import { cityOf, findExperience, findSlot, type Offer } from '../experience/experiences.ts'
import { findOrganiser } from '../experience/organisers.ts'
import { takePlaces, timeAt, timeOf } from '../experience/slots.ts'
import { dateText, type Lang, rupiah, say, type Words } from '../format.ts'
import { income, payment, refund } from '../ledger.ts'
import { notify } from '../notifications.ts'
import { countDiscounts } from '../promotion/discounts.ts'
import { rewardInvitation } from '../promotion/invitations.ts'
import { refuse } from '../refusal.ts'
import { asTimePasses, now, seeded } from '../world.ts'
import { holdUse } from './coupons.ts'
import { incomeOf, surplusOf, ticketValue } from './prices.ts'
import { seedBookings } from './seed.ts'
import type { Booking, Party } from './types.ts'

export const offerOf = ({ experience_id }: Pick<Booking, 'experience_id'>) => findExperience(experience_id)
export const guestsOf = ({ adults, children }: Party) => adults + children

/** The number that people see, such as "KLV-261231-7001". */
export const numberOf = ({ booking_id, created }: Booking) =>
  `KLV-${dateText(created, 'en', 'YYMMDD')}-${booking_id}`

/** Whether a booking still takes up its places. */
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
  }
  return { list, known: list.length }
})

export const bookings = () => state.list
/** The bookings without those of the seed. */
export const newBookings = () => state.list.slice(state.known)

export const bookingsOf = ({ user_id }: Account) => state.list.filter((each) => each.user_id === user_id)

/** A booking of the user. Somebody else's is refused in the same words as one that does not exist. */
export const findOwn = (user: Account, id: number | string, lang: Lang) =>
  bookingsOf(user).find((each) => each.booking_id === Number(id)) ??
  refuse(say(lang, ['This booking is not known', 'Pesanan ini tidak dikenal']))

const accountOf = ({ user_id }: Booking) => accounts.list.find((each) => each.user_id === user_id)
const ownerOf = ({ bussiness_id }: Offer) => {
  const { owner } = findOrganiser(bussiness_id)
  return accounts.list.find((each) => each.user_id === owner)
}

/** Guests can complain for so many days after a visit. The organizer is paid only after that. */
const daysToComplain = 3
const dayEnds = (booking: Booking) =>
  timeAt(offerOf(booking), booking.date, '23:59').endOf('minute').valueOf()
export const complaintsUntil = (booking: Booking) => dayEnds(booking) + daysToComplain * 86_400_000

export function payOut(booking: Booking, amount = incomeOf(booking.price), created = now()) {
  booking.isPaidOut = true
  income(findOrganiser(offerOf(booking).bussiness_id).owner, booking, amount, created)
}

/** Where the guests of a booking meet: the link of an online meeting, or an address. */
export function meetingPlace(booking: Booking) {
  const offer = offerOf(booking)
  if (booking.location || offer.type === 'online') return booking.location ?? ''
  return `${findOrganiser(offer.bussiness_id).name}, ${cityOf(offer)}, ${areas[offer.area].state}`
}

/** % stands for the experience, @ for the new date. */
const notificationTexts = {
  need_confirmation: [
    'Somebody has ordered % Please confirm in time.',
    'Ada pesanan untuk % Segera konfirmasi, ya.',
  ],
  booking_confirmed: ['Your booking is confirmed: %', 'Bookingmu sudah dikonfirmasi: %'],
  booking_rejected: [
    'The organizer cannot take your booking. Your money is back on your balance: %',
    'Penyelenggara tidak bisa menerima bookingmu. Uangmu sudah kembali ke saldo: %',
  ],
  reschedule_booking_rejected: [
    'Your new date did not work out, your old one still stands: %',
    'Jadwal barumu belum bisa, jadwal lamamu tetap berlaku: %',
  ],
  unpaid: ['Nobody has paid in time for your booking: %', 'Batas waktu pembayaran bookingmu sudah lewat: %'],
  unconfirmed: [
    'The organizer has not confirmed in time. Your money is back on your balance: %',
    'Penyelenggara tidak mengonfirmasi tepat waktu. Uangmu sudah kembali ke saldo: %',
  ],
  link_url_updated: [
    'The organizer has changed where you meet. Your ticket has it: %',
    'Penyelenggara mengubah link atau tempat bertemu. Lihat yang terbaru di tiketmu: %',
  ],
  reschedule_booking_confirmed: ['Your new date is confirmed: %', 'Jadwal barumu sudah dikonfirmasi: %'],
  moved: ['The organizer has moved you to @: %', 'Penyelenggara memindahkan jadwalmu ke @: %'],
} satisfies Record<string, Words>

const dayText = (booking: Booking, lang: Lang) => {
  const { open_time, timezone } = timeOf(offerOf(booking), booking.slot_id)
  return `${dateText(booking.date, lang, 'dddd, D MMMM')}, ${open_time} ${timezone}`
}

function tell(
  account: Account | undefined,
  what: keyof typeof notificationTexts,
  booking: Booking,
  why?: Words,
) {
  const { name, picture } = offerOf(booking)
  const [english, indonesian] = notificationTexts[what]
  const isLost = what === 'unpaid' || what === 'unconfirmed'
  const entity = what === 'moved' ? 'reschedule_booking_confirmed' : isLost ? 'cancel_booking' : what
  const about = (text: string, title: string, lang: Lang) =>
    text
      .replace('@', dayText(booking, lang))
      .replace('%', `<bold>${title}.</bold>${why ? ` ${say(lang, why)}` : ''}`)
  const words: Words = [about(english, name[0], 'en'), about(indonesian, name[1], 'id')]
  if (account) notify(account.user_id, [entity, booking.booking_id], words, { thumbnail: picture })
}

export const startOf = (booking: Pick<Booking, 'experience_id' | 'slot_id' | 'date'>) =>
  timeAt(offerOf(booking), booking.date, timeOf(offerOf(booking), booking.slot_id).open_time)
export const daysAhead = (booking: Booking) => startOf(booking).diff(now(), 'day', true)

/** A booking is over at the end of its day. */
const isOver = (booking: Booking) => dayEnds(booking) < now()

const oldOf = ({ old_booking_id }: Pick<Booking, 'old_booking_id'>) =>
  state.list.find((each) => each.booking_id === old_booking_id)

type Visit = Pick<Booking, 'experience_id' | 'slot_id' | 'date' | 'old_booking_id'>

/**
 * The last moment to confirm a booking: the business has set how long before the start. A booking that would
 * replace an old one must be confirmed before the old one starts.
 */
export function confirmableUntil(booking: Visit): number {
  const last = startOf(booking).subtract(offerOf(booking).confirmation ?? 0, 'hour')
  const old = oldOf(booking)
  return Math.min(last.valueOf(), old ? startOf(old).valueOf() : Number.POSITIVE_INFINITY)
}

/** The booking for another day that would replace this one, if the traveller has ordered one. */
export const moveOf = ({ booking_id }: Booking) =>
  state.list.find((each) => each.old_booking_id === booking_id && isHeld(each))

export const canCancel = (booking: Booking) => isHeld(booking) && daysAhead(booking) > 0 && !moveOf(booking)

/** An order holds its places and promotions at once, so that nobody else can use them. */
function hold(booking: Booking, sign: 1 | -1) {
  const { coupon, discount, items } = booking.price
  holdPlaces(booking, sign)
  if (discount) holdUse(coupon, sign)
  countDiscounts(
    items.map(({ rule_id }) => rule_id),
    sign,
  )
}

function settle(booking: Booking) {
  tell(ownerOf(offerOf(booking)), 'need_confirmation', booking)
  const account = accountOf(booking)
  if (account) rewardInvitation(account)
}

export function placeOrder(order: Omit<Booking, 'booking_id' | 'status' | 'created'>) {
  const booking: Booking = {
    ...order,
    booking_id: Math.max(...state.list.map((each) => each.booking_id)) + 1,
    created: now(),
    status: order.price.bill ? 'pending_payment' : 'complete_payment',
  }
  state.list.push(booking)
  hold(booking, 1)
  payment(booking, booking.price.balance)
  if (booking.status === 'complete_payment') settle(booking)
  return booking
}

export function receivePayment(booking: Booking) {
  if (booking.status !== 'pending_payment') return
  booking.status = 'complete_payment'
  settle(booking)
}

/** Another confirmed booking of the same slot: all guests of a slot meet at the same place. */
const companionOf = (booking: Booking) =>
  state.list.find(
    (each) =>
      each !== booking &&
      each.status === 'confirmed' &&
      each.slot_id === booking.slot_id &&
      each.date === booking.date,
  )

export function meetAt(booking: Booking, location: string) {
  if (booking.location === location) return
  booking.location = location
  tell(accountOf(booking), 'link_url_updated', booking)
}

export function confirm(booking: Booking, location?: string) {
  booking.status = 'confirmed'
  booking.location = companionOf(booking)?.location ?? location
  const old = oldOf(booking)
  if (!old) return tell(accountOf(booking), 'booking_confirmed', booking)
  holdPlaces(old, -1)
  old.status = 'moved'
  const rest = surplusOf(booking.price)
  refund(booking, rest)
  const told: Words = [`${rupiah(rest)} is back on your balance.`, `${rupiah(rest)} kembali ke saldomu.`]
  tell(accountOf(booking), 'reschedule_booking_confirmed', booking, rest ? told : undefined)
}

/** The organizer moves a confirmed booking to another time. */
export function moveTo(booking: Booking, to: Pick<Booking, 'slot_id' | 'date'>, why: string) {
  holdPlaces(booking, -1)
  Object.assign(booking, to)
  booking.location = (companionOf(booking) ?? booking).location
  holdPlaces(booking, 1)
  tell(accountOf(booking), 'moved', booking, [why, why])
}

/** The share of the price that the terms give back when a confirmed booking is cancelled. */
function refundShare(booking: Booking) {
  const days = daysAhead(booking)
  const share = { free: days >= 1 ? 1 : 0.5, strict: days >= 7 ? 0.5 : 0, none: 0 }
  const { refunds, rules } = offerOf(booking)
  const given = refunds?.filter(({ hours }) => days * 24 >= hours).map(({ percent }) => percent / 100)
  return given ? Math.max(0, ...given) : share[rules?.terms ?? 'free']
}

/** An old booking that the cancelled one was to replace stays. */
function cancelAndTell(
  booking: Booking,
  why: 'booking_rejected' | 'unpaid' | 'unconfirmed',
  reason?: string,
) {
  cancel(booking, reason)
  const old = oldOf(booking)
  tell(accountOf(booking), old ? 'reschedule_booking_rejected' : why, old ?? booking)
}
export const reject = (booking: Booking, reason?: string) =>
  cancelAndTell(booking, 'booking_rejected', reason)

/**
 * Before the organizer has confirmed, the traveller gets everything back. After that the terms name a share:
 * it goes back to the traveller, and to the marketplace for its voucher. The organizer keeps the rest.
 */
export function cancel(booking: Booking, organizerReason?: string) {
  const { status, price } = booking
  if (status === 'confirmed') {
    const share = refundShare(booking)
    const back = Math.round(ticketValue(price) * share)
    refund(booking, back)
    payOut(booking, incomeOf(price) - back - Math.round(price.paidByMarketplace * share))
    holdPlaces(booking, -1)
  } else {
    refund(booking, price.balance + (status === 'pending_payment' ? 0 : price.bill))
    hold(booking, -1)
  }
  Object.assign(booking, { status: 'cancel', organizerReason, isUnpaid: status === 'pending_payment' })
}

/** After an accepted complaint the tickets are refunded. The organizer has not got that money yet. */
export const payBack = (booking: Booking, created?: number) =>
  refund(booking, ticketValue(booking.price), created)

asTimePasses(() => {
  for (const booking of state.list) {
    const { status, deadline } = booking
    if (status === 'pending_payment' && deadline < now()) cancelAndTell(booking, 'unpaid')
    if (status === 'complete_payment' && confirmableUntil(booking) < now())
      cancelAndTell(booking, 'unconfirmed')
    if (status === 'confirmed' && isOver(booking) && !moveOf(booking)) booking.status = 'completed'
  }
})
