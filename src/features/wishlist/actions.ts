import type { ExperienceListItem } from '@/features/experience/records'
import { feature, sendData, type With } from '@/state/feature'
import { paginationLimit } from '@/state/heldList'
import { everything } from '@/state/persistence'
import type { Status } from '@/state/slices'
import { types } from '@/state/types'
import type {
  CollectionList,
  SavedDestinations,
  SavedExperiences,
  WishlistCitySummary,
  WishlistEntry,
  WishlistQuestion,
} from './records'

interface Wishlist {
  message: unknown
  statusWishlistExperience: Status
  statusWishlistDestination: Status
  statusWishlistSummaryByCity?: Status
  statusAddWishlist: Status
  wishlistExperience: {
    meta: { start: number; length: number; totalItem?: number }
    data?: ExperienceListItem[]
  }
}

const initial: Wishlist = {
  message: '',
  statusWishlistExperience: '',
  statusWishlistDestination: '',
  statusAddWishlist: '',
  wishlistExperience: { meta: { start: 1, length: paginationLimit, totalItem: 0 }, data: [] },
}

declare module '@/state/slices' {
  interface Slices {
    wishlist: Wishlist
  }
}

type Id = number | string

interface Paged {
  page: number
  limit: number
}

/** The screens hold what they show; the slice knows how the requests stand. */
const { creators, register } = feature({
  key: 'wishlist',
  initial,
  stored: everything,
  rows: (request) => ({
    wishlistExperienceList: request<With<WishlistQuestion>, SavedExperiences>({
      type: types.GET_WISHLIST_EXPERIENCE_LIST,
      endpoint: 'GetWishlistExperienceList',
      status: 'statusWishlistExperience',
      send: sendData,
      keep: ({ data }) => ({
        wishlistExperience: {
          meta: { start: 0, length: paginationLimit, totalItem: data?.total },
          data: data?.experiences,
        },
      }),
    }),
    wishlistDestinationList: request<With<WishlistQuestion>, SavedDestinations>({
      type: types.GET_WISHLIST_DESTINATION_LIST,
      endpoint: 'GetWishlistDestinationList',
      status: 'statusWishlistDestination',
      send: sendData,
    }),
    wishlistDestinationListMore: request<With<WishlistQuestion>, SavedDestinations>({
      type: types.GET_WISHLIST_DESTINATION_LIST_MORE,
      endpoint: 'GetWishlistDestinationList',
      status: 'statusWishlistDestination',
      send: sendData,
    }),
    getCollectionList: request<With<Paged>, CollectionList>({
      type: types.GET_COLLECTION_LIST,
      endpoint: 'GetCollectionList',
      send: sendData,
    }),
    getCollectionListMore: request<With<Paged>, CollectionList>({
      type: types.GET_COLLECTION_LIST_MORE,
      endpoint: 'GetCollectionList',
      send: sendData,
    }),
    getCollectionSummary: request<With<Paged>, CollectionList>({
      type: types.GET_COLLECTION_SUMMARY,
      endpoint: 'GetCollectionSummary',
      send: sendData,
    }),
    wishlistSummaryByCity: request<never, { data: WishlistCitySummary[] }>({
      type: types.WISHLIST_SUMMARY_BY_CITY,
      endpoint: 'WishlistSummaryByCity',
      status: 'statusWishlistSummaryByCity',
      send: () => ({ start: 0, length: 1000 }),
    }),
    /** A new collection with its first thing in it. */
    addCollection: request<With<Pick<WishlistEntry, 'experience_id' | 'place_id'> & { name: string }>>({
      type: types.ADD_COLLECTION,
      endpoint: ({ data }) => (data.experience_id ? 'AddCollectionExperience' : 'AddCollection'),
      send: sendData,
    }),
    editCollection: request<With<{ collection_id: Id; name: string }>, { message: string }>({
      type: types.EDIT_COLLECTION,
      endpoint: 'EditCollection',
      send: sendData,
    }),
    deleteCollection: request<With<{ collection_id: Id }>, { message: string }>({
      type: types.DELETE_COLLECTION,
      endpoint: 'DeleteCollection',
      send: sendData,
    }),
    addWishlist: request<With<WishlistEntry>, { message: string }>({
      type: types.ADD_WISHLIST,
      endpoint: ({ data }) => (data.experience_id ? 'AddWishlistExperience' : 'AddWishlistDestination'),
      status: 'statusAddWishlist',
      send: sendData,
    }),
    copyCollection: request<With<{ collection_id: Id }>, { collection?: number }>({
      type: types.COPY_COLLECTION,
      endpoint: 'CopyCollection',
      once: true,
      send: sendData,
    }),
  }),
})

export const wishlist = creators
export const wishlistSlice = register()
