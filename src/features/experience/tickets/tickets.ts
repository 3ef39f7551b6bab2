import type { BookingSlots, ExperiencePrice, ExperienceSlot, IndividualPrice, TicketType } from '../records'

type Slot = ExperienceSlot
export type Count = number | string

export interface Ticket {
  key: string
  type: TicketType
  slot: Slot
}

const types = ['individu', 'group', 'private_group'] as const

export const noLimit = 99999

/** How many guests may come. The first ticket that has such a limit decides, else the experience. */
export function guestBounds(slots: BookingSlots, price?: Partial<ExperiencePrice>) {
  const first = types.flatMap((type): Slot[] => slots[type]?.slice(0, 1) ?? [])
  return {
    minimalGuest: first.find(({ min_guest }) => min_guest)?.min_guest ?? (price?.min_participant || 1),
    maximalGuest: first.find(({ max_guest }) => max_guest)?.max_guest ?? noLimit,
  }
}

/** The count after a press on "+" or "−". Before, it may be any text that was typed. */
export const stepped = (count: Count, step: 1 | -1) =>
  String(Math.max(0, (Number.parseInt(String(count), 10) || 0) + step))

/** Whether people can choose between a private group and other tickets. */
export const hasPrivateChoice = ({ individu, group, private_group }: BookingSlots) =>
  !!(individu?.length || group?.length) &&
  !!private_group?.every((slot) => slot.is_private_group && slot.price)

/** All tickets of a day. Those for private groups are left out unless `isPrivateGroup` is set. */
export const allTickets = (slots: BookingSlots, isPrivateGroup: boolean) =>
  types
    .filter((type) => type !== 'private_group' || isPrivateGroup)
    .flatMap((type) =>
      (slots[type] ?? []).map((slot, i): Ticket => ({ key: `${type} ${slot.slot_id}_${i}`, type, slot })),
    )
    .filter(({ type, slot }) => type === 'individu' || slot.price)

/**
 * The few tickets that the detail of an experience shows: the first one for a private group, else the first
 * of each other kind. Sold-out tickets only show if all are sold out.
 */
export function firstTickets(slots: BookingSlots, isPrivateGroup: boolean) {
  const all = allTickets(slots, isPrivateGroup)
  const priced = all.filter(({ slot }) => slot.price)
  const free = priced.filter(({ slot }) => !slot.is_sold_out)
  const firstOf = (wanted: TicketType) =>
    (free.length ? free : priced).filter(({ type }) => type === wanted).slice(0, 1)
  const alone = firstOf('private_group')
  const count = (wanted: TicketType) => all.filter(({ type }) => type === wanted).length
  return {
    first: alone.length ? alone : [...firstOf('individu'), ...firstOf('group')],
    hasMore: Math.max(count('individu'), count('private_group')) > 2,
  }
}

export const timeOf = ({ open_time, close_time, timezone }: Slot) =>
  `${[open_time, close_time].filter(Boolean).join(' - ')}${timezone ? ` (${timezone})` : ''}`

/** The price of a ticket as props of `BookingCardCell`. */
export function pricesOf({ type, slot }: Ticket) {
  if (type !== 'individu')
    return {
      isGroup: true,
      isPrivateGroup: type === 'private_group',
      price: slot.price_format,
      strikePrice: slot.discount_price,
      strikePriceFormat: slot.discount_price_format,
    }
  const price = (slot.price ?? {}) as Partial<IndividualPrice>
  return {
    price: price.adult_format,
    strikePrice: price.discount_price_adult,
    strikePriceFormat: price.discount_price_adult_format,
    child: price.child,
    childPrice: price.child_format,
    childStrikePrice: price.discount_price_child,
    childStrikePriceFormat: price.discount_price_child_format,
  }
}
