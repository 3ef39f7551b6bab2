import { useDispatch } from 'react-redux'
import { name, type ScreenProps } from '@/navigation/name'
import { service } from '@/navigation/service'
import { replayed } from '@/state/chain'
import { useDidMount } from '@/utilities/hooks'
import { writereview } from '../writereview/actions'
import { usePlaceReview } from '../writereview/usePlaceReview'

declare module '@/navigation/name' {
  interface RouteParams {
    [name.WRITE_REVIEW]: { place_id: number | string }
  }
}

export function useWriteReviewStep1({ params }: ScreenProps<typeof name.WRITE_REVIEW>['route']) {
  const dispatch = useDispatch()
  // For the second step, also when another review was written a moment ago.
  useDidMount(() => void dispatch(replayed(writereview.listRating())))
  return { ...usePlaceReview(params.place_id), onNext: () => service.push(name.RATING, params) }
}
