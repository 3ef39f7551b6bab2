import type { PaymentDetail } from '../../src/features/booking/records.ts'
import { fewestGuests, moveTermsOf, type Offer, tiersOf } from '../experience/experiences.ts'
import { type Lang, rupiah, say, type Words } from '../format.ts'
import { bestDiscount } from '../promotion/discounts.ts'
import { refuse } from '../refusal.ts'
import { redeem } from './coupons.ts'
import { balanceCode } from './methods.ts'
import type { Party, Price } from './types.ts'

/** A party and the slot that it has chosen. */
type Visit = Party & { slot_id: number }

const feePerGuest = 5000

const groupNames: Record<'group' | 'private_group', Words> = {
  group: ['Group', 'Grup'],
  private_group: ['Private group', 'Grup eksklusif'],
}

function ticketsOf(offer: Offer, { kind, slot_id, adults, children }: Visit, lang: Lang): Price['items'] {
  const guests = adults + children
  const item = (name: Words, amount: number, count: number, guest?: 'adult' | 'child') => {
    const { price = amount, discount } = bestDiscount(offer, amount, { kind, slot_id, guest }) ?? {}
    return { name, amount: price * count, rule_id: discount?.rule_id }
  }
  if (kind === 'individu') {
    const { adult, child } = offer.price
    const least = fewestGuests(offer)
    if (adult === undefined)
      return refuse(say(lang, ['This ticket is not for sale', 'Tiket ini tidak dijual']))
    if (children && child === undefined)
      refuse(say(lang, ['This ticket is for adults only', 'Tiket ini hanya untuk dewasa']))
    if (guests < least)
      refuse(say(lang, [`At least ${least} guests have to come`, `Minimal ${least} tamu harus ikut`]))
    return [
      adults && item([`Adult x ${adults}`, `Dewasa x ${adults}`], adult, adults, 'adult'),
      children && item([`Child x ${children}`, `Anak x ${children}`], child!, children, 'child'),
    ].filter((line) => !!line)
  }
  const tiers = tiersOf(offer, kind === 'group' ? 'group' : 'party')
  const tier = tiers.find(({ from, to }) => guests >= from && guests <= to)
  if (!tier) {
    const [least, most] = [tiers[0]?.from ?? 0, tiers.at(-1)?.to ?? 0]
    return refuse(
      say(lang, [`This ticket is for ${least} to ${most} guests`, `Tiket ini untuk ${least}-${most} tamu`]),
    )
  }
  const [en, id] = groupNames[kind]
  return [item([`${en} x ${guests}`, `${id} x ${guests}`], tier.price, kind === 'group' ? guests : 1)]
}

interface Extras {
  coupon?: string
  /** Some vouchers are only for one payment method. */
  payment_code?: string
  /** When a booking moves: what its old tickets were worth counts towards the new ones. */
  oldTicketValue?: number
  /** What may be taken from the balance. */
  balance?: number
}

export function priceOf(
  offer: Offer,
  party: Visit,
  { coupon = '', payment_code, oldTicketValue, balance = 0 }: Extras,
  lang: Lang,
): Price {
  const items = ticketsOf(offer, party, lang)
  const subtotal = items.reduce((sum, { amount }) => sum + amount, 0)
  const costs = {
    subtotal,
    fee: feePerGuest * (party.adults + party.children),
    moveFee: oldTicketValue === undefined ? 0 : (moveTermsOf(offer)?.fee ?? 0),
  }
  const due = Math.max(0, totalOf(costs) - (oldTicketValue ?? 0))
  const redeemWith = (payment_code?: string) =>
    redeem(coupon, { bussiness_id: offer.bussiness_id, subtotal, payment_code }, lang)
  const { cut, isPaidByMarketplace } = coupon
    ? redeemWith(payment_code)
    : { cut: 0, isPaidByMarketplace: false }
  // A voucher lowers what is still to be paid. More than that would turn it into money.
  const discount = Math.min(cut, due)
  const used = Math.min(balance, due - discount)
  // When the balance pays all that is left, a voucher for a certain bank is refused: that bank gets nothing.
  if (coupon && used && used === due - discount) redeemWith(balanceCode)
  return {
    items,
    ...costs,
    coupon,
    discount,
    paidByMarketplace: isPaidByMarketplace ? discount : 0,
    oldTicketValue: oldTicketValue ?? 0,
    balance: used,
    bill: due - discount - used,
  }
}

type Costs = Pick<Price, 'subtotal' | 'fee' | 'moveFee'>
const totalOf = ({ subtotal, fee, moveFee }: Costs) => subtotal + fee + moveFee

/** What the traveller has paid for the tickets. */
export const ticketValue = ({ subtotal, discount }: Price) => subtotal - discount

/** What the organizer earns with the tickets. */
export const incomeOf = (price: Price) => ticketValue(price) + price.paidByMarketplace

/** What the traveller gets back when a booking moves to cheaper tickets. */
export const surplusOf = (price: Price) => Math.max(0, price.oldTicketValue - totalOf(price))

export const itemsOf = ({ items }: Price, lang: Lang) =>
  items.map(({ name, amount }) => ({ name: say(lang, name), price: rupiah(amount) }))

export function paymentDetail(price: Price, payment_method: string): PaymentDetail {
  const amounts = {
    subtotal: price.subtotal,
    convenience_fee: price.fee,
    reschedule_fee: price.moveFee,
    grand_total: totalOf(price),
    balance_amount: price.balance,
    grand_total_invoice: price.bill,
  }
  const texts = Object.entries(amounts).map(([name, amount]) => [`${name}_format`, rupiah(amount)])
  return {
    ...amounts,
    ...Object.fromEntries(texts),
    reschedule_balance_format: rupiah(price.oldTicketValue),
    coupon_code: price.coupon,
    discount_format: price.discount ? rupiah(price.discount) : '',
    payment_method,
  }
}
