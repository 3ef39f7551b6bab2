import { useEffect, useState } from 'react'
import { container } from '../navigation/service'
import { DoubleTapShield } from '../widgets'

/** Shields every screen that has just come in front. */
export function TapGuard() {
  const [changes, setChanges] = useState(0)
  useEffect(() => {
    let shown = container.getCurrentRoute()?.key
    return container.addListener('state', () => {
      const current = container.getCurrentRoute()?.key
      if (current === shown) return
      shown = current
      setChanges((before) => before + 1)
    })
  }, [])
  return changes > 0 && <DoubleTapShield key={changes} />
}
