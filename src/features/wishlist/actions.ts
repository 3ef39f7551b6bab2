import { feature, sendData, type With } from '@/state/feature'
import { types } from '@/state/types'
import type {
  CollectionList,
  SavedDestinations,
  SavedExperiences,
  WishlistCitySummary,
  WishlistEntry,
  WishlistQuestion,
} from './records'

const initial = { message: '' as unknown }

declare module '@/state/slices' {
  interface Slices {
    wishlist: typeof initial
  }
}

type Id = number | string

interface Paged {
  page: number
  limit: number
}

/** The slice keeps no answers: each screen holds what it shows. */
const { creators, register } = feature({
  key: 'wishlist',
  initial,
  rows: (request) => ({
    wishlistExperienceList: request<With<WishlistQuestion>, SavedExperiences>({
      type: types.GET_WISHLIST_EXPERIENCE_LIST,
      endpoint: 'GetWishlistExperienceList',
      status: 'statusWishlistExperience',
      send: sendData,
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
    /** Creates a collection with its first experience or place in it. */
    addCollection: request<With<Pick<WishlistEntry, 'experience_id' | 'place_id'> & { name: string }>>({
      type: types.ADD_COLLECTION,
      endpoint: ({ data }) => (data.experience_id ? 'AddCollectionExperience' : 'AddCollection'),
      addsOne: true,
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
      coversApp: true,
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
      coversApp: true,
      addsOne: true,
      send: sendData,
    }),
  }),
})

export const wishlist = creators
export const wishlistSlice = register()
