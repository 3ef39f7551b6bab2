import type { InsiderTipRecord, LiveMoment, ReviewRecord, ReviewSummary } from '../records'

/** Those of links and messages are texts. */
export type PlaceId = number | string

/** A place as every list of places carries it. */
export interface DestinationRecord {
  place_id: number
  name: string
  address: string
  state_name: string
  /** Kilometres from the traveller's position; absent while that is not known. */
  distance?: number | string
  average_rating_value: number
  total_review: number
  /** The word itself, Indonesian or English. */
  crowd_level: string
  has_chse_certificate: 1 | 0 | boolean
  /** A full address when `image_source` is "foursquare", else a storage key. */
  main_image: string
  image_source: 'foursquare' | 'kelvaro'
  is_wishlist: 1 | 0
  share_link: string
}

/** A place as its own screen shows it. */
export interface DestinationGeneral extends DestinationRecord {
  country?: string
  state?: string
  gmaps_url?: string
}

export interface OpenDay {
  /** 1 for Monday to 7 for Sunday. */
  day_int: number
  day_name: string
  open_time: string
  close_time: string
  is_today: boolean
}

export interface DestinationDetails {
  place_desc?: string
  /** Present when tickets can be booked. */
  ticket_info?: unknown
  /** The weekday there, "1" for Monday. */
  today?: string
  /** Whether it is open now, as a text. */
  curr_open_close?: string
  curr_open_close_color?: string
  today_open_time?: string
  today_close_time?: string
  next_open_time?: string
  days_open?: OpenDay[]
  today_popular_hours?: { hours: string; desc: string }[]
  /** Hours that the clocks there are ahead of the device's. */
  diff_time?: number
  amenities?: { name: string; icon?: string; icon_s3?: string }[]
  destination_location?: {
    name?: string
    address?: string
    phone?: string
    website?: string
    instagram?: string
  }
  distance?: number | string
  state_name?: string
}

/** The newest of what travellers say of a place. */
export interface DestinationHighlight {
  /** A line of news. */
  spotlight?: string
  insider_tips: InsiderTipRecord[]
  live_moment?: LiveMoment
  /** "enable" while a live moment may be asked for; `finished_at` is in Unix seconds. */
  live_moment_status?: { status: string; finished_at?: number }
}

export interface DestinationReviews {
  review_list: ReviewRecord[]
  summary?: ReviewSummary
  total_rating?: number
  rating_text?: string
}
