import type { InsiderTipRecord, LiveMoment, ReviewRecord, ReviewSummary } from '../records'

/** A number from the server; a text when a link or a push message opens the place. */
export type PlaceId = number | string

/** A place as the server sends it in lists. */
export interface DestinationRecord {
  place_id: number
  name: string
  address: string
  state_name: string
  /** Kilometres from the traveller's position; absent while that is not known. */
  distance?: number | string
  average_rating_value: number
  total_review: number
  /** The word for the crowd level, in Indonesian or English. */
  crowd_level: string
  has_chse_certificate: 1 | 0 | boolean
  /** A full URL when `image_source` is "foursquare", else a storage key. */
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
  /** The weekday at the place, "1" for Monday. */
  today?: string
  /** Says whether the place is open now, as a text to show. */
  curr_open_close?: string
  curr_open_close_color?: string
  today_open_time?: string
  today_close_time?: string
  next_open_time?: string
  days_open?: OpenDay[]
  today_popular_hours?: { hours: string; desc: string }[]
  /** How many hours the clocks at the place are ahead of the device's. */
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

/** News, tips and the latest live moment of a place. */
export interface DestinationHighlight {
  /** A line of news. */
  spotlight?: string
  insider_tips: InsiderTipRecord[]
  live_moment?: LiveMoment
  /** "enable" while people can request a live moment; `finished_at` is in Unix seconds. */
  live_moment_status?: { status: string; finished_at?: number }
}

export interface DestinationReviews {
  review_list: ReviewRecord[]
  summary?: ReviewSummary
  total_rating?: number
  rating_text?: string
}
