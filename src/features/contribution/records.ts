import type { Page } from '@/api/reply'

export interface ReviewFile {
  type: 'image' | 'video' | 2
  file: string
  thumbnail?: string
}

export interface ReviewReply {
  bussiness_name: string
  created_at_format: string
  review: string
}

/** Who wrote something, as its card names them. */
interface Author {
  user_name: string
  user_avatar: string
  user_badge?: string
  user_badge_s3?: string
  user_contribution: number
}

/** Files of an outside directory come with full addresses, those of travellers as storage keys. */
type Source = 'foursquare' | 'kelvaro'

/** One review of an experience or a destination. */
export interface ReviewRecord extends Author {
  review_id: number
  created_at_formatted: string
  files: ReviewFile[]
  is_enable_report: 1 | 0
  source?: Source
  /** Of a destination: */
  avg_rating?: number
  text?: string
  place_name?: string
  /** Health measures that the reviewer saw. */
  chse?: ReviewAmenity[]
  /** Of an experience: */
  experience_id?: number
  experience_name?: string
  created_at_format?: string
  rating?: number
  slot?: string
  review?: string
  point_reviews?: string[]
  reply?: ReviewReply[]
  can_reply?: boolean
}

/** A health measure; its icon as a storage key and as an address. */
export interface ReviewAmenity {
  amenities_id: number
  label: string
  icon_s3?: string
  icon?: string
}

/** What a destination is rated for, with 1 to 5 stars. */
export interface RatingCategory {
  rating_id: number
  label: string
}

export type RatedCategory = RatingCategory & GivenRating

export interface ReviewSummary {
  total_rating: number
  rating_text: string
  detail: { id: number; label: string; rating_value: number; rating_limit: number }[]
}

/** A question for the reviews of a destination; what is not set filters nothing. */
export interface DestinationReviewSearch {
  place_id?: number
  offset?: number
  limit?: number
  order?: 'most_rated' | 'newest'
  media?: ['photo' | 'video'] | null
  rating?: number
  isApplied?: boolean
}

export interface DestinationReviewList {
  review_list: ReviewRecord[]
  review_total: number
  summary: ReviewSummary
  source: Source
}

/** Only a published review takes files and is shown. */
export interface CreatedReview {
  review: { review_id: number; status: string }
}

export interface ReviewList extends Page {
  reviews: ReviewRecord[]
  rating?: number
  rating_text?: string
}

export interface ReviewPoint {
  point_id: number
  name: string
}

export interface ReportReply {
  message?: { title: string; message: string }
}

/** "Text" asks for a few words of the traveller's own. */
export interface ReportReason {
  report_id: number
  text: string
  input_type: string
}

/** What a traveller showed of a place at that moment. Pictures are storage keys. */
export interface LiveMoment {
  user_name: string
  user_avatar: string
  crowd_level: string
  created_at_formatted: string
  files: ReviewFile[]
  cover_image?: string
}

export interface LiveMomentList {
  live_moments: LiveMoment[]
}

/** What comes back when a live moment is asked for: no `live_moment` while an earlier request still runs. */
export interface LiveMomentRequest {
  live_moment?: { live_moment_id: number }
  status?: string
  /** A date and time, until when travellers may answer. */
  finished_at?: string
}

/** A traveller's advice on a place. */
export interface InsiderTipRecord {
  review_id: number
  /** The same tip by its own name. */
  tips_id: number
  title: string
  content: string
  user_name: string
  user_avatar: string
  user_contribution: number
  created_at_formatted: string
  like_count: number
  is_liked: boolean
  is_trending: boolean
  is_enable_report: 1 | 0
  files: ReviewFile[]
  source?: string
  place_name?: string
}

export interface InsiderTipList {
  suggestion: InsiderTipRecord[]
  tips_total: number
}

/** The traveller's own photos of one place or experience. */
export interface PhotoGroupRecord {
  /** The place's or the experience's. */
  reference_id: number
  place_id: number
  source: 'experience' | 'destination'
  name: string
  address: string
  thumbnail?: string
  image_source: 'foursquare' | 'kelvaro'
  created_at: string
  files: ReviewFile[]
}

export interface PhotoGroupList extends Page {
  photos: PhotoGroupRecord[]
}

/** A review or a tip among the traveller's own. Tips have a title and no rating. */
export interface ContributionRecord {
  reviews_id?: number
  tips_id?: number
  /** Present when an experience was reviewed. */
  experience_id?: number
  name: string
  main_image?: string
  image_source: 'foursquare' | 'kelvaro'
  created_at: string
  average_rating_value?: number
  title?: string
  text?: string
  file: ReviewFile[]
}

export type ContributionKind = 'review' | 'review_experience' | 'tips'

/** All three kinds come at once, from the same place of each list. */
export type ContributionList = Record<ContributionKind, ContributionRecord[]> &
  Record<`total_${ContributionKind | 'all'}`, number>

export interface PlaceCategory {
  category_id: number
  category_name: string
}

/** What a look-up by address or position finds. Nothing was found without `formatted_address`. */
export interface PlaceAddressRecord {
  formatted_address?: string
  lat?: number
  lng?: number
  postal_code?: string
  country_id?: number
  state_id?: number
  city_id?: number
  city_name?: string
  state_name?: string
  address?: string
}

/** A known place that looks like the one being added. */
export interface SimilarPlace {
  place_id: number
  name: string
  address: string
  image?: string
  /** A storage key only when it says "kelvaro". */
  image_source?: string
}

export interface AmenityGroup {
  group_id: number
  group_name: string
  icon_s3?: string
  icon?: string
  amenities: { amenities_id: number; label: string }[]
}

/** The hours of one weekday, 1 for Monday; "08.00", or empty when it is closed. */
export interface PlaceDayHours {
  day: number
  open_time: string
  close_time: string
}

export interface MoodRecord {
  mood_id: number
  name: string
  /** A full address; `icon_s3` is the storage key. */
  icon?: string
  icon_s3?: string
}

export interface MoodList {
  mood: MoodRecord[]
  show_mood?: 1 | 0
}

/** The stars for one question. */
export interface GivenRating {
  rating_id: number
  /** 1 to 5. */
  rating_value: number
}
