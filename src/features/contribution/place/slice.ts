import type { Status } from '@/state/slices'
import type { PickedMedia } from '@/utilities/media'
import type { PlaceAddressRecord, PlaceCategory, PlaceDayHours, SimilarPlace } from '../records'

/** The first step of adding a place: what it is, and where. */
export interface PlaceStep1 extends PlaceAddressRecord {
  subCategory: PlaceCategory[]
  place_name: string
  address_detail: string
  desc_address: string
  /** Existing places that may be the same one. */
  data?: SimilarPlace[]
}

interface PlaceRating {
  rating_id: number
  rating_value: number
}

/** The second step: the traveller's own review of the place. */
export interface PlaceStep2 {
  allRating: PlaceRating[]
  reviewText: string
  /** "1" when it was crowded. */
  crowdLevel?: '0' | '1'
  images: PickedMedia[]
  chse: number[]
}

/** The third step: opening hours, facilities, and the moods that the place suits. */
export interface PlaceStep3 {
  openHour: PlaceDayHours[]
  popularHour: PlaceDayHours[]
  selectedAmenities: number[]
  selectedMood: number[]
}

export interface PlaceSteps {
  step1: Partial<PlaceStep1>
  step2: Partial<PlaceStep2>
  step3: Partial<PlaceStep3>
}

export const initial = {
  message: '' as unknown,
  /** The status of the request that adds the place. */
  status: '' as Status,
  ...({ step1: {}, step2: {}, step3: {} } as PlaceSteps),
}

declare module '@/state/slices' {
  interface Slices {
    place: typeof initial
  }
}
