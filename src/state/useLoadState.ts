import { useEffect, useRef } from 'react'
import { useSelector } from 'react-redux'
import { RequestStatus, type RootState, type Status } from './slices'

/** How a load stands, for what is drawn in the place of its content. */
export interface LoadState {
  isLoading: boolean
  /** An answer has been accepted: only now is "nothing there" the truth. */
  isLoaded: boolean
  /** The last try has brought no answer, and no other runs. */
  hasFailed: boolean
  /** Asks the same again. */
  retry(): void
}

/** That of a load whose outcome a slice keeps, given its status there and what the screen asks with. */
export function useLoadState(statusOf: (root: RootState) => Status, retry: () => void): LoadState {
  const status = useSelector(statusOf)
  // Before this screen has asked, the status tells of another one's visit.
  const hasAsked = useRef(false)
  // "Try Again" on a broken page has dropped what the slice held; this screen may have gone on.
  const round = useSelector((root: RootState) => root.main.round)
  const known = useRef(round)
  useEffect(() => {
    if (known.current !== round) retry()
    known.current = round
  }, [round])
  const isLoading = status === RequestStatus.LOADING
  if (isLoading) hasAsked.current = true
  return {
    isLoading,
    isLoaded: hasAsked.current && !status,
    hasFailed: hasAsked.current && !!status && !isLoading,
    retry,
  }
}
