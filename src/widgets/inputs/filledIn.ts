import { createContext, useContext, useRef } from 'react'

/** Whether somebody has filled in something on the screen around: then it is not begun anew. */
export const FilledIn = createContext({ current: false })

/** Inputs call this with what people fill in. */
export function useFilledIn() {
  const isFilledIn = useContext(FilledIn)
  return useRef(() => {
    isFilledIn.current = true
  }).current
}
