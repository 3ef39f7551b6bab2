import { useRef, useState } from 'react'

/** Goes into a request that the screen waits for. */
export interface Sending {
  onStart(): void
  onDone(): void
}

/**
 * Whether something is being sent. Every request that gets `sending` counts, also one that follows another at once, so
 * that nobody can press in between.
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
  /** Does it unless something is being sent at this moment, drawn or not. */
  const unlessBusy = (send: () => void) => {
    if (!running.current) send()
  }
  return { isBusy, sending, unlessBusy }
}
