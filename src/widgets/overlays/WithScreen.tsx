import { useEffect } from 'react'
import { container, service } from '@/navigation/service'

/**
 * Stands in what the whole app shares but what asks about the screen in front: when a link or a push message opens
 * another one, the question goes.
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
