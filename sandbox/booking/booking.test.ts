import type {
  BookingRecord,
  MerchantOrderList,
  PreviewRequest,
  TicketList,
} from '../../src/features/booking/records'
import type { VoucherList } from '../../src/features/booking/voucher/records'
import type { MeetingPlaces } from '../../src/features/business/dashboard/records'
import type { BookingSlots, TicketType } from '../../src/features/experience/records'
import { chosenTicket } from '../../src/features/experience/tickets/order'
import { allTickets, pricesOf, type Ticket } from '../../src/features/experience/tickets/tickets'
import type { NotificationList, ReferralList } from '../../src/features/profile/records'
import { accounts } from '../accounts'
import { type Caller, caller } from '../caller'
import { findExperience } from '../experience/experiences'
import { timeOf } from '../experience/slots'
import { discounts } from '../promotion/discounts'
import { server } from '../server'
import { passTime, resetWorld } from '../world'
import { bookings, confirm } from './bookings'
import { ayuPhone, confirmByCode, order, press, preview, result, ticket } from './ordering'

beforeEach(resetWorld)

/** What Ayu has on her balance. */
const saved = 400_000
const balanceOf = (name: string) => accounts.list.find((each) => each.username === name)!.total_balance

const list = async (ask: Caller, status: string, page = 1) => {
  const { bookings } = await ask<TicketList>('GetMyTicketList', { status, page, limit: 20 })
  return bookings.flatMap(({ data }) => data)
}

test.each<[string, id: number, TicketType, Partial<PreviewRequest>, sums: number[]]>([
  // The sums are: tickets, fee, total, paid by the balance, still to pay.
  [
    'by head, less 20 percent',
    101,
    'individu',
    { child_participant: 1 },
    [780_000, 15_000, 795_000, 0, 795_000],
  ],
  [
    'a group by its size',
    102,
    'group',
    { adult_participant: 9 },
    [3_060_000, 45_000, 3_105_000, 0, 3_105_000],
  ],
  ['a party as a whole', 503, 'private_group', {}, [1_665_000, 10_000, 1_675_000, 0, 1_675_000]],
  [
    'with the balance',
    101,
    'individu',
    { use_balance_amount: true },
    [560_000, 10_000, 570_000, saved, 170_000],
  ],
  ['with a voucher', 101, 'individu', { coupon_code: 'LIBURAN10' }, [560_000, 10_000, 570_000, 0, 514_000]],
])('%s', async (_, experience_id, kind, change, sums) => {
  const ask = await caller('ayu')
  const { payment_detail } = await preview(ask, { ...(await ticket(ask, experience_id, kind)), ...change })
  const { subtotal, convenience_fee, grand_total, balance_amount, grand_total_invoice } = payment_detail
  expect([subtotal, convenience_fee, grand_total, balance_amount, grand_total_invoice]).toEqual(sums)
})

test('each ticket is billed at the price of its card, when some kinds and guests have a discount', async () => {
  const ask = await caller('ayu')
  const slot_ids = findExperience(401).slots.map(({ slot_id }) => slot_id)
  discounts.list.find((each) => each.experience_id === 401)!.slots = {
    slot_individu: slot_ids.map((slot_id) => ({ slot_id, adult: 0, child: 1 })),
    slot_group: slot_ids,
    slot_private_group: [],
  }
  const { book_date } = await ticket(ask, 401, 'private_group')
  const party = { adult_participant: 1, child_participant: 1 }
  const day = { experience_id: 401, book_date, is_private_group: 1 }
  const slots = await ask<BookingSlots>('BookingSlotExperience', { ...day, ...party })
  const amount = (text?: string | number) => Number(String(text).replace(/\D/g, ''))
  const hasRoom = ({ slot }: Ticket) => !slot.is_sold_out && slot.quota - slot.total_booked > slot.min_guest
  for (const each of allTickets(slots, true).filter(hasRoom)) {
    const { data } = chosenTicket(each.slot, { ...day, date: book_date, adult: 1, child: 1 })
    const { payment_detail } = await preview(ask, data)
    const card = pricesOf(each)
    const main = amount(card.strikePrice ? card.strikePriceFormat : card.price)
    const child = amount(card.childStrikePrice ? card.childStrikePriceFormat : card.childPrice)
    const heads = Number(data.adult_participant) + Number(data.child_participant)
    const shown = { individu: main + child, group: main * heads, private_group: main }
    expect([each.key, payment_detail.subtotal]).toEqual([each.key, shown[each.type]])
  }
  expect(pricesOf(allTickets(slots, true)[0]!)).toMatchObject({ strikePrice: 0, childStrikePrice: 76_500 })
})

