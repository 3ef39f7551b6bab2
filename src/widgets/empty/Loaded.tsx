import type { ReactNode } from 'react'
import type { LoadState } from '@/state/useLoadState'
import { LoadFailed } from './LoadFailed'

interface Props {
  /** What `usePagedList`, `useAnswer` or `useLoadState` gives. */
  of: LoadState
  /** Grey shapes in the layout of the coming content. */
  placeholder: ReactNode
  /** The content; for an empty list, the text that says so. */
  children?: ReactNode
}

/**
 * Shows the content once it has loaded. Before that, it shows the placeholder or, after a failure, a button
 * to try again.
 */
export function Loaded({ of, placeholder, children }: Props) {
  if (of.isLoaded) return children
  return of.hasFailed ? <LoadFailed onRetry={of.retry} /> : placeholder
}
