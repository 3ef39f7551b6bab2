import { useRef } from 'react'
import { useDispatch, useSelector } from 'react-redux'
import { translator } from '@/i18n'
import { location } from '@/platform/location'
import { selectors } from '@/state/selectors'
import { showMessageError } from '@/utilities/messages'
import { Loading } from '@/widgets/overlays/Loading'
import { allowLocation } from './allowLocation'
import { sendPosition } from './sendPosition'

/** For what shows the nearest first: it is chosen once the app knows where people are, and they are asked for that. */
export function useNearness(choose: () => void) {
  const dispatch = useDispatch()
  const position = useSelector(selectors.userLocation)
  // By then the screen has been drawn with the position.
  const latest = useRef(choose)
  latest.current = choose
  return async () => {
    if (position?.latitude) return choose()
    // A second tap would take the choice back.
    Loading.show()
    try {
      const answer = await location.awaitPermission()
      if (answer === 'granted') return await sendPosition(dispatch, () => latest.current(), Loading.hide)
      if (answer) allowLocation()
    } catch {
      showMessageError(translator.t('cannot_access_location'))
    }
    Loading.hide()
  }
}
