import dayjs from 'dayjs'
import { type DiscountType, notSet, type PromoStatus } from '../../src/features/promotion/business/records.ts'
import type { Account } from '../accounts.ts'
import { on } from '../api.ts'
import { ownBusiness } from '../experience/organisers.ts'
import { pageOf } from '../format.ts'
import { refuse } from '../refusal.ts'
import { now, seeded } from '../world.ts'

/** What discounts and vouchers have in common. */
export interface Rule {
  rule_id: number
  bussiness_id: number
  name: string
  status: PromoStatus
  from_date: string
  /** "Not Set" for no end. */
  to_date: string
  time_used: number
}

export interface Cut {
  discount_type: DiscountType
  discount_amount: number
  /** The most that a percentage takes off; 0 for no limit. */
  maximum_discount: number
}

/** What a discount or voucher takes off an amount, in whole rupiah. */
export function cutOf({ discount_type, discount_amount, maximum_discount }: Cut, amount: number) {
  if (discount_type === 'Fixed') return Math.min(discount_amount, amount)
  const cut = Math.min(Math.round((amount * discount_amount) / 100), amount)
  return maximum_discount ? Math.min(maximum_discount, cut) : cut
}

const kinds: { list: Rule[] }[] = []

/** Keeps all discounts or all vouchers. A business's promotions have unique ids across both. */
export function rulesOf<R extends Rule>(seed: () => R[]) {
  const state = seeded(() => ({ list: seed() }))
  kinds.push(state)
  return state
}

export const newRuleId = () =>
  Math.max(0, ...kinds.flatMap(({ list }) => list.map(({ rule_id }) => rule_id))) + 1

export const isRunning = ({ status, from_date, to_date }: Rule) =>
  status === 'Active' &&
  dayjs(from_date).valueOf() <= now() &&
  (to_date === notSet || dayjs(to_date).valueOf() >= now())

/** A discount or voucher of the user's business. */
export function findRule<R extends Rule>(list: R[], user: Account, id: number | string) {
  const { bussiness_id } = ownBusiness(user)
  return (
    list.find((rule) => rule.rule_id === Number(id) && rule.bussiness_id === bussiness_id) ??
    refuse(['This promo does not exist any more', 'Promo ini sudah tidak ada'])
  )
}

export interface ListQuery {
  page: number
  limit: number
  status: PromoStatus
}

/** A page of the business's own discounts or vouchers, the newest first. */
export function pageOfRules<R extends Rule>(list: R[], user: Account, { status, ...query }: ListQuery) {
  const { bussiness_id } = ownBusiness(user)
  const own = list.filter((rule) => rule.bussiness_id === bussiness_id && rule.status === status)
  return pageOf(own.reverse(), query)
}

const all = () => kinds.flatMap(({ list }) => list)

on<{ rule_id: number; status: PromoStatus }>('SetDiscountStatus', 'member', ({ data, user }) => {
  findRule(all(), user, data.rule_id).status = data.status
})

on<{ rule_id: number }>('DeletePromo', 'member', ({ data, user }) => {
  const rule = findRule(all(), user, data.rule_id)
  for (const kind of kinds) kind.list = kind.list.filter((each) => each !== rule)
})
