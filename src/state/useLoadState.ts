import { useEffect, useRef } from 'react'
import { useSelector } from 'react-redux'
import { RequestStatus, type RootState, type Status } from './slices'

/** Tells a screen whether to show its content, a placeholder, or that the content could not be loaded. */
export interface LoadState {
  isLoading: boolean
  /** A response was accepted. Before that, an empty list doesn't mean that there is nothing. */
  isLoaded: boolean
  /** The last request has failed, and no new one is running. */
  hasFailed: boolean
  retry(): void
}

/** For a request whose response a slice keeps: `statusOf` reads its status there, `retry` sends it again. */
export function useLoadState(statusOf: (root: RootState) => Status, retry: () => void): LoadState {
  const status = useSelector(statusOf)
  // Until this screen sends the request, the status is that of another screen's request.
  const hasAsked = useRef(false)
  // "Try Again" on a broken screen has cleared the slice: a screen that is not rebuilt loads its data again.
  const timesStartedAnew = useSelector((root: RootState) => root.main.timesStartedAnew)
  const known = useRef(timesStartedAnew)
  useEffect(() => {
    if (known.current !== timesStartedAnew) retry()
    known.current = timesStartedAnew
  }, [timesStartedAnew])
  const isLoading = status === RequestStatus.LOADING
  if (isLoading) hasAsked.current = true
  return {
    isLoading,
    isLoaded: hasAsked.current && !status,
    hasFailed: hasAsked.current && !!status && !isLoading,
    retry,
  }
}
