import { useEffect, useLayoutEffect, useRef, useState } from 'react'
import { useSelector } from 'react-redux'
import { container } from '../navigation/service'
import { isErrPanelOpen } from '../state/globalSelectors'
import { TapShield } from '../widgets/overlays/TapShield'

const doubleTap = 300

/**
 * The second tap of an impatient thumb must not press what the first one has just brought under it, be it a new screen
 * or the one behind the error panel, nor take the focus from a field there.
 */
export function TapGuard() {
  const [isOn, setOn] = useState(false)
  const end = useRef<ReturnType<typeof setTimeout>>(undefined)
  const guard = () => {
    setOn(true)
    clearTimeout(end.current)
    end.current = setTimeout(setOn, doubleTap, false)
  }

  useEffect(() => {
    let shown = container.getCurrentRoute()?.key
    const stop = container.addListener('state', () => {
      const current = container.getCurrentRoute()?.key
      if (current === shown) return
      shown = current
      guard()
    })
    return () => {
      clearTimeout(end.current)
      stop()
    }
  }, [])

  const isPanelOpen = useSelector(isErrPanelOpen)
  // The panel lets taps through as soon as it begins to fade.
  useLayoutEffect(() => (isPanelOpen ? guard : undefined), [isPanelOpen])
  return isOn && <TapShield />
}
