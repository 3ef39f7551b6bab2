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

/** Runs each time the screen shows again, after another screen or another app: its data may have changed. */
export function useReturn(run: () => void) {
  const isFocused = useIsFocused()
  useRefocus(run)
  useAppReturn(() => isFocused && run())
}

/**
 * Loads the record that a screen shows. The slice holds only one: after a push message has opened the same
 * screen above this one, `record` is missing on the way back, and is loaded again.
 */
export function useRecord(record: unknown, ask: () => void) {
  useDidMount(ask)
  useRefocus(() => {
    if (!record) ask()
  })
}
