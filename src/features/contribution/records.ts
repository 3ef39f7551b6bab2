import type { Page } from '../../api/reply'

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

/** One review of an experience or a destination. */
export interface ReviewRecord {
  review_id: number
  user_name: string
  user_avatar: string
  user_badge: string
  user_badge_s3?: string
  user_contribution: number
  created_at_formatted: string
  created_at_format: string
  rating: number
  /** The rating of a destination. */
  avg_rating?: number
  slot?: string
  review: string
  text?: string
  files: ReviewFile[]
  point_reviews: string[]
  /** Health measures that the reviewer saw; icons as a storage key and as an address. */
  chse?: { label: string; icon_s3?: string; icon?: string }[]
  reply: ReviewReply[]
  is_enable_report: 1 | 0
  can_reply?: boolean
  source?: string
  place_name?: string
  experience_name?: string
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
