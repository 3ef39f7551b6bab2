import type { ReactNode } from 'react'
import type { LoadState } from '@/state/useLoadState'
import { LoadFailed } from './LoadFailed'

interface Props {
  /** What `usePagedList`, `useAnswer` or `useLoadState` gives. */
  of: LoadState
  /** Grey shapes in the layout of what comes. */
  placeholder: ReactNode
  /** The content, or for a list what it says when it is empty. */
  children?: ReactNode
}

/** What has been loaded; before that its placeholder, or that it failed, with another try. */
export function Loaded({ of, placeholder, children }: Props) {
  if (of.isLoaded) return children
  return of.hasFailed ? <LoadFailed onRetry={of.retry} /> : placeholder
}
