import { useEffect } from 'react'
import { useAnswer } from '@/state/useAnswer'
import { usePagedList } from '@/state/usePagedList'
import { useAppEvent } from '@/widgets/events'
import { wishlist } from '../actions'
import type { CollectionList, WishlistCitySummary, WishlistCollection } from '../records'

/** So high that practically all collections come on the first page. */
const limit = 1000

export function useWishlistNew() {
  const collections = usePagedList<WishlistCollection, CollectionList, { page?: number }>(
    ({ page = 1 }, callbacks, isMore) =>
      (isMore ? wishlist.getCollectionListMore : wishlist.getCollectionSummary)({
        data: { page, limit },
        ...callbacks,
      }),
    (data) => data.collections,
  )
  const cities = useAnswer<{ data: WishlistCitySummary[] }>(wishlist.wishlistSummaryByCity)

  function onRefreshWishlist() {
    collections.load({})
    cities.load()
  }
  useEffect(onRefreshWishlist, [])
  useAppEvent('REFRESH_WISHLIST_PAGE', onRefreshWishlist)

  return { collections, cities: { ...cities, items: cities.data?.data ?? [] }, onRefreshWishlist }
}
