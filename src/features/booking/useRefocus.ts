import { useIsFocused } from '@react-navigation/native'
import { useEffect, useRef } from 'react'

/** Runs each time the screen is in front again, not when it first opens. */
export function useRefocus(run: () => void) {
  const isFocused = useIsFocused()
  const wasCovered = useRef(false)
  useEffect(() => {
    if (!isFocused) wasCovered.current = true
    else if (wasCovered.current) {
      wasCovered.current = false
      run()
    }
  }, [isFocused])
}
