import { useEffect, useRef, useState } from 'react'
import { container } from '../navigation/service'
import { TapShield } from '../widgets'

const doubleTap = 300

/**
 * The second tap of an impatient thumb must not press what the first one has just brought under it, nor take the focus
 * from a field there.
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
  return isOn && <TapShield />
}
