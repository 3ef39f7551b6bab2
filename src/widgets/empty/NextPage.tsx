import { tw } from '../../theme'
import { ActivityIndicator } from '../base/ActivityIndicator'
import { LoadFailed } from './LoadFailed'

interface Props {
  of: { isLoadingMore: boolean; hasFailedMore: boolean; more(): void }
}

/** Below the rows of a list: its next page is on its way, or did not come. */
export function NextPage({ of }: Props) {
  if (of.isLoadingMore) return <ActivityIndicator unFull boxProps={{ style: tw`py-6` }} />
  return of.hasFailedMore && <LoadFailed onRetry={() => of.more()} />
}
