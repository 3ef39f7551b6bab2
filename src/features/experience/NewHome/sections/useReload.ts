import { useEffect, useRef } from 'react'
import { useAppEvent } from '@/widgets/events'

/**
 * Loads a section when it is first shown, when the traveller's position is known and when the home is refreshed. What
 * falls together, as all of it does at the start, makes one request.
 */
export function useReload(load: () => void, isLocationSaved = false, isWanted = true) {
  const latest = useRef(load)
  latest.current = load
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined)
  const loadSoon = () => {
    clearTimeout(timer.current)
    timer.current = setTimeout(() => latest.current())
  }
  useEffect(() => {
    if (isWanted) loadSoon()
  }, [isLocationSaved])
  useAppEvent('REFRESH_HOME', loadSoon)
  useEffect(() => () => clearTimeout(timer.current), [])
}