test('a group is ordered at one of its prices, and for a party of that size', async () => {
  const ask = await caller('ayu')
  const group = await ticket(ask, 102, 'group', 5)
  await expect(preview(ask, { ...group, tier_price_id: 0 })).rejects.toThrow('Which ticket')
  await expect(preview(ask, { ...group, adult_participant: 4 })).rejects.toThrow('for 5 to 12 guests')
})

test('a bill names every guest, also one who comes for free', async () => {
  const ask = await caller('ayu')
  findExperience(104).price = { adult: 150_000, child: 0 }
  const { booking_items } = await preview(ask, { ...(await ticket(ask, 104)), child_participant: 1 })
  expect(booking_items.map(({ name }) => name)).toEqual(['Adult x 2', 'Child x 1'])
})

test('places are taken by an order and come back when nobody pays in time', async () => {
  const ask = await caller('ayu')
  const wanted = await ticket(ask, 105)
  const left = async () => (await preview(ask, { ...wanted, adult_participant: 1 })).remaining_quota
  const before = await left()
  const { booking_id } = await order(ask, wanted, 'gopay')
  expect(await left()).toBe(before - 2)
  await expect(order(ask, { ...wanted, adult_participant: before })).rejects.toThrow('places are left')
  passTime(16)
  expect(await result(ask, booking_id)).toMatchObject({ booking_status: 'cancel' })
  expect(await left()).toBe(before)
})

test('until it begins, a ticket is sold and can be paid for, also where clocks show another time', async () => {
  const ask = await caller('ayu')
  const wanted = await ticket(ask, 402)
  const { open_time } = timeOf(findExperience(402), wanted.slot_id)
  passTime((Date.parse(`${wanted.book_date}T${open_time}+07:00`) - Date.now()) / 60_000 - 30)
  const { booking_id } = await order(ask, wanted)
  expect(await result(ask, booking_id)).toMatchObject({ booking_status: 'pending_payment' })
  passTime(31)
  expect(await result(ask, booking_id)).toMatchObject({ booking_status: 'cancel' })
  await expect(order(ask, wanted)).rejects.toThrow()
})

test.each([
  ['pay', 'settlement', 'complete_payment'],
  ['later', 'pending', 'pending_payment'],
  ['refuse', 'failed', 'cancel'],
])('the payment page: %s', async (outcome, transaction_status, booking_status) => {
  const ask = await caller('ayu')
  const created = await order(ask, await ticket(ask, 101))
  expect(await press(created, outcome)).toMatch(new RegExp(`transaction_status=${transaction_status}$`))
  expect(await result(ask, created.booking_id)).toMatchObject({ booking_status })
  // A payment that has succeeded or failed can't be changed by the page any more.
  if (outcome !== 'later') expect(await press(created, 'refuse')).toMatch(/done$/)
  expect(await result(ask, created.booking_id)).toMatchObject({ booking_status })
})

test('the first order of an invited friend earns one voucher, for nobody else', async () => {
  const [ask, friend] = [await caller('ayu'), await caller('citra')]
  accounts.list.find(({ username }) => username === 'citra')!.invited_by = 'ayu1'
  for (const id of [101, 104]) await press(await order(friend, await ticket(friend, id)), 'pay')
  const earned = async (who: Caller) =>
    (await who<VoucherList>('GetVoucherList', { page: 1, limit: 20 })).list
      .map(({ coupon_code }) => coupon_code)
      .filter((code) => code.startsWith('MAKASIH'))
  expect([await earned(ask), await earned(friend)]).toEqual([['MAKASIH3'], []])
  const { list: friends } = await ask<ReferralList>('GetReferralList')
  expect(friends[0]).toMatchObject({ use_voucher_status: 'received' })
})

