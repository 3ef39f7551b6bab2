import { useEffect } from 'react'
import type { name, ScreenProps } from '@/navigation/name'
import { SavedItems } from '../savedItems/SavedItems'
import { useSavedItems } from '../savedItems/useSavedItems'

declare module '@/navigation/name' {
  interface RouteParams {
    [name.WISHLIST_BY_CITY]: { from: 'by_city'; city_id: number }
  }
}

export default function WishlistByCity({ route }: ScreenProps<typeof name.WISHLIST_BY_CITY>) {
  const saved = useSavedItems({ city_id: route.params.city_id })
  useEffect(saved.load, [])
  return <SavedItems saved={saved} />
}
