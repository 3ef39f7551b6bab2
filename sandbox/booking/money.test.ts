import type { WithdrawPayload } from '../../src/features/balance/records'
import type { MerchantOrderDetail } from '../../src/features/booking/records'
import type { ExperienceDetail } from '../../src/features/experience/records'
import type { NotificationList } from '../../src/features/profile/records'
import { accounts, seedPassword } from '../accounts'
import { codeFor } from '../authentication'
import { type Caller, caller } from '../caller'
import { findExperience } from '../experience/experiences'
import { rupiah } from '../format'
import { entriesOf } from '../ledger'
import { discounted } from '../promotion/discounts'
import { now, passTime, resetWorld } from '../world'
import { bookings, startOf } from './bookings'
import { findCode } from './coupons'
import { confirmByCode, order, press, preview, result, ticket } from './ordering'

beforeEach(resetWorld)

/** Moves the clock to so many hours after the start of a booking. */
function waitFor(booking_id: number, hours: number) {
  const booking = bookings().find((each) => each.booking_id === booking_id)!
  passTime(startOf(booking).add(hours, 'hour').diff(now(), 'minute', true))
}
/** By how much a booking has changed somebody's balance. */
const moved = (username: string, booking_id: number) =>
  entriesOf(accounts.list.find((each) => each.username === username)!.user_id)
    .filter((entry) => entry.booking_id === booking_id)
    .reduce((sum, { amount }) => sum + amount, 0)
const balanceOf = (name: string) => accounts.list.find((each) => each.username === name)!.total_balance
const news = async (of: Caller) => (await of<NotificationList>('NotificationList', {})).notifications[0]
const uses = (code: string) => findCode(code)!.time_used

/** Orders and pays a morning on Bima's coffee farm, for 125.000 and a fee of 5.000. */
async function paid(ask: Caller, coupon_code = '', change: object = {}) {
  const created = await order(ask, { ...(await ticket(ask, 403, 'individu', 1)), coupon_code, ...change })
  await press(created, 'pay')
  return created.booking_id
}
const decide = (business: Caller, booking_id: number, status = 'confirmed') =>
  business('ActionBooking', { booking_id, status, experience_id: 403 })

type Course = (booking_id: number, people: { ayu: Caller; bima: Caller }) => unknown
const takesPlace =
  (hours: number): Course =>
  async (id, { bima }) => {
    await decide(bima, id)
    waitFor(id, hours)
  }
/** The guest complains an hour after the start. */
const complain: Course = async (id, people) => {
  await takesPlace(1)(id, people)
  await people.ayu('CreateComplaint', { booking_id: id, description: 'It rained' })
}
const judge =
  (status: 'approve' | 'reject', hours = 0): Course =>
  async (id, people) => {
    await complain(id, people)
    const { complain_id } = await people.bima<MerchantOrderDetail>('GetBookingDetail', { booking_id: id })
    await people.bima('ActionComplaint', { complain_id, status, reject_reason: 'It did not' })
    passTime(hours * 60)
  }
const cancel: Course = (booking_id, { ayu }) => ayu('ActionBooking', { booking_id, status: 'cancel' })

// HALO25 is the marketplace's and takes 25.000 off, NGOPI15 the farm's and takes 18.750.
test.each<[string, code: string, Course, guest: number, business: number, isUsed: boolean]>([
  ['of the marketplace costs the business nothing', 'HALO25', takesPlace(96), 0, 125_000, true],
  ['of the business is its own to pay', 'NGOPI15', takesPlace(96), 0, 106_250, true],
  ['goes back with an order that nobody has confirmed', 'HALO25', cancel, 105_000, 0, false],
  [
    'is no money when a confirmed booking is cancelled',
    'HALO25',
    async (id, people) => {
      await decide(people.bima, id)
      await cancel(id, people)
    },
    100_000,
    0,
    true,
  ],
  ['waits with the money for a complaint', 'HALO25', complain, 0, 0, true],
  ['is no money after a complaint', 'HALO25', judge('approve', 96), 100_000, 0, true],
  ['waits while a guest may still object', 'HALO25', judge('reject', 71), 0, 0, true],
  ['counts in full once the rejection stands', 'HALO25', judge('reject', 73), 0, 125_000, true],
])('a voucher %s', async (_, code, course, guest, business, isUsed) => {
  const people = { ayu: await caller('ayu'), bima: await caller('bima') }
  const before = uses(code)
  const booking_id = await paid(people.ayu, code)
  await course(booking_id, people)
  const { total_income_format } = await people.bima<MerchantOrderDetail>('GetBookingDetail', { booking_id })
  expect([moved('ayu', booking_id), moved('bima', booking_id)]).toEqual([guest, business])
  if (business) expect(total_income_format).toBe(rupiah(business))
  expect(uses(code) - before).toBe(isUsed ? 1 : 0)
})

