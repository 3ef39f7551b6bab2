import { feature } from '@/state/feature'
import { heldList, noList, paginationLimit } from '@/state/heldList'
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
  rows: (_request, _setter, paged) => ({
    getMyPhoto: paged<never, PhotoGroupList>({
      type: types.GET_MYPHOTO,
      more: types.GET_MYPHOTO_MORE,
      endpoint: 'ProfileFile',
      status: 'statusMyPhoto',
      statusMore: 'statusMyPhotoMore',
      send: () => ({ limit: paginationLimit }),
      next: ({ myPhoto }) => myPhoto.meta.nextPage,
      keep: ({ data }, { myPhoto }, _, isMore) => ({
        myPhoto: heldList(data, [...(isMore ? myPhoto.data : []), ...(data?.photos ?? [])]),
      }),
    }),
  }),
})

export const myPhoto = creators
export const myPhotoSlice = register()
