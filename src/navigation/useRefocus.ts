import { useIsFocused } from '@react-navigation/native'
import { useEffect, useRef } from 'react'
import { useAppReturn, useDidMount } from '@/utilities/hooks'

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

/** Runs each time people see the screen again, after another screen or another app: what it shows may have changed. */
export function useReturn(run: () => void) {
  const isFocused = useIsFocused()
  useRefocus(run)
  useAppReturn(() => isFocused && run())
}

/**
 * Asks for the record that a screen shows when it opens, and once more if the slice holds another when it is in front
 * again: a push message may have opened the same screen above this one.
 */
export function useRecord(record: unknown, ask: () => void) {
  useDidMount(ask)
  useRefocus(() => {
    if (!record) ask()
  })
}
