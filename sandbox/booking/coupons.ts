import type { Account } from '../accounts.ts'
import { organiserId } from '../experience/organisers.ts'
import { type Lang, rupiah, say, type Words } from '../format.ts'
import { type Cut, cutOf, isRunning, newRuleId, type Rule, rulesOf } from '../promotion/rules.ts'
import { refuse } from '../refusal.ts'
import { now } from '../world.ts'
import { methodName } from './methods.ts'

export interface Voucher extends Rule, Cut {
  coupon_code: string
  uses_limit: number
  /** 0 for none. */
  minimum_purchase: number
  /** The only payment method that the voucher is for. */
  payment_method?: string
  description?: Words
  /** The name in Indonesian. Vouchers of businesses have only one name. */
  indonesian?: string
  /** The only account that finds this voucher in its list. */
  user_id?: number
}

const inDays = (days: number) => new Date(now() + days * 24 * 60 * 60_000).toISOString()

const terms: Words = [
  'For tickets of any experience. Once for each order, and not to be exchanged for money.',
  'Untuk tiket experience apa pun. Sekali untuk setiap pesanan, dan tidak bisa ditukar dengan uang.',
]

type Seed = Pick<Voucher, 'coupon_code' | 'name' | 'discount_amount'> & Partial<Voucher>

const seed = (): Seed[] => [
  {
    coupon_code: 'TEMAN50',
    name: 'Invited by a friend',
    indonesian: 'Undangan teman',
    discount_amount: 50_000,
    minimum_purchase: 500_000,
  },
  {
    coupon_code: 'LIBURAN10',
    name: 'LIBURAN',
    discount_type: 'Percent',
    discount_amount: 10,
    maximum_discount: 75_000,
    minimum_purchase: 200_000,
    to_date: inDays(3),
  },
  {
    coupon_code: 'HALO25',
    name: 'A first hello from Kelvaro',
    indonesian: 'Salam kenal dari Kelvaro',
    discount_amount: 25_000,
    minimum_purchase: 100_000,
  },
  {
    coupon_code: 'BCAHEMAT',
    name: 'Save with BCA',
    indonesian: 'Hemat dengan BCA',
    discount_amount: 20_000,
    payment_method: 'bca_va',
    to_date: inDays(40),
  },
  {
    coupon_code: 'NGOPI15',
    name: 'Coffee season on the farm, for everybody who gets up early',
    indonesian: 'Musim kopi di kebun, buat semua yang bangun pagi',
    bussiness_id: organiserId('kopi-lereng'),
    discount_type: 'Percent',
    discount_amount: 15,
    maximum_discount: 40_000,
    uses_limit: 50,
    time_used: 12,
    to_date: inDays(60),
  },
  {
    coupon_code: 'RAMADAN',
    name: 'Ramadan',
    bussiness_id: organiserId('kopi-lereng'),
    discount_amount: 30_000,
    status: 'Inactive',
    uses_limit: 20,
    time_used: 20,
  },
]

/** The default values are those of a voucher from the marketplace, which has no business. */
const newVoucher = (rule_id: number, voucher: Seed): Voucher => ({
  rule_id,
  bussiness_id: 0,
  status: 'Active',
  from_date: inDays(-10),
  to_date: 'Not Set',
  time_used: 0,
  uses_limit: 1000,
  discount_type: 'Fixed',
  maximum_discount: 0,
  minimum_purchase: 0,
  description: voucher.bussiness_id ? undefined : terms,
  ...voucher,
})

export const vouchers = rulesOf(() =>
  // Businesses find discounts and vouchers by id, so their vouchers count from 900, above all discounts.
  seed().map((voucher, i) => newVoucher((voucher.bussiness_id ? 900 : 1) + i, voucher)),
)

export function grant(voucher: Seed) {
  const granted = newVoucher(newRuleId(), voucher)
  vouchers.list.push(granted)
  return granted
}

export const findCode = (code: unknown) =>
  vouchers.list.find((each) => each.coupon_code.toUpperCase() === String(code).trim().toUpperCase())

/** What decides whether an order can use a voucher. */
export interface Purchase {
  bussiness_id: number | string
  subtotal: number
  /** Missing until the traveller has chosen a payment method. */
  payment_code?: string
}

export const isOffered = (voucher: Voucher) => isRunning(voucher) && voucher.time_used < voucher.uses_limit

export const offeredTo = (user: Account) =>
  vouchers.list.filter((each) => isOffered(each) && [undefined, user.user_id].includes(each.user_id))

/** Why an order can't use a voucher; nothing when it can. */
export function obstacleOf(voucher: Voucher, order: Purchase, lang: Lang): Words | undefined {
  const { bussiness_id, minimum_purchase, payment_method } = voucher
  if (!isRunning(voucher)) return ['This voucher is not valid today', 'Voucher ini tidak berlaku hari ini']
  if (!isOffered(voucher)) return ['This voucher is used up', 'Kuota voucher ini sudah habis']
  if (bussiness_id && bussiness_id !== Number(order.bussiness_id))
    return ['This voucher is for another organizer', 'Voucher ini untuk penyelenggara lain']
  if (order.subtotal < minimum_purchase) {
    const least = rupiah(minimum_purchase)
    return [`This voucher is for tickets from ${least}`, `Voucher ini untuk tiket mulai ${least}`]
  }
  if (payment_method && order.payment_code && order.payment_code !== payment_method) {
    const method = methodName(payment_method, lang)
    return [`This voucher is only for ${method}`, `Voucher ini hanya untuk ${method}`]
  }
}

/** What a voucher takes off an order. The business pays for vouchers of its own. */
export function redeem(code: string, order: Purchase, lang: Lang) {
  const voucher =
    findCode(code) ?? refuse(say(lang, ['This voucher does not exist', 'Voucher ini tidak ada']))
  const obstacle = obstacleOf(voucher, order, lang)
  if (obstacle) refuse(say(lang, obstacle))
  return { cut: cutOf(voucher, order.subtotal), isPaidByMarketplace: !voucher.bussiness_id }
}

/** Counts one use of a voucher when an order is placed, or gives it back. */
export function holdUse(code: string, sign: 1 | -1) {
  const voucher = code && findCode(code)
  if (voucher) voucher.time_used += sign
}
