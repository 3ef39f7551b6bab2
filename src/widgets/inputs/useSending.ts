import { useRef, useState } from 'react'

/** Goes into a request that the screen waits for. */
export interface Sending {
  onStart(): void
  onDone(): void
}

/**
 * Tells whether a request is running, of all those that get `sending`. It stays busy if one request follows
 * another at once, so that nothing can be pressed in between.
 */
export function useSending() {
  const running = useRef(0)
  const [isBusy, setBusy] = useState(false)
  const [sending] = useState<Sending>(() => {
    const count = (change: number) => {
      running.current += change
      setBusy(running.current > 0)
    }
    return { onStart: () => count(1), onDone: () => count(-1) }
  })
  /** Runs `send` unless a request is running, even if `isBusy` has not been drawn yet. */
  const unlessBusy = (send: () => void) => {
    if (!running.current) send()
  }
  return { isBusy, sending, unlessBusy }
}
