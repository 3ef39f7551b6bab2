import { feature } from '@/state/feature'
import { hasNext, heldList, noList, paginationLimit } from '@/state/heldList'
import { only } from '@/state/persistence'
import type { Status } from '@/state/slices'
import { types } from '@/state/types'
import type { PhotoGroupList, PhotoGroupRecord } from '../records'

const initial = {
  message: '' as unknown,
  statusMyPhoto: '' as Status,
  statusMyPhotoMore: '' as Status,
  myPhoto: noList<PhotoGroupRecord>(),
}

declare module '@/state/slices' {
  interface Slices {
    myPhoto: typeof initial
  }
}

const { creators, register } = feature({
  key: 'myPhoto',
  initial,
  stored: only('myPhoto'),
  rows: (request) => ({
    getMyPhoto: request<never, PhotoGroupList>({
      type: types.GET_MYPHOTO,
      endpoint: 'ProfileFile',
      status: 'statusMyPhoto',
      resets: { statusMyPhotoMore: '' },
      send: () => ({ page: 1, limit: paginationLimit }),
      keep: ({ data }) => ({ myPhoto: heldList(data, data?.photos) }),
    }),
    getMyPhotoMore: request<never, PhotoGroupList>({
      type: types.GET_MYPHOTO_MORE,
      endpoint: 'ProfileFile',
      status: 'statusMyPhotoMore',
      timing: { cancelTypes: [types.GET_MYPHOTO] },
      guard: (_, { myPhoto }) => hasNext(myPhoto.myPhoto, myPhoto.statusMyPhoto, myPhoto.statusMyPhotoMore),
      send: (_, { myPhoto }) => ({ page: myPhoto.myPhoto.meta.nextPage, limit: paginationLimit }),
      keep: ({ data }, { myPhoto }) => ({
        myPhoto: heldList(data, [...myPhoto.data, ...(data?.photos ?? [])]),
      }),
    }),
  }),
})

export const myPhoto = creators
export const myPhotoSlice = register()
