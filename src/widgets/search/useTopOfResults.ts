import type { FlashListRef } from '@shopify/flash-list'
import { useLayoutEffect, useRef } from 'react'

/**
 * Returns the `ref` for a list of search results. Old results keep their position while new ones load; once
 * those are there, the list goes back to its top.
 */
export function useTopOfResults(answered: { page?: number } | undefined) {
  const scroller = useRef<FlashListRef<unknown>>(null)
  useLayoutEffect(() => {
    if (answered?.page === 1) scroller.current?.scrollToOffset({ offset: 0, animated: false })
  }, [answered])
  return scroller
}
