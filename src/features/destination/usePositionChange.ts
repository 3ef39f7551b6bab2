import { useEffect, useRef } from 'react'
import { useSelector } from 'react-redux'
import type { RootState } from '@/state/slices'

/** Runs once the server has got a new position while the screen is open: other things are near now. */
export function usePositionChange(run: () => void) {
  const saved = useSelector((root: RootState) => root.main.savedLocation)
  const known = useRef(saved)
  useEffect(() => {
    if (known.current === saved) return
    known.current = saved
    run()
  }, [saved])
}
