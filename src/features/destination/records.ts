import type { Page } from '../../api/reply'

/** A place as every list of places carries it. */
export interface DestinationRecord {
  place_id: number
  name: string
  address: string
  state_name: string
  /** Kilometres from the traveller's position. */
  distance: number | string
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

/** One of two pictures to choose from. */
interface ThisOrThatOption {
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

/** One card of the suitcase. */
export interface SuitcaseRecommendation extends DestinationRecord {
  guid: string
  /** "1" when the traveller has seen it already. */
  view_status: string
  /** `filename` is a full address when `source` is "foursquare", else a storage key. */
  photos: { photo_id: number; source: 'foursquare' | 'kelvaro'; filename: string }[]
}

export interface SuitcaseList extends Page {
  places: SuitcaseRecommendation[]
}
