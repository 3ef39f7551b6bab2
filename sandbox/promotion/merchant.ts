import {
  type DirectDiscount,
  type DirectDiscountDetail,
  type DiscountType,
  notSet,
  type PromoList,
  type PromoSlot,
  type PromoSlotList,
  type PromoStatus,
  type TicketKind,
} from '../../src/features/promotion/business/records.ts'
import { on } from '../api.ts'
import { findOwn } from '../business/own.ts'
import { atSlot, findExperience, type Offer, type Slot, tiersOf } from '../experience/experiences.ts'
import { timeOf } from '../experience/slots.ts'
import { dateText, type Lang, rupiah, say, type Words } from '../format.ts'
import { allKinds, type Discount, discounts } from './discounts.ts'
import { findRule, type ListQuery, newRuleId, pageOfRules } from './rules.ts'

const kindNames: Record<TicketKind, Words> = {
  individu: ['Individual Ticket', 'Tiket Individu'],
  group: ['Group Ticket', 'Tiket Grup'],
  private_group: ['Exclusive Group Ticket', 'Tiket Grup Eksklusif'],
}

/** The slots at which a kind of ticket is sold. */
const soldSlots = (offer: Offer, kind: TicketKind) =>
  offer.slots.filter((slot) => {
    if (slot.isRemoved) return false
    const { adult, group, party } = atSlot(offer, slot.slot_id).price
    return { individu: adult !== undefined, group: !!group, private_group: !!party }[kind]
  })

function slotOf(offer: Offer, kind: TicketKind, { slot_id, slot }: Slot): PromoSlot {
  const there = atSlot(offer, slot_id)
  const { adult = 0, child } = there.price
  const common = { slot_id, slot, ...timeOf(offer, slot_id) }
  if (kind === 'individu')
    return {
      ...common,
      price_adult_format: rupiah(adult),
      price_child_format: child === undefined ? undefined : rupiah(child),
    }
  const tiers = tiersOf(there, kind === 'group' ? 'group' : 'party')
  return {
    ...common,
    tier_price: tiers.map(({ tier_price_id, from, to, price }) => ({
      tier_price_id,
      from_qty: from,
      to_qty: to,
      price_format: rupiah(price),
    })),
  }
}

const dayName = (day: number, lang: Lang) => dateText(new Date(2026, 1, 1 + day), lang, 'dddd')

on<{ experience_id: number }>('GetPromoSlotList', 'member', ({ data, user, lang }): PromoSlotList => {
  const offer = findOwn(user, data.experience_id)
  const kinds = allKinds.map((kind) => {
    const sold = soldSlots(offer, kind)
    const days = [1, 2, 3, 4, 5, 6, 0].filter((day) => sold.some((slot) => slot.day === day))
    return {
      ticket_name: kind,
      ticket_type: say(lang, kindNames[kind]),
      slot_per_day: days.map((day) => ({
        day: String(day),
        day_name: dayName(day, lang),
        data: sold.filter((slot) => slot.day === day).map((slot) => slotOf(offer, kind, slot)),
      })),
    }
  })
  return {
    is_child_available: soldSlots(offer, 'individu').some(
      ({ slot_id }) => atSlot(offer, slot_id).price.child !== undefined,
    ),
    slots: kinds.filter(({ slot_per_day }) => slot_per_day.length),
  }
})

const dateOf = (date: string, lang: Lang) => (date === notSet ? '' : dateText(date, lang, 'D MMM YYYY'))

function itemOf(discount: Discount, lang: Lang): DirectDiscount {
  const { rule_id, name, status, discount_type, discount_amount, maximum_discount, time_used } = discount
  const { experience_id, name: experience, picture = '' } = findExperience(discount.experience_id)
  return {
    rule_id,
    name,
    status,
    experience: { experience_id, name: say(lang, experience), thumbnail: picture },
    discount_type,
    discount_amount,
    discount_amount_format: discount_type === 'Fixed' ? rupiah(discount_amount) : `${discount_amount}%`,
    maximum_discount_format: rupiah(maximum_discount),
    from_date: dateOf(discount.from_date, lang),
    to_date: dateOf(discount.to_date, lang),
    time_used,
  }
}

on<ListQuery>('GetDirectDiscountList', 'member', ({ data, user, lang }): PromoList<DirectDiscount> => {
  const { items, paging } = pageOfRules(discounts.list, user, data)
  return { ...paging, list: items.map((each) => itemOf(each, lang)) }
})

/** A discount for all slots lists them, too: they tell the editor which kinds of tickets it is for. */
on<{ rule_id: number }>('GetDirectDiscountDetail', 'member', ({ data, user }): DirectDiscountDetail => {
  const { kinds, slots, experience_id, bussiness_id, ...rule } = findRule(discounts.list, user, data.rule_id)
  const offer = findExperience(experience_id)
  const idsOf = (kind: TicketKind) =>
    kinds.includes(kind) ? soldSlots(offer, kind).map(({ slot_id }) => slot_id) : []
  const isForAll = allKinds.every((kind) => kinds.includes(kind) || !soldSlots(offer, kind).length)
  return {
    ...rule,
    for_all_day_slot: slots ? 0 : 1,
    for_all_day_ticket_slot: !slots && isForAll ? 1 : 0,
    slot_individu: idsOf('individu').map((slot_id) => ({ slot_id, adult: 1, child: 1 })),
    slot_group: idsOf('group'),
    slot_private_group: idsOf('private_group'),
    ...slots,
  }
})

type Sent = Record<
  'name' | 'from_date' | 'to_date' | 'experience_id' | 'discount_amount' | 'maximum_discount',
  string
> &
  Record<'for_all_day_ticket_slot' | 'for_all_tickets' | 'for_all_day_slot', '0' | '1'> & {
    status: PromoStatus
    discount_type: DiscountType
    ticket_name: string
    slot_individu?: string | string[]
    slot_group: string
    slot_private_group: string
    rule_id?: string
  }

const numbersOf = (text: string) => text.split(',').filter(Boolean).map(Number)

function read(data: Sent, offer: Offer): Omit<Discount, 'rule_id' | 'time_used'> {
  const { name, from_date, to_date, status, discount_type } = data
  const isForAll = data.for_all_day_ticket_slot === '1'
  const isForKinds = !isForAll && data.for_all_tickets !== '1'
  const slots = {
    // Each slot is encoded as JSON twice.
    slot_individu: [data.slot_individu ?? []]
      .flat()
      .filter(Boolean)
      .map((text) => JSON.parse(JSON.parse(text))),
    slot_group: numbersOf(data.slot_group),
    slot_private_group: numbersOf(data.slot_private_group),
  }
  return {
    name,
    from_date,
    to_date,
    status,
    discount_type,
    discount_amount: Number(data.discount_amount),
    maximum_discount: Number(data.maximum_discount),
    experience_id: offer.experience_id,
    bussiness_id: offer.bussiness_id,
    kinds: isForKinds ? (data.ticket_name.split(',') as TicketKind[]) : allKinds,
    slots: isForAll || data.for_all_day_slot === '1' ? undefined : slots,
  }
}

on<Sent>('AddDirectDiscount', 'member', ({ data, user }) => {
  const discount = read(data, findOwn(user, data.experience_id))
  discounts.list.push({ ...discount, rule_id: newRuleId(), time_used: 0 })
})

on<Sent>('EditDirectDiscount', 'member', ({ data, user }) => {
  const known = findRule(discounts.list, user, data.rule_id!)
  Object.assign(known, read(data, findOwn(user, data.experience_id)))
})
