import { useDispatch, useSelector } from 'react-redux'
import { selectors } from '@/state/selectors'
import { useLoadState } from '@/state/useLoadState'
import { tw } from '@/theme'
import { useDidMount } from '@/utilities/hooks'
import { Grey, Shimmer } from '@/widgets/base/Shimmer'
import { ContainerScrollViewWrap } from '@/widgets/containers/ContainerScrollViewWrap'
import { Loaded } from '@/widgets/empty/Loaded'
import { profile } from '../user/actions'
import { BadgeCardPanel } from './BadgeCardPanel'
import { BadgeContributionPanel } from './BadgeContributionPanel'
import { BadgeInfoPanel } from './BadgeInfoPanel'

/** How far the traveller has come by helping others. */
export default function ProfileBadge() {
  const dispatch = useDispatch()
  const badge = useSelector(selectors.userBadge)
  const counts = useSelector(selectors.allActivity)
  const ask = () => void dispatch(profile.profileBadge())
  useDidMount(ask)
  const load = useLoadState((root) => root.profile.statusProfileBadge, ask)
  const isKnown = Object.keys(badge).length > 0
  return (
    <ContainerScrollViewWrap scrollViewStyle={tw`gap-6 p-5`}>
      <Loaded of={{ ...load, isLoaded: isKnown || load.isLoaded }} placeholder={<Placeholder />}>
        <BadgeCardPanel
          id={badge.id}
          badgeLevel={badge.title}
          currentContribute={badge.current_point}
          maxContribute={badge.next_point}
        />
        <BadgeContributionPanel
          totalDestinationReview={counts.reviewDestination}
          totalExperienceReview={counts.reviewExperience}
          totalLive={counts.live_moment}
          totalTips={counts.tips}
        />
      </Loaded>
      <BadgeInfoPanel />
    </ContainerScrollViewWrap>
  )
}

const Placeholder = () => (
  <Shimmer style="gap-4">
    <Grey style="h-[209px] rounded-4" />
    <Grey style="h-[18px] w-3/4 self-center rounded-1" />
    <Grey style="mt-2 h-5 w-2/5 rounded-1" />
    {[1, 2, 3, 4].map((row) => (
      <Grey key={row} style="h-6 rounded-2" />
    ))}
  </Shimmer>
)
