import { createContext, useContext, useRef } from 'react'

/**
 * Whether the user has filled in something on this screen. Then a change of the language does not begin the
 * screen anew, because the input would be lost.
 */
export const FilledIn = createContext({ current: false })

/** Returns the function that inputs call when the user fills in something. */
export function useFilledIn() {
  const isFilledIn = useContext(FilledIn)
  return useRef(() => {
    isFilledIn.current = true
  }).current
}