test('what nobody has confirmed is paid back when it would begin', async () => {
  const ask = await caller('ayu')
  const booking_id = await paid(ask)
  waitFor(booking_id, -0.1)
  expect(await result(ask, booking_id)).toMatchObject({ booking_status: 'complete_payment' })
  waitFor(booking_id, 0.1)
  expect(await result(ask, booking_id)).toMatchObject({ booking_status: 'cancel' })
  expect(moved('ayu', booking_id)).toBe(130_000)
})

test('money that has moved keeps its time', async () => {
  const ayu = await caller('ayu')
  const booking_id = await paid(ayu)
  await ayu('ActionBooking', { booking_id, status: 'cancel' })
  passTime(60)
  const [latest] = entriesOf(1)
  expect(latest).toMatchObject({ booking_id, balance_type: 'refund' })
  expect(latest!.created).toBeLessThan(now())
})

test('the last use of a voucher belongs to the first order, until that is given up', async () => {
  const ask = await caller('ayu')
  const voucher = findCode('NGOPI15')!
  voucher.uses_limit = voucher.time_used + 1
  const wanted = { ...(await ticket(ask, 403, 'individu', 1)), coupon_code: 'NGOPI15' }
  const { booking_id } = await order(ask, wanted)
  await expect(order(ask, wanted)).rejects.toThrow('used up')
  await ask('ActionBooking', { booking_id, status: 'cancel' })
  await order(ask, wanted)
})

test('a voucher for one bank counts only where that bank is paid', async () => {
  const ask = await caller('ayu')
  const wanted = {
    ...(await ticket(ask, 403, 'individu', 1)),
    coupon_code: 'BCAHEMAT',
    payment_code: 'bca_va',
  }
  expect((await preview(ask, wanted)).payment_detail.discount_format).toBe('Rp 20.000')
  await expect(preview(ask, { ...wanted, use_balance_amount: 1 })).rejects.toThrow('only for BCA')
})

test('a voucher pays what moving a ticket costs, and turns none of it into money', async () => {
  const [ask, business] = [await caller('ayu'), await caller('bima')]
  const old_booking_id = await paid(ask)
  await decide(business, old_booking_id)
  const saved = balanceOf('ayu')
  const move = { coupon_code: 'HALO25', reschedule: '1', old_booking_id }
  const wanted = { ...(await ticket(ask, 403, 'individu', 1)), ...move }
  const { payment_detail } = await preview(ask, wanted)
  expect(payment_detail).toMatchObject({
    grand_total_format: 'Rp 145.000',
    reschedule_balance_format: 'Rp 125.000',
    discount_format: 'Rp 20.000',
    grand_total_invoice: 0,
  })
  const { booking_id } = await order(ask, wanted)
  await decide(business, booking_id)
  expect(balanceOf('ayu')).toBe(saved)
})

test('what somebody has confirmed by a code pays nothing for the next user of the phone', async () => {
  const ask = await caller('bima')
  await confirmByCode(ask, '6281234567802')
  await ask('Login', { username: 'ayu', password: seedPassword })
  const wanted = { ...(await ticket(ask, 104, 'individu', 1)), use_balance_amount: 1 }
  await expect(order(ask, wanted)).rejects.toThrow('Confirm with a code')
})

test('a withdrawal leaves with its fee, and with a code that serves only once', async () => {
  const ask = await caller('bima')
  const phone_number = '6281234567802'
  const [{ account_id }] = await ask('GetMerchantBankAccountList')
  const sent: WithdrawPayload = { account_id, amount: '100000', withdrawal_fee: '5000' }
  const saved = balanceOf('bima')
  await ask('GenerateOTP', { phone_number, action: 'withdraw', is_live: '1' })
  const check = { phone_number, action: 'withdraw', otp_code: codeFor(phone_number) }
  await ask('VerifyOTP', check)
  const all = { ...sent, amount: String(saved) }
  await expect(ask('WithdrawAccountBalance', all)).rejects.toThrow('does not cover')
  await ask('WithdrawAccountBalance', sent)
  expect(balanceOf('bima')).toBe(saved - 105_000)
  await expect(ask('VerifyOTP', check)).rejects.toThrow('not correct')
  await expect(ask('WithdrawAccountBalance', sent)).rejects.toThrow('Confirm with a code')
})

