import { useEffect } from 'react'
import { useDispatch, useSelector } from 'react-redux'
import { selectors } from '@/state/selectors'
import type { PickedMedia } from '@/utilities/media'
import { writereview } from './actions'

/** The photos and videos of a review or tip while it is written, for `MediaInput`; they go when the screen closes. */
export function useDraftMedia() {
  const dispatch = useDispatch()
  const media = useSelector(selectors.getReviewPhotosVideos)
  useEffect(() => () => void dispatch(writereview.clearReviewPhotosVideos()), [])

  function onChange(next: PickedMedia[]) {
    for (const filePath of media)
      if (!next.includes(filePath)) dispatch(writereview.deleteReviewPhotosVideos({ filePath }))
    for (const obj of next) if (!media.includes(obj)) dispatch(writereview.setReviewPhotosVideos({ obj }))
  }
  return { media, onChange }
}
