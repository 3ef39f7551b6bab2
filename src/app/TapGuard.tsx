import { useEffect, useState } from 'react'
import { container } from '../navigation/service'
import { TapShield } from '../widgets/overlays/TapShield'

const doubleTap = 300

/**
 * The second tap of an impatient thumb must not press what the first one has just brought under it, nor take the focus
 * from a field there.
 */
export function TapGuard() {
  const [isOn, setOn] = useState(false)
  useEffect(() => {
    let shown = container.getCurrentRoute()?.key
    let end: ReturnType<typeof setTimeout>
    const stop = container.addListener('state', () => {
      const current = container.getCurrentRoute()?.key
      if (current === shown) return
      shown = current
      setOn(true)
      clearTimeout(end)
      end = setTimeout(setOn, doubleTap, false)
    })
    return () => {
      clearTimeout(end)
      stop()
    }
  }, [])
  return isOn && <TapShield />
}
