import { useEffect, useState } from 'react'
import { name } from '@/navigation/name'
import { container } from '@/navigation/service'
import { DoubleTapShield } from '@/widgets/overlays/TapShield'

/** The app leaves these by itself when it starts, without a tap. `MAIN` is the route until a tab is open. */
const untapped: (string | undefined)[] = [name.SPLASHSCREEN, name.MAIN]

/** Shields each new screen for a moment from the second tap of the double tap that may have opened it. */
export function TapGuard() {
  const [changes, setChanges] = useState(0)
  useEffect(() => {
    let shown = container.getCurrentRoute()
    return container.addListener('state', () => {
      const before = shown
      shown = container.getCurrentRoute()
      if (shown?.key !== before?.key && !untapped.includes(before?.name)) setChanges((count) => count + 1)
    })
  }, [])
  return changes > 0 && <DoubleTapShield key={changes} />
}