test('the balance pays only after a code', async () => {
  const ask = await caller('ayu')
  const cheap = { ...(await ticket(ask, 104, 'individu', 1)), use_balance_amount: 1 }
  await expect(order(ask, cheap, 'kelvaro_balance')).rejects.toThrow('Confirm with a code')
  const dear = { ...(await ticket(ask, 101)), use_balance_amount: 1 }
  await expect(order(ask, dear, 'kelvaro_balance')).rejects.toThrow('not enough')
  await confirmByCode(ask, ayuPhone)
  const created = await order(ask, cheap, 'kelvaro_balance')
  expect(created.message).toBe('No Payment Needed')
  expect(balanceOf('ayu')).toBe(saved - 155_000)
})

test('both sides are told: of an order that is paid, and of what the organizer decides', async () => {
  const [ask, business] = [await caller('ayu'), await caller('bima')]
  const news = async (of: Caller) => (await of<NotificationList>('NotificationList', {})).notifications[0]
  for (const [status, entity] of [
    ['confirmed', 'booking_confirmed'],
    ['rejected', 'booking_rejected'],
  ]) {
    const created = await order(ask, await ticket(ask, 403, 'individu', 1))
    await press(created, 'pay')
    const { booking_id } = created
    expect(await news(business)).toMatchObject({ entity: 'need_confirmation', entity_id: booking_id })
    await business('ActionBooking', { booking_id, status })
    expect(await news(ask)).toMatchObject({ entity, entity_id: booking_id, is_read: 0 })
  }
})

test('a link that was changed for an online meeting is the one that later guests get', async () => {
  const [ask, business] = [await caller('ayu'), await caller('bima')]
  const confirmed = async (location?: string) => {
    const wanted = await ticket(ask, 406, 'individu', 1)
    const created = await order(ask, wanted)
    await press(created, 'pay')
    const { booking_id } = created
    await business('ActionBooking', { booking_id, status: 'confirmed', location })
    const [{ location: shown }] = await ask('GetMyTicketDetail', { booking_id })
    return { ...wanted, shown }
  }
  const first = await confirmed('https://meet.example/old')
  const { slots } = await business<MeetingPlaces>('ListLinkUrl', first)
  const location = 'https://meet.example/new'
  await business('EditLinkUrl', { agenda_id: slots[0]!.agenda_id, location })
  expect(await confirmed()).toMatchObject({ shown: location })
})

test('money comes back: all of it before the organizer confirms, by the terms afterwards', async () => {
  const [ask, business] = [await caller('ayu'), await caller('bima')]
  const paid = async () => {
    const created = await order(ask, await ticket(ask, 403, 'individu', 1))
    await press(created, 'pay')
    return created.booking_id
  }
  const cancel = (booking_id: number) =>
    ask('ActionBooking', { booking_id, status: 'cancel', cancel_reason: 'I am ill' })
  const first = await paid()
  await cancel(first)
  expect(await business('GetBookingDetail', { booking_id: first })).toMatchObject({
    reject_reason: 'I am ill',
  })
  expect(balanceOf('ayu')).toBe(saved + 130_000)
  await expect(cancel(first)).rejects.toThrow('no longer')

  const second = await paid()
  await business('ActionBooking', { booking_id: second, status: 'rejected', reject_reason: 'Rain' })
  expect(balanceOf('ayu')).toBe(saved + 2 * 130_000)
  expect(await ask('GetMyTicketDetail', { booking_id: second })).toMatchObject([{ reject_reason: 'Rain' }])

  const third = await paid()
  await business('ActionBooking', { booking_id: third, status: 'confirmed', experience_id: 403 })
  const earned = balanceOf('bima')
  await cancel(third)
  const refund = balanceOf('ayu') - saved - 2 * 130_000
  expect(refund).toBe(125_000)
  expect(balanceOf('bima')).toBe(earned)
  expect(await business('GetBookingDetail', { booking_id: third })).toMatchObject({ total_income_format: '' })

  // The business never hears of what was not paid.
  const { booking_id } = await order(ask, await ticket(ask, 403, 'individu', 1))
  await cancel(booking_id)
  await expect(business('GetBookingDetail', { booking_id })).rejects.toThrow('not known')
})

