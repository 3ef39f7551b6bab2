import { useEffect } from 'react'
import { container, service } from '@/navigation/service'

/**
 * For a panel of the whole app that asks about the current screen: `onLeave` closes it when a link or a push
 * message opens another screen.
 */
export function WithScreen({ onLeave }: { onLeave(): void }) {
  useEffect(() => {
    const asked = service.getCurrentKey()
    return container.addListener('state', () => {
      if (service.getCurrentKey() !== asked) onLeave()
    })
  }, [])
  return null
}
