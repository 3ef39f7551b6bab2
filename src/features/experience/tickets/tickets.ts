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

/** In the place of an answer that did not come: it says nothing about the day, not even that it is sold out. */
export const unknownSlots: BookingSlots = {}

const types = ['individu', 'group', 'private_group'] as const

const firstOf = (slots: BookingSlots, field: 'min_guest' | 'max_guest') =>
  types.map((type) => slots[type]?.[0]?.[field]).find(Boolean)

/** Where a ticket has no upper limit. */
export const anyNumber = 99999

/** How many guests may come; where neither the slots nor the experience say it, anybody may. */
export const guestBounds = (slots: BookingSlots, price?: Partial<ExperiencePrice>) => ({
  minimalGuest: firstOf(slots, 'min_guest') || price?.min_participant || '1',
  maximalGuest: firstOf(slots, 'max_guest') || anyNumber,
})

/** What a stepper makes of a count, which may have been typed. */
export const stepped = (count: Count, step: 1 | -1) =>
  String(Math.max(0, (Number.parseInt(String(count), 10) || 0) + step))

const ticketOf = (type: TicketType, slot: Slot, index = 0): Ticket => ({
  key: `${type} ${slot.slot_id}_${index}`,
  type,
  slot,
})

/** All tickets of a day. */
export const allTickets = (slots: BookingSlots, isPrivateGroup: boolean) =>
  types
    .filter((type) => type !== 'private_group' || isPrivateGroup)
    .flatMap((type) => (slots[type] ?? []).map((slot, i) => ticketOf(type, slot, i)))
    .filter(({ type, slot }) => type === 'individu' || slot.price)

/** The first ticket of each kind; a party that wants to be alone sees the others only where its own is sold out. */
export function firstTickets(slots: BookingSlots, isPrivateGroup: boolean): Ticket[] {
  const first = types.flatMap((type) => {
    const slot = slots[type]?.[0]
    return slot?.price ? [ticketOf(type, slot)] : []
  })
  const isOwn = ({ type }: Ticket) => type === 'private_group'
  if (!isPrivateGroup) return first.filter((ticket) => !isOwn(ticket))
  const own = first.filter((ticket) => isOwn(ticket) && !ticket.slot.is_sold_out)
  return own.length ? own : first
}

/** Whether the experience takes nobody but private groups. */
export const isForPartiesOnly = ({ individu, group, private_group }: BookingSlots) =>
  !!private_group?.length && !individu?.length && !group?.length

/** Whether there are more tickets than the first ones tell. */
export const hasMore = ({ individu = [], private_group = [] }: BookingSlots, isPrivateGroup: boolean) =>
  individu.length > 2 || (isPrivateGroup && private_group.length > 2)

/** Leaves out the private tickets that are not for sale, and tells whether all of them are. */
export function withoutUnsold(slots: BookingSlots): [slots: BookingSlots, isPrivateGroup: boolean] {
  const offered = slots.private_group?.filter((slot) => slot.is_private_group && slot.price)
  if (!offered) return [slots, false]
  return [{ ...slots, private_group: offered }, offered.length === slots.private_group?.length]
}

/** The server is asked for the smallest party: one that buys by head may be larger than what is left. */
export const isFull = ({ type, slot }: Ticket, { adult, child }: Party) =>
  slot.is_sold_out ||
  (type === 'individu' && slot.quota - slot.total_booked < Number(adult || 1) + Number(child || 0))

/** Groups have their sizes. */
export const isForGuests = ({ type, slot }: Ticket, guests: number) =>
  type === 'individu' || !(guests < slot.min_guest || guests > slot.max_guest)

export const timeOf = ({ open_time, close_time, timezone }: Slot) =>
  `${open_time} - ${close_time} (${timezone})`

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

/** The lowest prices there are; a group that anybody may join pays by head, too. */
export const lowestPrices = (price: Partial<ExperiencePrice> = {}) => ({
  adultPrice: price.reguler_price_adult || (price.is_group ? price.price_from : 0),
  childPrice: price.reguler_price_child,
  groupPrice: price.min_private_group_price,
  guest: price.min_participant,
})
