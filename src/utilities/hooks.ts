import { useEffect, useRef, useState } from 'react'
import { AppState } from 'react-native'
import { now } from '@/platform/clock'

/** Runs once, after the component is first shown. */
export function useDidMount(run: () => unknown) {
  useEffect(() => void run(), [])
}

/** Runs each time people come back to the app from another one, or from the system's settings. */
export function useAppReturn(run: () => unknown) {
  const newest = useRef(run)
  newest.current = run
  useEffect(() => {
    let last = AppState.currentState
    const { remove } = AppState.addEventListener('change', (state) => {
      const isBack = state === 'active' && last !== 'active'
      last = state
      if (isBack) newest.current()
    })
    return remove
  }, [])
}

/** Counts seconds down to 0; another `round` starts it again. */
export function useTimer(seconds: number, round = 0) {
  const whole = Math.max(0, seconds || 0)
  const [left, setLeft] = useState(whole)
  useEffect(() => {
    // Reads the clock instead of counting ticks, which stop while the user is in another app.
    const end = now() + whole * 1000
    const tick = () => {
      const rest = Math.max(0, Math.round((end - now()) / 1000))
      if (!rest) clearInterval(timer)
      setLeft(rest)
    }
    const timer = setInterval(tick, 1000)
    setLeft(whole)
    return () => clearInterval(timer)
  }, [round])
  return left
}
