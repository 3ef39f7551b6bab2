import type { Page } from '@/api/reply'
import type { ExperienceArea } from '@/features/destination/records'

/**
 * In all records of this file, prices are whole rupiah, texts ending in `_format` are shown as the server
 * sends them, and pictures are storage keys.
 */
export interface ExperienceSearchParams {
  page?: number
  limit?: number
  type?: 'online' | 'offline' | ''
  order?: 'name' | 'price' | 'nearby' | 'popular' | 'rating' | 'rating,name'
  query?: string
  theme_id?: number | string
  theme_name?: string
  area_id?: number
  area_name?: string
  mood_id?: number | string
  bussiness_id?: number
  /** Finds only experiences that can be booked on this day, "YYYY-MM-DD". */
  date?: string
  from_price?: number | string
  to_price?: number | string
  popular?: 1 | 0
  /** This field and `meta` are for the search screen only: the server ignores them. */
  typeFromFilter?: number
  meta?: { page?: number; next_page: number; limit: number; totalItem: number }
}

export interface ExperienceListItem {
  experience_id: number
  name: string
  image: string
  type: 'online' | 'offline'
  price: number
  /** 0 when there is no promotion. */
  discount_price: number
  discount_price_format: string
  strike_price: number
  promo_percentage: number
  /** Kilometres from the traveller's position; missing while the position is unknown. */
  distance?: number
  rating: number
  total_review: number
  city_name: string
  is_wishlist: 1 | 0
  merchant: { name: string; thumbnail: string }
  share_link: string
}

export interface ExperienceList extends Page {
  experiences: ExperienceListItem[]
}

export interface ExperienceFile {
  file_id: number
  file: string
  path: string
  /** If this is "kelvaro", `file` is the storage key of the picture; otherwise `path` is its full URL. */
  image_source: string
}

export interface ExperiencePrice {
  price_from: number
  reguler_price_adult: number
  reguler_price_child: number
  min_private_group_price: number
  min_participant: number
  is_group: boolean
  is_private_group: boolean
}

export interface Experience {
  experience_id: number
  name: string
  description: string
  city_name: string
  state_name: string
  duration_format: string
  language: string[]
  tools: string[]
  facilities: string[]
  files: ExperienceFile[]
  merchant?: {
    bussiness_id: number
    name: string
    thumbnail: string
    joined_since?: { month: string; year: string }
    /** 0 before the first review. */
    rating?: number
    website: string
    phone_number: string
    instagram: string
  }
  price: ExperiencePrice
  requirements: { text: string; icon: string }[]
  cancellation_terms_detail: { description: string }[]
  /** Empty if the experience has no such policy. */
  reschedule_policy: string
  is_owner: boolean
}

export interface ExperienceDetail {
  experience: Experience
  /** The first day on which the experience can be booked, "YYYY-MM-DD"; empty if there is none. */
  possible_book_date: string
  is_wishlist: 1 | 0
  share_link: string
}

export interface ExperienceCalendar {
  /** Weekdays on which the experience does not take place, 0 for Sunday. */
  disabled_days: number[]
}

export interface SlotQuery {
  experience_id: number
  book_date: string
  adult_participant: number | string
  child_participant: number | string
  is_private_group: 1 | 0
  all_group?: '0'
  /** 1 when a business moves guests to another slot; the next two fields say which one they leave. */
  reschedule?: 1
  old_book_date?: string
  old_slot_id?: number
}

export interface IndividualPrice {
  adult_format: string
  child_format: string
  /** A text when the slot has no price for children. */
  child: number | string
  discount_price_adult: number
  discount_price_child: number
  discount_price_adult_format: string
  discount_price_child_format: string
}

/** A slot on a certain day, with the price of one kind of ticket. */
export interface ExperienceSlot<Price = IndividualPrice | number> {
  slot_id: number
  slot: number
  slot_name: string
  book_date: string
  book_date_format: string
  open_time: string
  close_time: string
  timezone: string
  quota: number
  total_booked: number
  is_sold_out: boolean
  description: string
  min_guest: number
  max_guest: number
  tier_price_id: number
  is_group: boolean
  is_private_group: boolean
  price: Price
  price_format: string
  discount_price: number
  discount_price_format: string
}

export type TicketType = 'individu' | 'group' | 'private_group'

/** The slots of a day by kind of ticket. A group's price is per person, a private group's is the total. */
export interface BookingSlots {
  individu?: ExperienceSlot<IndividualPrice>[]
  group?: ExperienceSlot<number>[]
  private_group?: ExperienceSlot<number>[]
}

/** The day and the guests that the traveller has chosen for a booking. */
export interface BookingGuestChoice {
  adult: number | string
  child: number | string
  is_private_group: boolean
  /** "YYYY-MM-DD" */
  date: string
}

/**
 * A ticket and its guests, as the server needs them to work out the price. `is_group`, `is_private_group` and
 * `tier_price_id` say which kind of ticket it is.
 */
export interface OrderRequest {
  experience_id: number
  slot_id: number
  /** Its first ten characters are the day, "YYYY-MM-DD". */
  book_date: string
  adult_participant: number | string
  child_participant: number | string
  is_private_group: boolean
  is_group: boolean
  /** Identifies the price for a group of this size; 0 for tickets that are sold per person. */
  tier_price_id: number
  is_confirmation: 1
}

export interface ExperienceTheme {
  theme_id: number
  theme_name: string
  /** A full URL; `icon_s3` is the storage key. */
  icon?: string
  icon_s3?: string
  /** A full URL; `image_s3` is the storage key. */
  image?: string
  image_s3?: string
}

export interface AllCategoriesReply {
  kelvaro_today: ExperienceTheme[]
  surprise_me: ExperienceTheme[]
  area: ExperienceArea[]
}

/** One of the business's own experiences, for lists in which it chooses one. */
export interface OwnExperience {
  experience_id: number
  name: string
  thumbnail: string
  type: 'online' | 'offline'
}

/** What travellers see of a business. */
export interface MerchantSummary {
  thumbnail: string
  name: string
  joined_since: { month: string; year: string }
  rating: number
  total_experiences: number
  description: string
  certificates: { name: string; file: string }[]
  photos: { file: string; caption: string }[]
}

/** One number of the statistics: its value today and its history. */
export interface StatisticFigure {
  today: string
  /** The change since the same day of last week, such as "+3". */
  increase: string
  /** The value of each day. The time is in seconds since 1970. */
  chart: [time: number, value: number][]
}

export interface ExperienceStatisticData {
  income: StatisticFigure
  total_view: StatisticFigure
  performance: Record<'complete' | 'complain' | 'cancel', StatisticFigure>
  rating: StatisticFigure
}

/** A status by which the business filters its experiences; the first one, "all", stands for every status. */
export interface ExperienceStatusChip {
  id: number
  status: string
  status_name: string
}

/** A slot of a certain day for which there are bookings. */
export interface BookedSlot {
  slot_id: number
  slot: number
  open_time: string
  close_time: string
  timezone: string
  total_booked: number
  quota: number
  can_reschedule: boolean
}

/** The experience whose guests the business moves to another slot, and how many guests there are. */
export interface MovedExperience {
  experience_id: number
  name: string
  type: 'online' | 'offline'
  thumbnail: string
  language: string[]
  duration_format: string
  adult_participant: number
  child_participant: number
}
