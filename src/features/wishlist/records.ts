import type { Page } from '@/api/reply'
import type { DestinationRecord } from '@/features/contribution/destination/records'
import type { ExperienceListItem } from '@/features/experience/records'

/** Where a picture lies: "foursquare" marks a full address, anything else a storage key. */
type Source = DestinationRecord['image_source']

export interface WishlistCollection {
  collection_id: number
  name: string
  total: number
  /** Empty while the collection is. */
  main_image: string
  image_source: Source
}

export interface CollectionList extends Page {
  collections: WishlistCollection[]
}

export interface WishlistCitySummary {
  city_id: number
  city_name: string
  total: number
  main_image: string
  source: Source
}

/** A page of saved experiences or places. The fields below come only for a collection, not for a city. */
interface CollectionContents extends Page {
  share_link?: string
  /** Whether the user has a copy of this shared collection; `collection_id` is the copy's id. */
  has_saved?: boolean
  collection_id?: number
  /** The shared collection itself. */
  origin_collection?: { collection_id: number; name: string }
}

export interface SavedExperiences extends CollectionContents {
  experiences: ExperienceListItem[]
}

export interface SavedDestinations extends CollectionContents {
  destinations: DestinationRecord[]
}

/** Asks for what one city or one collection holds. */
export interface WishlistQuestion {
  city_id?: number
  collection_id?: number | string
  /** The collection is somebody else's, opened by its link. */
  is_copy?: 1
  page?: number
  limit: number
}

/** Saves an item to a collection; without one it removes the item. */
export interface WishlistEntry {
  experience_id?: number | string
  place_id?: number | string
  /** Sent only for places: "1" saves, "0" removes. */
  active?: '1' | '0'
  collection_id?: number
}
