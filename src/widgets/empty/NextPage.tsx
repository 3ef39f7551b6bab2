import type { LoadState } from '@/state/useLoadState'
import { tw } from '@/theme'
import { ActivityIndicator } from '../base/ActivityIndicator'
import { LoadFailed } from './LoadFailed'

const spinner = <ActivityIndicator unFull boxProps={{ style: tw`py-6` }} />

/** Stands below the rows of a list, and shows that the next page is loading or has failed. */
export const NextPage = ({ of }: { of: Omit<LoadState, 'isLoaded'> }) =>
  of.isLoading ? spinner : of.hasFailed && <LoadFailed onRetry={of.retry} />
