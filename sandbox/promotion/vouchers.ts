import type {
  BookingVouchers,
  CheckedCode,
  Voucher as TravellerVoucher,
  VoucherList,
} from '../../src/features/booking/voucher/records.ts'
import type {
  PromoList,
  PromoVoucher,
  PromoVoucherDetail,
  PromoVoucherForm,
} from '../../src/features/promotion/business/records.ts'
import { type Ask, on } from '../api.ts'
import { findCode, obstacleOf, offeredTo, type Purchase, type Voucher, vouchers } from '../booking/coupons.ts'
import { methodName } from '../booking/methods.ts'
import { findOrganiser, ownBusiness } from '../experience/organisers.ts'
import { dateText, type Lang, pageOf, rupiah, say, type Words } from '../format.ts'
import { refuse, refuseField, textOf } from '../refusal.ts'
import { cutOf, findRule, type ListQuery, newRuleId, pageOfRules } from './rules.ts'

const hasEnd = ({ to_date }: Voucher) => to_date !== 'Not Set'
const day = (date: string, lang: Lang) => dateText(date, lang, 'D MMM YYYY')

/** A voucher as travellers see it. */
function couponOf(voucher: Voucher, lang: Lang, subtotal?: number): TravellerVoucher {
  const { rule_id, coupon_code, name, discount_type, discount_amount, payment_method } = voucher
  // In the list for an order, the amount is what this order saves.
  const saved = subtotal === undefined ? undefined : rupiah(cutOf(voucher, subtotal))
  return {
    coupon_id: rule_id,
    coupon_code,
    name: (lang === 'id' && voucher.indonesian) || name,
    discount_type,
    discount_amount_format:
      saved ?? (discount_type === 'Fixed' ? rupiah(discount_amount) : `${discount_amount}%`),
    maximum_discount_format: saved ?? rupiah(voucher.maximum_discount),
    minimum_purchase: voucher.minimum_purchase,
    minimum_purchase_format: rupiah(voucher.minimum_purchase),
    payment_method: payment_method ? [{ name: methodName(payment_method, lang) }] : [],
    to_date: hasEnd(voucher) ? day(voucher.to_date, lang) : '',
  }
}

on<{ page: number; limit: number }>('GetVoucherList', 'member', ({ data, user, lang }): VoucherList => {
  const { items, paging } = pageOf(offeredTo(user), data)
  return { ...paging, list: items.map((each) => couponOf(each, lang)) }
})

/** Only this text tells travellers that a business's voucher is just for its own tickets. */
function termsOf({ bussiness_id, description }: Voucher): Words | undefined {
  if (!bussiness_id) return description
  const { name } = findOrganiser(bussiness_id)
  return [`For tickets of ${name}.`, `Untuk tiket dari ${name}.`]
}

on<{ coupon_id: number | string }>('GetVoucherDetail', 'member', ({ data, lang }): TravellerVoucher => {
  const voucher =
    vouchers.list.find(({ rule_id }) => rule_id === Number(data.coupon_id)) ??
    refuse(['This voucher does not exist any more', 'Voucher ini sudah tidak ada'])
  const description = termsOf(voucher)
  return { ...couponOf(voucher, lang), description: description && say(lang, description) }
})

on<Purchase>('GetVoucherBookingList', 'member', ({ data, user, lang }): BookingVouchers => {
  const offered = offeredTo(user)
  const fitting = offered.filter((each) => !obstacleOf(each, data, lang))
  return {
    valid_coupon: fitting.map((each) => couponOf(each, lang, Number(data.subtotal))),
    invalid_coupon: offered.filter((each) => !fitting.includes(each)).map((each) => couponOf(each, lang)),
  }
})

on<Purchase & { coupon_code: string }>('VoucherValidate', 'member', ({ data, lang }): CheckedCode => {
  const voucher = findCode(data.coupon_code)
  if (!voucher)
    return {
      is_valid: false,
      coupon_code: data.coupon_code,
      discount_format: '',
      maximum_discount_format: '',
    }
  const obstacle = obstacleOf(voucher, data, lang)
  if (obstacle) refuse(obstacle)
  const { coupon_code, maximum_discount_format } = couponOf(voucher, lang)
  const discount_format = rupiah(cutOf(voucher, data.subtotal))
  return { is_valid: true, coupon_code, discount_format, maximum_discount_format }
})

/** A voucher in the list of its business. */
function itemOf(voucher: Voucher, lang: Lang): PromoVoucher {
  const { rule_id, name, status, coupon_code, discount_type, discount_amount, uses_limit, time_used } =
    voucher
  return {
    ...{ rule_id, name, status, coupon_code, discount_type, discount_amount, uses_limit, time_used },
    maximum_discount_format: rupiah(voucher.maximum_discount),
    from_date: day(voucher.from_date, lang),
    to_date: hasEnd(voucher) ? day(voucher.to_date, lang) : '',
  }
}

on<ListQuery>('GetPromoVoucherList', 'member', ({ data, user, lang }): PromoList<PromoVoucher> => {
  const { items, paging } = pageOfRules(vouchers.list, user, data)
  return { ...paging, list: items.map((each) => itemOf(each, lang)) }
})

on<{ rule_id: number }>('GetPromoVoucherDetail', 'member', ({ data, user, lang }): PromoVoucherDetail => {
  const voucher = findRule(vouchers.list, user, data.rule_id)
  const { from_date, to_date, maximum_discount, minimum_purchase, payment_method: code } = voucher
  return {
    ...itemOf(voucher, lang),
    from_date,
    to_date,
    maximum_discount,
    minimum_purchase,
    payment_method: code ? [{ payment_code: code, name: methodName(code, lang) }] : [],
  }
})

/** Refuses a code that can't be given to a voucher. */
function checkCode(code: string, own?: Voucher) {
  const known = findCode(code)
  if (known && known !== own)
    refuseField('coupon_code', ['This voucher code is already in use', 'Kode voucher ini sudah dipakai'])
}

on<{ coupon_code: string }>('ValidatePromoVoucher', 'member', ({ data }) => checkCode(data.coupon_code))

function save({ data, user, lang }: Ask<PromoVoucherForm>, own?: Voucher) {
  const coupon_code = textOf(data.coupon_code).toUpperCase()
  if (!/^\S{1,15}$/.test(coupon_code))
    refuseField('coupon_code', [
      'A code has 1 to 15 letters and no spaces',
      'Kode berisi 1-15 huruf tanpa spasi',
    ])
  checkCode(coupon_code, own)
  const [from_date, to_date] = [String(data.from_date), String(data.to_date || 'Not Set')]
  const fields = {
    name: textOf(data.name),
    indonesian: textOf(data.name) === own?.name ? own.indonesian : undefined,
    coupon_code,
    uses_limit: Number(data.uses_limit),
    discount_type: data.discount_type,
    discount_amount: Number(data.discount_amount),
    maximum_discount: Number(data.maximum_discount ?? 0),
    minimum_purchase: Number(data.minimum_purchase ?? 0),
    payment_method: data.payment_method,
    from_date,
    to_date,
    status: data.status,
  }
  const { bussiness_id } = ownBusiness(user)
  const voucher = own ?? { ...fields, bussiness_id, rule_id: newRuleId(), time_used: 0 }
  if (own) Object.assign(own, fields)
  else vouchers.list.push(voucher)
  return { rule: itemOf(voucher, lang) }
}

on<PromoVoucherForm>('AddPromoVoucher', 'member', (ask) => save(ask))
on<PromoVoucherForm>('EditPromoVoucher', 'member', (ask) =>
  save(ask, findRule(vouchers.list, ask.user, ask.data.rule_id!)),
)
