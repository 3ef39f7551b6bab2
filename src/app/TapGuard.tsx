import { useEffect, useState } from 'react'
import { name } from '@/navigation/name'
import { container } from '@/navigation/service'
import { DoubleTapShield } from '@/widgets/overlays/TapShield'

/** No tap leads away from these: the app does so itself when it starts. The tabs stand alone until one of them shows. */
const untapped: (string | undefined)[] = [name.SPLASHSCREEN, name.MAIN]

/** Shields every screen that a tap may have brought to the front. */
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
