import type { FlashListRef } from '@shopify/flash-list'
import { useLayoutEffect, useRef } from 'react'

/** Gives the list its `ref`. Old results stay where they are while new ones load; these are read from the first on. */
export function useTopOfResults(answered: { page?: number } | undefined) {
  const scroller = useRef<FlashListRef<unknown>>(null)
  useLayoutEffect(() => {
    if (answered?.page === 1) scroller.current?.scrollToOffset({ offset: 0, animated: false })
  }, [answered])
  return scroller
}
