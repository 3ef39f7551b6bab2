import { useEffect } from 'react'
import { container } from '@/navigation/service'
import { front } from '@/state/front'

/**
 * Stands in what the whole app shares but what asks about the screen in front: when a link or a push message opens
 * another one, the question goes.
 */
export function WithScreen({ onLeave }: { onLeave(): void }) {
  useEffect(() => {
    const asked = front.current()
    return container.addListener('state', () => {
      if (front.current() !== asked) onLeave()
    })
  }, [])
  return null
}
