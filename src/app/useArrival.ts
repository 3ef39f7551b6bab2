import { useEffect } from 'react'
import { useIsHeld } from '@/state/running'

/** Follows what comes from outside, a moment after what is being sent has ended: its answer may close a screen first. */
export function useArrival(follow: () => void, arrived: unknown[]) {
  const isHeld = useIsHeld()
  useEffect(() => {
    if (isHeld) return
    const timer = setTimeout(follow, 200)
    return () => clearTimeout(timer)
  }, [...arrived, isHeld])
}
