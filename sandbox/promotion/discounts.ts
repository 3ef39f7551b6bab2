import dayjs from 'dayjs'
import type { DirectDiscountDetail, TicketKind } from '../../src/features/promotion/business/records.ts'
import { atSlot, experiences, type Offer } from '../experience/experiences.ts'
import { type Cut, cutOf, isRunning, type Rule, rulesOf } from './rules.ts'

type Slots = Pick<DirectDiscountDetail, 'slot_individu' | 'slot_group' | 'slot_private_group'>

export interface Discount extends Rule, Cut {
  experience_id: number
  kinds: TicketKind[]
  /** The slots that cost less; without them, all slots do. */
  slots?: Slots
}

export const allKinds: TicketKind[] = ['individu', 'group', 'private_group']

/** Some experiences begin with a price cut. */
export const discounts = rulesOf(() =>
  experiences.list
    .filter(({ price }) => price.discount)
    .map(
      ({ experience_id, bussiness_id, price }, i): Discount => ({
        rule_id: i + 1,
        bussiness_id,
        experience_id,
        name: `${price.discount}% Hemat Liburan`,
        status: 'Active',
        from_date: dayjs().subtract(3, 'week').startOf('day').format('YYYY-MM-DD HH:mm:ss'),
        // The app saves no discount without an end.
        to_date: dayjs().add(3, 'month').endOf('day').format('YYYY-MM-DD HH:mm:ss'),
        // Includes the orders of the seed.
        time_used: 23 + (i % 5),
        discount_type: 'Percent',
        discount_amount: price.discount!,
        maximum_discount: 500_000,
        kinds: allKinds,
      }),
    ),
)

/** The ticket that is sold. Without a slot, any slot is meant. */
export interface Ticket {
  kind: TicketKind
  slot_id?: number
  guest?: 'adult' | 'child'
}

function covers(
  { kinds, slots }: Pick<Discount, 'kinds' | 'slots'>,
  { kind, slot_id, guest = 'adult' }: Ticket,
) {
  if (!kinds.includes(kind)) return false
  if (!slots) return true
  const isMeant = (id: number) => slot_id === undefined || id === slot_id
  return kind === 'individu'
    ? slots.slot_individu.some((slot) => isMeant(slot.slot_id) && slot[guest])
    : slots[`slot_${kind}`].some(isMeant)
}

/** A slot that moves to another hour becomes a new one: its discounts are copied to that. */
export function passDiscounts(from: number, to: number) {
  for (const { slots } of discounts.list) {
    const own = slots?.slot_individu.find(({ slot_id }) => slot_id === from)
    if (own) slots!.slot_individu.push({ ...own, slot_id: to })
    if (slots?.slot_group.includes(from)) slots.slot_group.push(to)
    if (slots?.slot_private_group.includes(from)) slots.slot_private_group.push(to)
  }
}

const startKind = ({ price }: Offer): TicketKind =>
  price.adult !== undefined ? 'individu' : price.group ? 'group' : 'private_group'

/** The best discount that runs now, with the price that it leaves. */
export const bestDiscount = (offer: Offer, amount: number, ticket: Ticket) =>
  discounts.list
    .filter((each) => each.experience_id === offer.experience_id && isRunning(each) && covers(each, ticket))
    .map((discount) => ({ discount, price: amount - cutOf(discount, amount) }))
    .filter(({ price }) => price > 0 && price < amount)
    .sort((one, other) => one.price - other.price)[0]

/** The price to pay; 0 when there is no discount. */
export const discounted = (offer: Offer, amount: number, ticket: Ticket) =>
  bestDiscount(offer, amount, ticket)?.price ?? 0

/**
 * The cheapest ticket of a kind in any slot: its price, the discounted price or 0, and what is to pay.
 * Without a kind, individual tickets count; if there are none, groups, and then private groups.
 */
export function cheapest(offer: Offer, { kind = startKind(offer), guest }: Partial<Ticket> = {}) {
  const times = offer.slots.filter(({ isRemoved }) => !isRemoved).map(({ slot_id }) => slot_id)
  // An experience without slots still has its general prices.
  const found = (times.length ? times : [undefined])
    .flatMap((slot_id) => {
      const { adult, child, group = {}, party = {} } = slot_id ? atSlot(offer, slot_id).price : offer.price
      const amounts: Record<TicketKind, (number | undefined)[]> = {
        individu: [guest === 'child' ? child : adult],
        group: Object.values(group),
        private_group: Object.values(party),
      }
      return amounts[kind]
        .filter((price) => price !== undefined)
        .map((price) => ({ price, discount_price: discounted(offer, price, { kind, guest, slot_id }) }))
    })
    .map((each) => ({ ...each, toPay: each.discount_price || each.price }))
  return found.sort((a, b) => a.toPay - b.toPay)[0] ?? { price: 0, discount_price: 0, toPay: 0 }
}

/** An order counts once for each of its discounts, however many guests there are. */
export function countDiscounts(rule_ids: (number | undefined)[], sign: 1 | -1) {
  for (const discount of discounts.list) if (rule_ids.includes(discount.rule_id)) discount.time_used += sign
}
