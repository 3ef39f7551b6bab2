import type { LoadState } from '@/state/useLoadState'
import { tw } from '@/theme'
import { ActivityIndicator } from '../base/ActivityIndicator'
import { LoadFailed } from './LoadFailed'

const spinner = <ActivityIndicator unFull boxProps={{ style: tw`py-6` }} />

/** Below the rows of a list: its next page is on its way, or did not come. */
export const NextPage = ({ of }: { of: Omit<LoadState, 'isLoaded'> }) =>
  of.isLoading ? spinner : of.hasFailed && <LoadFailed onRetry={of.retry} />
