import { useEffect } from 'react'
import { detailDestination } from '@/features/contribution/destination/actions'
import type {
  DestinationDetails,
  DestinationGeneral,
  DestinationHighlight,
  DestinationReviews,
  PlaceId,
} from '@/features/contribution/destination/records'
import { markReported, toggleLike } from '@/features/contribution/review/marks'
import { useAnswer } from '@/state/useAnswer'
import { useUserChange } from '@/state/useUserChange'
import { useDidMount } from '@/utilities/hooks'
import { useAppEvent } from '@/widgets/events'
import { useWishlistFlag } from '@/widgets/hearts/useWishlistFlag'
import { shareText } from '@/widgets/overlays/shareText'

export function useDetailSuit(place_id: PlaceId, cb?: () => void) {
  const data = { place_id }
  const general = useAnswer<DestinationGeneral>((callbacks) =>
    detailDestination.getGeneralDetail({ data, ...callbacks }),
  )
  const details = useAnswer<DestinationDetails>((callbacks) =>
    detailDestination.getDetail({ data, ...callbacks }),
  )
  const highlight = useAnswer<DestinationHighlight>((callbacks) =>
    detailDestination.getHighlight({ data, ...callbacks }),
  )
  const reviews = useAnswer<DestinationReviews>((callbacks) =>
    detailDestination.getReview({ data, ...callbacks }),
  )

  useEffect(() => () => cb?.(), [])

  const answers = [highlight, general, details, reviews]
  const load = () => answers.forEach((answer) => void answer.load())
  useDidMount(load)
  useUserChange(load)
  useAppEvent('PLACE_REVIEWED', (about) => {
    if (String(about.place_id) === String(place_id)) answers.forEach((answer) => void answer.refresh())
  })
  useAppEvent('TIP_LIKED', (tip) =>
    highlight.setData((now) => ({
      ...now,
      insider_tips: now.insider_tips.map((each) => toggleLike(each, tip)),
    })),
  )
  useAppEvent('REVIEW_REPORTED', (review) =>
    reviews.setData((now) => ({
      ...now,
      review_list: now.review_list.map((each) => markReported(each, review)),
    })),
  )

  const place = general.data
  const [isSaved, _onSave] = useWishlistFlag('placeId', place_id, place?.is_wishlist)
  return {
    general,
    details,
    highlight,
    reviews,
    isSaved,
    _onSave,
    _doShare: () => shareText(place?.share_link),
  }
}
