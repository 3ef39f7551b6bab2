import { useEffect } from 'react'
import { container, service } from '@/navigation/service'

/** For a panel that asks about the current screen: a link or a push message may open another one. */
export function CloseOnNavigation({ onLeave }: { onLeave(): void }) {
  useEffect(() => {
    const asked = service.getCurrentKey()
    return container.addListener('state', () => {
      if (service.getCurrentKey() !== asked) onLeave()
    })
  }, [])
  return null
}
