import type { BookingSlots, ExperiencePrice, ExperienceSlot, IndividualPrice, TicketType } from '../records'

type Slot = ExperienceSlot
export type Count = number | string

export interface Ticket {
  key: string
  type: TicketType
  slot: Slot
}

export interface Party {
  adult: Count
  child: Count
}

const types = ['individu', 'group', 'private_group'] as const

/** Where a ticket has no upper limit. */
export const anyNumber = 99999

/**
 * How many guests may come: as few as the smallest ticket takes, and as many as the largest. A party that was asked for
 * hides the tickets that are too small for it, but the experience still knows its smallest one.
 */
export function guestBounds(slots: BookingSlots, price?: Partial<ExperiencePrice>) {
  const all = types.flatMap((type): Slot[] => slots[type] ?? [])
  const least = [price?.min_participant, ...all.map(({ min_guest }) => min_guest)].filter((size) => !!size)
  const most = all.map(({ max_guest }) => max_guest).filter(Boolean)
  return {
    minimalGuest: least.length ? Math.min(...(least as number[])) : 1,
    maximalGuest: most.length ? Math.max(...most) : anyNumber,
  }
}

export const guestsOf = ({ adult, child }: Party) => Number(adult || 1) + Number(child || 0)

/** What a stepper makes of a count, which may have been typed. */
export const stepped = (count: Count, step: 1 | -1) =>
  String(Math.max(0, (Number.parseInt(String(count), 10) || 0) + step))

/** Whether the experience takes nobody but private groups. */
const isForPartiesOnly = ({ individu, group, private_group }: BookingSlots) =>
  !!private_group?.length && !individu?.length && !group?.length

/** Whether people can choose to be alone there. */
export const hasPrivateChoice = (slots: BookingSlots) =>
  !!slots.private_group?.every((slot) => slot.is_private_group && slot.price) && !isForPartiesOnly(slots)

/** All tickets of a day. Those of private groups are for whoever wants to be alone, or has no other choice. */
export const allTickets = (slots: BookingSlots, isPrivateGroup: boolean) =>
  types
    .filter((type) => type !== 'private_group' || isPrivateGroup || isForPartiesOnly(slots))
    .flatMap((type) =>
      (slots[type] ?? []).map((slot, i): Ticket => ({ key: `${type} ${slot.slot_id}_${i}`, type, slot })),
    )
    .filter(({ type, slot }) => type === 'individu' || slot.price)

/** Why a party cannot have a ticket: it is sold out, has too few places left, or is for parties of another size. */
export type Obstacle = 'sold_out' | 'places' | 'size'

export const isForGuests = ({ slot }: Ticket, guests: number) =>
  !(guests < slot.min_guest || guests > (slot.max_guest || anyNumber))

export const placesLeft = ({ slot }: Ticket) => Math.max(0, slot.quota - slot.total_booked)

/** Nothing where it can be bought. The server may have been asked for a smaller party: the places are counted here, too. */
export function obstacleOf(ticket: Ticket, guests: number): Obstacle | undefined {
  const { min_guest, is_sold_out, is_private_group } = ticket.slot
  const left = placesLeft(ticket)
  const isTooSmall = left < Math.max(guests, min_guest || 1)
  // A private group needs all places for itself.
  if (isTooSmall && left && !is_private_group) return 'places'
  if (isTooSmall || is_sold_out) return 'sold_out'
  return isForGuests(ticket, guests) ? undefined : 'size'
}

/** Whether a party can buy anything at all, alone or with others. */
export const isFree = (slots: BookingSlots, guests: number) =>
  allTickets(slots, true).some((ticket) => !obstacleOf(ticket, guests))

/**
 * The first ticket of each kind that the party can buy; only its own where it wants to be alone. When that can't be had,
 * it tells why, above the tickets among others. Where nothing can be bought, the first of each kind tell why.
 */
export function firstTickets(slots: BookingSlots, guests: number, isPrivateGroup: boolean): Ticket[] {
  const offered = allTickets(slots, isPrivateGroup).filter(({ slot }) => slot.price)
  const firstOf = (tickets: Ticket[]) =>
    types.flatMap((type) => tickets.find((ticket) => ticket.type === type) ?? [])
  const open = firstOf(offered.filter((ticket) => !obstacleOf(ticket, guests)))
  if (!open.length) return firstOf(offered)
  const isOwn = ({ type }: Ticket) => isPrivateGroup && type === 'private_group'
  if (open.some(isOwn)) return open.filter(isOwn)
  const closed = offered.filter(isOwn)
  return [closed.find((ticket) => isForGuests(ticket, guests)) ?? closed[0] ?? [], open].flat()
}

export const timeOf = ({ open_time, close_time, timezone }: Slot) =>
  `${[open_time, close_time].filter(Boolean).join(' - ')}${timezone ? ` (${timezone})` : ''}`

/** The prices as the slot card takes them: by head, or for the party. */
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

/**
 * The lowest prices there are. The one from which the experience starts, discounts included, is that of a guest, who may
 * have to join a group, or of a party where nobody else can come.
 */
export function lowestPrices(price: Partial<ExperiencePrice> = {}) {
  const { price_from = 0, reguler_price_adult, reguler_price_child, min_private_group_price } = price
  // A free ticket has no price of an adult either.
  const isForParties = !!price_from && !reguler_price_adult && !price.is_group
  return {
    isForParties,
    adultPrice: isForParties ? 0 : price_from,
    childPrice: reguler_price_child,
    groupPrice: isForParties ? price_from : min_private_group_price,
    guest: price.min_participant,
  }
}
