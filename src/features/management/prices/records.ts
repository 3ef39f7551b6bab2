import type { StoredSlot, Switch } from '../experience/records'
import type { BookingSlotSetup } from '../experience/setup'

/** Digits, or an amount as it is typed with its thousands grouped; empty where there is no such ticket. */
export type Amount = number | string

/** The price for groups of `from` to `to` guests: for each guest, or for an exclusive group together. */
export interface GroupTier {
  from: number | string
  to: number | string
  price: Amount
}

export interface PricedSlot extends Omit<StoredSlot, 'reguler_price_adult' | 'reguler_price_child'> {
  reguler_price_adult?: Amount
  reguler_price_child?: Amount
}

export interface DaySlots {
  id: number
  day_name: string
  slot: PricedSlot[]
}

/** The slots of a weekday with their prices for one size of group. */
export interface TierSlots extends Omit<GroupTier, 'price'> {
  day: number
  label: string
  slot: (PricedSlot & GroupTier)[]
}
export interface DayTiers {
  id: number
  day_name: string
  group: TierSlots[]
}

/** The prices of an experience by kind of ticket. */
export interface PriceData {
  personal: {
    reguler_price_adult?: Amount
    reguler_price_child?: Amount
    set_price_for_all_tickets: Switch
    set_price_per_slot_individu: Switch
    listDay: number[]
  }
  group: {
    base_group_price: GroupTier[]
    set_price_per_slot_group: Switch
    listDay: number[]
  }
  private_group: {
    base_private_group_price: GroupTier[]
    set_price_per_slot_private_group: Switch
    listDay: number[]
  }
  timezone: string
}

/** The prices and slots of an experience, as the price screens open with them. */
export interface PriceScreenParams {
  experience_id: number
  dataPrice: PriceData
  slotIndividu: DaySlots[]
  slotGroup: DayTiers[]
  slotGroupPrivate: DayTiers[]
  slotTime: StoredSlot[]
  /** Only used where the experience has no slots and the first is added. */
  dataBooking: BookingSlotSetup
  duration?: { value: number; label: string }
}

/** All prices, as the screen `ChangePrice` holds them. */
export interface Prices {
  reguler_price_adult: Amount
  reguler_price_child: Amount
  set_price_for_all_tickets: Switch
  set_price_per_slot_individu: Switch
  set_price_per_slot_group: Switch
  set_price_per_slot_private_group: Switch
  base_group_price: GroupTier[]
  base_private_group_price: GroupTier[]
  slot_individu: DaySlots[]
  slot_group: DayTiers[]
  slot_group_private: DayTiers[]
}

/** The kinds of tickets, each with prices of its own. */
export type TicketKind = 'personal' | 'group' | 'group_private'

/** What the editor for one kind of ticket opens with, empty without prices; `cb` gets the changed ones. */
export interface PriceEdit
  extends Pick<PriceScreenParams, 'experience_id' | 'slotTime' | 'dataBooking' | 'duration'>,
    Partial<Omit<PriceScreenParams, 'experience_id' | 'slotTime' | 'dataBooking' | 'duration'>> {
  type: TicketKind
  set_price_per_slot_individu?: Switch
  set_price_per_slot_group?: Switch
  set_price_per_slot_private_group?: Switch
  cb(prices: Partial<Prices>): void
}
