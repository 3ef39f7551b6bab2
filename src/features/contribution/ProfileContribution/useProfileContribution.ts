import { useState } from 'react'
import { useDispatch, useSelector } from 'react-redux'
import { selectors } from '@/state/selectors'
import { useLoadState } from '@/state/useLoadState'
import { useDidMount } from '@/utilities/hooks'
import { myContribution } from '../mycontribution/actions'
import type { ContributionKind } from '../records'

export function useProfileContribution() {
  const dispatch = useDispatch()
  const [from, setFrom] = useState<ContributionKind>('review')
  const [fetched, setFetched] = useState<ContributionKind[]>([from])
  const lists = {
    review: useSelector(selectors.contributionReview),
    review_experience: useSelector(selectors.contributionReviewExperience),
    tips: useSelector(selectors.contributionTips),
  }

  const ask = (kind: ContributionKind) => void dispatch(myContribution.profileContribution({ from: kind }))
  const onRefresh = () => ask(from)
  const onMore = () => void dispatch(myContribution.profileContributionMore({ from }))
  useDidMount(onRefresh)

  /** Loads a list when it is first chosen. Until the response comes, it shows its stored entries. */
  function onSelect(kind: ContributionKind) {
    setFrom(kind)
    if (fetched.includes(kind)) return
    setFetched([...fetched, kind])
    ask(kind)
  }

  return {
    from,
    list: lists[from].data,
    totals: {
      review: useSelector(selectors.totalReview),
      review_experience: useSelector(selectors.totalReviewExperience),
      tips: useSelector(selectors.totalTips),
    },
    load: useLoadState((root) => root.myContribution.statusContribution, onRefresh),
    nextPage: useLoadState((root) => root.myContribution.statusContributionMore, onMore),
    ...{ onSelect, onRefresh, onMore },
  }
}
