import { useEffect } from 'react'
import type { name, ScreenProps } from '@/navigation/name'
import { SavedThings } from '../savedThings/SavedThings'
import { useSavedThings } from '../savedThings/useSavedThings'

declare module '@/navigation/name' {
  interface RouteParams {
    [name.WISHLIST_BY_CITY]: { from: 'by_city'; city_id: number }
  }
}

export default function WishlistByCity({ route }: ScreenProps<typeof name.WISHLIST_BY_CITY>) {
  const things = useSavedThings({ city_id: route.params.city_id })
  useEffect(things.load, [])
  return <SavedThings things={things} />
}
