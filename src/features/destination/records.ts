import type { Page } from '@/api/reply'
import type { DestinationRecord } from '@/features/contribution/destination/records'

/** A search request: a field that is not set doesn't filter. */
export interface DestinationSearch {
  page?: number
  limit?: number
  query?: string
  /** "trending", "nearby", "rating" and "crowd_level", joined by commas. */
  order?: string
  /** "latitude,longitude" */
  latlng?: string
  rating?: number | string
  has_chse_certificate?: 1 | 0 | boolean
  /** Always the Indonesian word, whatever the app's language. */
  crowd_level?: 'Lengang' | 'Padat' | ''
  category_id?: string
  area_id?: string
}

/** What the traveller has chosen so far; the text of the search is its `keyword`. */
export interface DestinationFilter extends Omit<DestinationSearch, 'page' | 'limit' | 'query'> {
  keyword?: string
  area_name?: string
}

export interface DestinationList extends Page {
  places: DestinationRecord[]
}

export interface DestinationCategory {
  category_id: number
  category_name: string
  /** A full URL; `icon_s3` is the storage key. */
  icon?: string
  icon_s3?: string
}

/** One of two pictures to choose from. */
export interface ThisOrThatOption {
  question_id: number
  category_id: number
  image: string
  name: string
}

export interface ThisOrThatQuestion {
  question_id: number
  categories: ThisOrThatOption[]
}

export type ThisOrThatAnswer = Pick<ThisOrThatOption, 'question_id' | 'category_id'>

/** A place in the suitcase, the list of recommendations for the traveller's mood. */
export interface SuitcaseRecommendation extends DestinationRecord {
  guid: string
  /** "1" when the traveller has seen it already. */
  view_status: string
  /** `filename` is a full URL when `source` is "foursquare", else a storage key. */
  photos: { photo_id: number; source: 'foursquare' | 'kelvaro'; filename: string }[]
}

export interface SuitcaseList extends Page {
  places: SuitcaseRecommendation[]
}

export interface HomeSuitcase {
  suitcase: SuitcaseRecommendation[]
  /** The name of the mood that the places were chosen for. */
  mood: string
}

export interface HomeLists extends HomeSuitcase {
  trending: DestinationRecord[]
  nearby: DestinationRecord[]
  see_more: boolean
}

export interface HealthCenter {
  announcement?: string
  emergency_call?: string
  updated_at?: string
}

export interface AppVersion {
  version?: string
  mandatory?: unknown
  change_log?: string[]
}

export interface ExperienceArea {
  area_id: number
  area_name: string
  image?: string
  image_s3?: string
}