test('a traveller hears how an order has ended', async () => {
  const [ask, business] = [await caller('ayu'), await caller('bima')]
  const told = async () => {
    const { entity, entity_id } = (await news(ask))!
    return [entity, entity_id]
  }
  const unpaid = await order(ask, await ticket(ask, 403, 'individu', 1), 'gopay')
  passTime(16)
  expect(await told()).toEqual(['cancel_booking', unpaid.booking_id])

  const old = await paid(ask)
  await decide(business, old)
  const move = await paid(ask, '', { reschedule: '1', old_booking_id: old })
  await decide(business, move, 'rejected')
  expect(await told()).toEqual(['reschedule_booking_rejected', old])
  await decide(business, await paid(ask, '', { reschedule: '1', old_booking_id: old }))
  expect(await ask('GetMyTicketDetail', { booking_id: old })).toMatchObject([{ status: 'cancel' }])

  // The farm has to confirm two days before the start; after that the guest gets the money back.
  findExperience(403).confirmation = 48
  const late = await paid(ask)
  waitFor(late, -49)
  expect(await result(ask, late)).toMatchObject({ booking_status: 'complete_payment' })
  waitFor(late, -47)
  expect(await result(ask, late)).toMatchObject({ booking_status: 'cancel' })
  expect(moved('ayu', late)).toBe(130_000)
  expect(await told()).toEqual(['cancel_booking', late])
})

const doubleJson = (value: unknown) => JSON.stringify(JSON.stringify(value))

test('guests move at the fee and until the hour that the business has set', async () => {
  const [ask, business] = [await caller('ayu'), await caller('bima')]
  const offer = findExperience(403)
  const policy = async () =>
    (await ask<ExperienceDetail>('DetailExperience', { experience_id: 403, is_booking: 1 })).experience
      .reschedule_policy
  expect(await policy()).toBe('Choose another day for Rp 15.000, up to 2 days before the start')
  offer.moves = { fee: 10_000, hours: 12 }
  expect(await policy()).toBe('Choose another day for Rp 10.000, up to 12 hours before the start')
  const old_booking_id = await paid(ask)
  await decide(business, old_booking_id)
  const wanted = { ...(await ticket(ask, 403, 'individu', 1)), reschedule: '1', old_booking_id }
  waitFor(old_booking_id, -13)
  expect((await preview(ask, wanted)).payment_detail.reschedule_fee).toBe(10_000)
  waitFor(old_booking_id, -11)
  await expect(preview(ask, wanted)).rejects.toThrow('no longer be moved')
})

test('a slot at another hour keeps its price and its discount', async () => {
  const business = await caller('bima')
  const offer = findExperience(403)
  const [first, ...others] = offer.slots
  offer.perSlot = { individu: true }
  for (const slot of offer.slots) Object.assign(slot, { adult: 100_000, child: 100_000 })
  first!.adult = 999_000
  const form = (fields: object) => {
    const body = new FormData()
    for (const [name, value] of Object.entries(fields)) body.append(name, String(value))
    return body
  }
  const discount = {
    ...{ name: 'Pagi', experience_id: 403, status: 'Active', discount_type: 'Fixed', maximum_discount: 0 },
    ...{ from_date: '2020-01-01', to_date: '2099-01-01', slot_group: '', slot_private_group: '' },
    ...{ for_all_day_ticket_slot: 0, for_all_tickets: 0, for_all_day_slot: 0, ticket_name: 'individu' },
  }
  const adult = doubleJson({ slot_id: first!.slot_id, adult: 1, child: 0 })
  await business('AddDirectDiscount', form({ ...discount, discount_amount: 100_000, slot_individu: adult }))

  const sent = [{ ...first!, open_time: '10:00', close_time: '12:00' }, ...others].map((slot) =>
    doubleJson({
      day: slot.day,
      slot: slot.slot,
      open_time: slot.open_time,
      close_time: slot.close_time,
      quota: '8',
    }),
  )
  const limits = { max_booking_time: '', max_confirm_time: '' }
  await business('EditSlotExperience', { experience_id: 403, ...limits, slot_time: sent })
  const moved = findExperience(403).slots[0]!
  expect(moved).toMatchObject({ open_time: '10:00', adult: 999_000 })
  expect(moved.slot_id).not.toBe(first!.slot_id)
  const ticketOf = { kind: 'individu', slot_id: moved.slot_id } as const
  expect(discounted(offer, 999_000, ticketOf)).toBe(899_000)
})