test('a booking moves once its new day is paid and confirmed; until then the old one stays', async () => {
  const ask = await caller('ayu')
  const old = (await list(ask, 'confirmed')).find((each) => each.total_participant === 3)
  const wanted = {
    ...(await ticket(ask, 101, 'individu', 3)),
    reschedule: '1',
    old_booking_id: old!.booking_id,
  }
  const { payment_detail } = await preview(ask, wanted)
  expect(payment_detail).toMatchObject({ reschedule_fee: 15_000, reschedule_balance_format: 'Rp 780.000' })
  const created = await order(ask, wanted)
  await expect(order(ask, wanted)).rejects.toThrow('no longer be moved')
  await press(created, 'pay')
  const isTicket = async () =>
    (await list(ask, 'confirmed')).some((each) => each.booking_id === old!.booking_id)
  expect(await isTicket()).toBe(true)
  await ask('ActionBooking', { booking_id: created.booking_id, status: 'cancel' })
  expect(await isTicket()).toBe(true)
  const again = await order(ask, wanted)
  await press(again, 'pay')
  confirm(bookings().find(({ booking_id }) => booking_id === again.booking_id)!)
  expect(await isTicket()).toBe(false)
})

test('nobody gets the booking of somebody else', async () => {
  const [ayu, citra, guest] = [await caller('ayu'), await caller('citra'), await caller()]
  const { booking_id } = (await list(ayu, 'confirmed'))[0]!
  for (const name of ['GetBookingResult', 'GetMyTicketDetail', 'GetBookingDetail'] as const) {
    await expect(citra(name, { booking_id })).rejects.toThrow(/not known|no business/)
    await expect(guest(name, { booking_id })).rejects.toThrow('log in')
  }
  await expect(citra('ActionBooking', { booking_id, status: 'cancel' })).rejects.toThrow('no longer')
  expect(await ayu<BookingRecord[]>('GetMyTicketDetail', { booking_id })).toMatchObject([{ booking_id }])
})

test('what is confirmed by the business is a ticket, and a review of it stands at the experience', async () => {
  const [ayu, business] = [await caller('ayu'), await caller('bima')]
  const { bookings } = await business<MerchantOrderList>('GetBookingList', { status: 'complete_payment' })
  const { booking_id, experience } = bookings.find(({ customer }) => customer.name === 'Ayu Lestari')!
  await business('ActionBooking', { booking_id, status: 'confirmed', ...experience })
  const tickets = await ayu<BookingRecord[]>('GetMyTicketDetail', { booking_id })
  expect(tickets.map(({ status }) => status)).toEqual(['confirmed', 'confirmed'])

  const earned = balanceOf('bima')
  passTime(20 * 24 * 60)
  expect(await list(ayu, 'completed')).toContainEqual(
    expect.objectContaining({ booking_id, can_review: true }),
  )
  expect(balanceOf('bima')).toBeGreaterThanOrEqual(earned + 2 * 157_000)

  const form = new FormData()
  const fields = { booking_id: String(booking_id), review: 'Best cup ever', point_id: '1,3', rating: '4' }
  for (const [name, value] of Object.entries(fields)) form.append(name, value)
  form.append('media', new File(['picture'], 'cup.jpg', { type: 'image/jpeg' }))
  await ayu('CreateReviewBooking', form)
  await expect(ayu('CreateReviewBooking', form)).rejects.toThrow('cannot be reviewed')
  const { reviews } = await ayu('ReviewExperience', { experience_id: experience.experience_id })
  expect(reviews[0]).toMatchObject({ review: 'Best cup ever', rating: 4, user_name: 'Ayu Lestari' })
  const file = await server.request(`/api/s3/get_file?file_key=${reviews[0].files[0].file}`)
  expect(await file.text()).toBe('picture')
})

test('months go on over pages, and every booking is listed once', async () => {
  const ask = await caller('citra')
  const all = [...(await list(ask, 'all')), ...(await list(ask, 'all', 2))].map((each) => each.booking_id)
  expect(new Set(all).size).toBe(27)
})
