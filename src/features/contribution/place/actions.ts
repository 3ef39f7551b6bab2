import { feature, sendData, type With } from '@/state/feature'
import { only } from '@/state/persistence'
import { types } from '@/state/types'
import type { AmenityGroup, MoodList, PlaceAddressRecord, PlaceCategory, SimilarPlace } from '../records'
import { addPlaceForm } from './form'
import { initial, type PlaceStep1, type PlaceStep2, type PlaceStep3, type PlaceSteps } from './slice'

/** A response that contains only a list. */
interface ListOf<Item> {
  data: Item[]
}

const { creators, register } = feature({
  key: 'place',
  initial,
  stored: only('step1', 'step2', 'step3'),
  keptOnStartAnew: ['step1', 'step2', 'step3'],
  rows: (request, setter) => ({
    getMasterCategori: request<never, ListOf<PlaceCategory>>({
      type: types.GET_LIST_CATEGORY,
      endpoint: 'GetMasterCategory',
    }),
    getSubCategory: request<With<{ parent_id: number }>, ListOf<PlaceCategory>>({
      type: types.GET_LIST_SUB_CATEGORY,
      endpoint: 'GetSubCategory',
      timing: { latest: true },
      send: sendData,
    }),
    searchPlace: request<With<{ keyword: string }>, { address: string[] }>({
      type: types.SEARCH_PLACE,
      endpoint: 'SeacrhLocation',
      timing: { debounce: 500, latest: true },
      send: sendData,
    }),
    searchPlaceAddress: request<With<{ address: string }>, PlaceAddressRecord>({
      type: types.SEARCH_BY_ADDRESS_PLACE,
      endpoint: 'SeacrhAddress',
      timing: { latest: true },
      send: sendData,
    }),
    searchPlaceLatlong: request<With<{ lat: number; lng: number }>, PlaceAddressRecord>({
      type: types.SEARCH_BY_LATLONG_PLACE,
      endpoint: 'SeacrhLatLong',
      timing: { latest: true },
      send: sendData,
    }),
    getListAmenities: request<With<{ category_id: string }>, { groups: AmenityGroup[] }>({
      type: types.GET_LIST_AMENITIES,
      endpoint: 'ListAmenities',
      send: sendData,
    }),
    /** Loads the moods that a place or an experience can suit. */
    getMoodList: request<never, MoodList>({
      type: types.GET_MOOD,
      endpoint: 'MoodList',
      timing: { debounce: 100, latest: true },
    }),
    searchPlaceSimilar: request<With<{ name: string; lat?: number; lng?: number }>, ListOf<SimilarPlace>>({
      type: types.SEARCH_SIMILAR_PLACE,
      endpoint: 'SeacrhSimilar',
      coversApp: true,
      send: sendData,
    }),

    setStep1: setter<With<PlaceStep1>>(types.ADD_PLACE_STEP_1, (_, { data }) => ({
      step1: data,
      status: '',
    })),
    setStep2: setter<With<PlaceStep2>>(types.ADD_PLACE_STEP_2, (_, { data }) => ({
      step2: data,
      status: '',
    })),
    setStep3: setter<With<PlaceStep3>>(types.ADD_PLACE_STEP_3, (_, { data }) => ({
      step3: data,
      status: '',
    })),
    clearDataPlace: setter(types.CLEAR_DATA_ADD_PLACE, () => initial),
    /** Sends what the three steps have gathered. */
    addPlace: request<With<PlaceSteps>, { place_id: number }>({
      type: types.ADD_PLACE,
      endpoint: 'CreatePlace',
      coversApp: true,
      addsOne: true,
      status: 'status',
      send: ({ data }) => addPlaceForm(data),
    }),
  }),
})

export const place = creators
export const placeSlice = register()
