import { useIsFocused } from '@react-navigation/native'
import { useEffect, useState } from 'react'
import { useDispatch, useStore } from 'react-redux'
import { selectors } from '@/state/selectors'
import type { RootState } from '@/state/slices'
import { detailDestination } from '../destination/actions'

/**
 * The place that a screen is about: the given one, or that from which one came. It is looked at again when another one
 * was opened above the screen, so that the forms which open from here are about it, too.
 */
export function usePlaceInFront(given?: number | string) {
  const dispatch = useDispatch()
  const { getState } = useStore<RootState>()
  const [place_id] = useState<number | string>(() => given ?? selectors.placeId(getState()))
  const isFocused = useIsFocused()
  useEffect(() => {
    if (!isFocused || !place_id || String(selectors.placeId(getState())) === String(place_id)) return
    const data = { place_id }
    dispatch(detailDestination.setPlaceId(data))
    dispatch(detailDestination.getDetail({ data }))
    dispatch(detailDestination.getGeneralDetail({ data }))
  }, [isFocused])
  return place_id
}
