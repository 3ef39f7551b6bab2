import { useIsFocused } from '@react-navigation/native'
import { useEffect, useRef } from 'react'
import { useDispatch, useSelector, useStore } from 'react-redux'
import { detailDestination } from '@/features/contribution/destination/actions'
import type { PlaceId } from '@/features/contribution/destination/slice'
import { selectors } from '@/state/selectors'
import type { RootState } from '@/state/slices'
import { useLoadState } from '@/state/useLoadState'
import { useUserChange } from '@/state/useUserChange'
import { shareText } from '@/utilities/sharing'
import { useWishlistFlag } from '@/widgets/hearts/useWishlistFlag'

export function useDetailSuit(place_id: PlaceId, cb?: () => void) {
  const dispatch = useDispatch()
  const { getState } = useStore<RootState>()
  const isHere = () => String(selectors.placeId(getState())) === String(place_id)
  const isLookedAt = useSelector((root: RootState) => String(selectors.placeId(root)) === String(place_id))
  const isFocused = useIsFocused()
  const hasAsked = useRef(false)
  const data = { place_id }

  const loadPlace = () => dispatch(detailDestination.getGeneralDetail({ data }))
  const loadHighlight = () => dispatch(detailDestination.getHighlight({ data }))
  const loadReviews = () => dispatch(detailDestination.getReview({ data }))
  const loadDetails = () => dispatch(detailDestination.getDetail({ data }))

  // Another place may have been opened from here: then this one is asked for again.
  useEffect(() => {
    if (!isFocused || (isLookedAt && hasAsked.current)) return
    hasAsked.current = true
    dispatch(detailDestination.setPlaceId(data))
    loadDetails()
    loadReviews()
    loadHighlight()
    loadPlace()
  }, [isFocused, isLookedAt])

  // Whether it is saved, which of the tips are liked, and which reviews may be reported.
  useUserChange(() => {
    loadPlace()
    loadHighlight()
    loadReviews()
  })

  useEffect(
    () => () => {
      if (isHere()) dispatch(detailDestination.clearPlaceId())
      cb?.()
    },
    [],
  )

  /** What was known of this place stays while the store holds another one. */
  function useKept<Value>(value: Value | undefined) {
    const kept = useRef(value)
    if (isLookedAt && value) kept.current = value
    return kept.current
  }
  const place = useKept(useSelector(selectors.generalInfo))
  const [isSaved, _onSave] = useWishlistFlag('placeId', place?.place_id, place?.is_wishlist)
  return {
    place,
    placeLoad: useLoadState((root) => root.detailDestinantion.statusGeneral, loadPlace),
    details: useKept(useSelector(selectors.detailDestination)),
    detailsLoad: useLoadState((root) => root.detailDestinantion.statusDetail, loadDetails),
    highlight: useKept(useSelector(selectors.highlightDestination)),
    highlightLoad: useLoadState((root) => root.detailDestinantion.statusHighlight, loadHighlight),
    reviews: useKept(useSelector(selectors.reviewDestination)),
    reviewsLoad: useLoadState((root) => root.detailDestinantion.statusReview, loadReviews),
    isSaved,
    _onSave,
    _doShare: () => shareText(place?.share_link),
  }
}
