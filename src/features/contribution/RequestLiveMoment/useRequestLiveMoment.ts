import { useEffect, useState } from 'react'
import { useDispatch, useSelector, useStore } from 'react-redux'
import { name, type ScreenProps } from '@/navigation/name'
import { service } from '@/navigation/service'
import { selectors } from '@/state/selectors'
import type { RootState } from '@/state/slices'
import type { PickedMedia } from '@/widgets/media/MediaInput'
import { detailDestination } from '../destination/actions'
import { liveMoment } from '../livemoment/actions'
import { useLiveUpdate } from '../livemoment/useLiveUpdate'
import { usePlaceInFront } from '../rating/usePlaceInFront'

declare module '@/navigation/name' {
  interface RouteParams {
    [name.REQUEST_LIVE_MOMENT]: { live_moment_id: number | string; place_id: number | string }
  }
}

export function useRequestLiveMoment({ params }: ScreenProps<typeof name.REQUEST_LIVE_MOMENT>['route']) {
  const { live_moment_id, place_id } = params
  const dispatch = useDispatch()
  const { getState } = useStore<RootState>()
  const media = useSelector(selectors.liveMomentPhotosVideos)
  const level = useSelector(selectors.liveMomentCrowdLevel)
  const [amenities, setAmenities] = useState<number[]>([])
  const { onSend, ...road } = useLiveUpdate({
    liveMomentId: live_moment_id,
    ratings: [],
    reviewText: null,
    isFullReview: '0',
  })

  usePlaceInFront(place_id)
  useEffect(() => {
    dispatch(liveMoment.clearReview())
    return () => {
      dispatch(liveMoment.setReviewPhotosVideos({ media: [] }))
      if (String(selectors.placeId(getState())) === String(place_id))
        dispatch(detailDestination.clearPlaceId())
    }
  }, [])

  const keepAmenities = () => dispatch(liveMoment.setLiveMomentAmenities({ amenities }))
  return {
    ...road,
    ...{ media, level, amenities, setAmenities },
    canSend: media.length > 0 && level > 0 && amenities.length > 0,
    setMedia: (next: PickedMedia[]) => dispatch(liveMoment.setReviewPhotosVideos({ media: next })),
    setCrowded: (isCrowded: boolean) => dispatch(liveMoment.setCrowdLevel({ level: isCrowded ? 3 : 1 })),
    onSend() {
      keepAmenities()
      onSend()
    },
    onFullReview() {
      keepAmenities()
      service.push(name.REQUEST_LIVE_MOMENT_RATING, { live_moment_id })
    },
  }
}
