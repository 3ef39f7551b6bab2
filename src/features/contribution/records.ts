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

/** The author of a review, as its card shows them. */
interface Author {
  user_name: string
  user_avatar: string
  user_badge?: string
  user_badge_s3?: string
  user_contribution: number
}

/** Files of reviews from the outside place directory are full URLs, those of our own reviews storage keys. */
type Source = 'foursquare' | 'kelvaro'

/** One review of an experience or a destination. */
export interface ReviewRecord extends Author {
  review_id: number
  created_at_formatted: string
  files: ReviewFile[]
  is_enable_report: 1 | 0
  source?: Source
  /** From here on, fields that only reviews of destinations have. */
  avg_rating?: number
  text?: string
  place_name?: string
  /** Health measures that the reviewer saw. */
  chse?: ReviewAmenity[]
  /** From here on, fields that only reviews of experiences have. */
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

/** A health measure at a place. `icon_s3` is the storage key of its icon, `icon` the full URL. */
export interface ReviewAmenity {
  amenities_id: number
  label: string
  icon_s3?: string
  icon?: string
}

/** One of the questions for which a destination gets 1 to 5 stars, such as cleanliness. */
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

/** A request for the reviews of a destination: a field that is not set doesn't filter. */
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

/** The response to a new review. Files can be added only if its status is "Published". */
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

/** A reason for a report. With the `input_type` "Text" people describe it in their own words. */
export interface ReportReason {
  report_id: number
  text: string
  input_type: string
}

/** What a traveller has sent from a place: photos, as storage keys, and how crowded it was. */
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

/** The response to a request for a live moment. Without `live_moment`, an earlier request is still open. */
export interface LiveMomentRequest {
  live_moment?: { live_moment_id: number }
  status?: string
  /** The date and time until which travellers can answer. */
  finished_at?: string
}

/** A traveller's advice on a place. */
export interface InsiderTipRecord {
  review_id: number
  /** The same id as `review_id`. */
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
  /** The id of the place or experience. */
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

/** One of the user's own reviews or tips. Tips have a title and no rating. */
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

/** One response has the same page of all three lists, and how many entries there are of each. */
export type ContributionList = Record<ContributionKind, ContributionRecord[]> &
  Record<`total_${ContributionKind | 'all'}`, number>

export interface PlaceCategory {
  category_id: number
  category_name: string
}

/** The result of a search by address or position. Without `formatted_address`, nothing was found. */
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
  /** With "kelvaro" `image` is a storage key, otherwise a full URL. */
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
  /** A full URL; `icon_s3` is the storage key. */
  icon?: string
  icon_s3?: string
}

export interface MoodList {
  mood: MoodRecord[]
  show_mood?: 1 | 0
}

/** The stars that a traveller gives for one `RatingCategory`. */
export interface GivenRating {
  rating_id: number
  /** 1 to 5. */
  rating_value: number
}
