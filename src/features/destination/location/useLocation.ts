import { useEffect, useState } from 'react'
import { useDispatch } from 'react-redux'
import { translator } from '@/i18n'
import { location } from '@/platform/location'
import { showMessageError } from '@/utilities/messages'
import { sendPosition } from './sendPosition'
import { useRefusal } from './useRefusal'

/** Read while the splash screen shows, so that the home opens with the permission bar and doesn't jump. */
let isRefused = false
location.isRefused().then(
  (answer) => {
    isRefused = answer
  },
  () => undefined,
)

/** The traveller's position: asked for at once, and again from the bar that shows if it is off or refused. */
export function useLocation(onSaved?: () => void) {
  const dispatch = useDispatch()
  const refused = useRefusal()
  const [showPermissionBar, setShowPermissionBar] = useState<boolean | null>(isRefused || null)
  const [isLocationSaved, setLocationSaved] = useState(false)

  const send = () =>
    sendPosition(dispatch, () => {
      setLocationSaved(true)
      onSaved?.()
    })
  function granted() {
    setShowPermissionBar(false)
    // Without a position the home works as well.
    send().catch(() => undefined)
  }

  async function checkLocationPermission() {
    const isGranted = (await location.isEnabled()) && (await location.requestPermission()) === 'granted'
    if (isGranted) granted()
    else setShowPermissionBar(true)
  }
  useEffect(() => void checkLocationPermission().catch(() => setShowPermissionBar(true)), [])

  /** Runs on every return to the app. It opens no permission dialog: closing one is a return, too. */
  async function checkAgain() {
    if (await location.isRefused()) return setShowPermissionBar(true)
    await send()
    setShowPermissionBar(false)
  }

  async function askLocationAgain() {
    try {
      const answer = await location.requestPermission()
      if (answer === 'granted') granted()
      else refused(answer)
    } catch {
      showMessageError(translator.t('cannot_access_location'))
    }
  }
  return { showPermissionBar, isLocationSaved, checkAgain, askLocationAgain }
}
