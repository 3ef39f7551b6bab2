import { useRef } from 'react'

/** How a load stands, for what is drawn in the place of its content. */
export interface LoadState {
  /** An answer has been accepted: only now is "nothing there" the truth. */
  isLoaded: boolean
  /** The last try has brought no answer, and no other runs. */
  hasFailed: boolean
  /** Asks the same again. */
  retry(): void
}

/** That of a load whose outcome a slice keeps, given its status and what the screen asks with. */
export function useLoadState(status: string, retry: () => void): LoadState {
  // Before this screen has asked, the status tells of another one's visit.
  const hasAsked = useRef(false)
  if (status === 'loading') hasAsked.current = true
  return {
    isLoaded: hasAsked.current && status === '',
    hasFailed: hasAsked.current && (status === 'fail' || status === 'error'),
    retry,
  }
}
