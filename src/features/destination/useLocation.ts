import { useEffect, useState } from 'react'
import { useDispatch } from 'react-redux'
import { translator } from '../../i18n'
import { location } from '../../platform/location'
import { showMessageError } from '../../utilities/messages'
import { sendPosition } from './sendPosition'
import { useRefusal } from './useRefusal'

/** Known before the home is first drawn, since its code is fetched behind the splash: the bar need not push it down. */
let isRefused = false
location.isRefused().then(
  (answer) => {
    isRefused = answer
  },
  () => undefined,
)

/** The traveller's position: asked for once, and again from the bar that shows where it is off or refused. */
export function useLocation() {
  const dispatch = useDispatch()
  const refused = useRefusal()
  const [showPermissionBar, setShowPermissionBar] = useState<boolean | null>(isRefused || null)
  const [isLocationSaved, setLocationSaved] = useState(false)

  function granted() {
    setShowPermissionBar(false)
    // Without a position the home works as well.
    sendPosition(dispatch, () => setLocationSaved(true)).catch(() => undefined)
  }

  async function checkLocationPermission() {
    const isGranted = (await location.isEnabled()) && (await location.requestPermission()) === 'granted'
    if (isGranted) granted()
    else setShowPermissionBar(true)
  }
  const check = () => void checkLocationPermission().catch(() => setShowPermissionBar(true))
  useEffect(check, [])

  async function askLocationAgain() {
    try {
      const answer = await location.requestPermission()
      if (answer === 'granted') granted()
      else refused(answer)
    } catch {
      showMessageError(translator.t('cannot_access_location'))
    }
  }
  return { showPermissionBar, isLocationSaved, check, askLocationAgain }
}
