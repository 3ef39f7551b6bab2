import type { ExperienceFile } from '@/features/experience/records'

/** A switch as the server writes it: "0" and 0 are off. */
export type Switch = boolean | number | string

/** The price for groups of `from` to `to` guests: for each guest, or for an exclusive group together. */
export interface StoredTier {
  from: number
  to: number
  price: number
}

/** The price for a group in one slot; without `slot_id` it holds for every slot. */
export interface StoredTierPrice extends StoredTier {
  tier_price_id: number
  slot_id?: number
}

/** A slot on a weekday; `day` is 0 for Sunday. */
export interface StoredSlot {
  slot_id: number
  day: number
  day_name: string
  /** Its number within the day, from 1. */
  slot: number
  /** "HH:mm" */
  open_time: string
  close_time: string
  /** The same times with a date. */
  date_open_time: string
  date_close_time: string
  quota: number
  reguler_price_adult?: number
  reguler_price_child?: number
}

export interface StoredPhoto extends Omit<ExperienceFile, 'path'> {
  thumbnail: string
}

/** An experience as its business gets it. Prices are whole rupiah, absent where no such ticket is sold. */
export interface StoredExperience {
  experience_id: number
  name: string
  /** In the language of the request. */
  status: string
  type: 'online' | 'offline'
  theme_id: (number | string)[]
  other_theme?: string
  files: StoredPhoto[]
  address: string
  lat: number | string
  lng: number | string
  city_id: number
  city_name: string
  state_name: string
  postal_code: string
  /** Hours; 3 stands for more than 2.5. A draft may lack it. */
  duration?: number
  duration_format: string
  language: string[]
  /** In the order of their names in `language`. */
  language_id: (number | string)[]
  description: string
  mood_id: number[]
  facilities: string
  is_facilities_empty: Switch
  tools: string
  is_tools_empty: Switch
  minimum_age?: number | string
  maximum_age?: number | string
  special_requirements?: string
  cancellation_policy: 'refundable' | 'not refundable'
  cancellation_time_limit?: string
  cancellation_terms: { limit: string; percent: number | string }[]
  max_reschedule_time?: string
  reschedule_fee?: number | string
  reschedule_policy: 'reschedule' | 'no reschedule'
  max_booking_time: string
  max_confirm_time: string
  url_type: 'automatic' | 'manual' | ''
  timezone: string
  reguler_price_adult?: number
  reguler_price_child?: number
  set_price_for_all_tickets: Switch
  set_price_per_slot_individu: Switch
  set_price_per_slot_group: Switch
  set_price_per_slot_private_group: Switch
  base_group_price: StoredTier[]
  base_private_group_price: StoredTier[]
  group_price: StoredTierPrice[]
  private_group_price: StoredTierPrice[]
  slot_time: StoredSlot[]
}

/** The experience with the marketplace's reasons for rejecting or suspending it. */
export interface OwnExperienceDetail {
  experience: StoredExperience
  reject_reason: string
  /** The parts that the business has to change. */
  reject_type: ('detail' | 'slot' | 'price')[]
  suspend_reason: string
  /** The conversation with support about this experience; 0 when there is none. */
  service_id: number
}

/** A language in which an experience can be held. */
export interface ExperienceLanguage {
  language_id: number
  name: string
}

/** When an existing experience can be booked, and by how many guests. */
export interface SlotEdit {
  experience_id: number
  /** How long before a slot starts guests can still book it, and the business can still confirm. */
  max_booking_time: string
  max_confirm_time: string
  /** Slots, each written as JSON twice. */
  slot_time: string[]
}

/** All ticket prices of an experience. Amounts are digits; records in lists are written as JSON twice. */
export interface SlotPriceSetup {
  experience_id: number
  set_price_for_all_tickets: '1' | '0'
  reguler_price_adult: string
  reguler_price_child?: string
  set_price_per_slot_individu: '1' | '0'
  individu?: string[]
  set_price_per_slot_group: '1' | '0'
  base_group_price: string[]
  group_price: string[]
  set_price_per_slot_private_group: '1' | '0'
  base_private_group_price: string[]
  private_group_price: string[]
}
