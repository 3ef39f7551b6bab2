import { useAnswer } from '@/state/useAnswer'
import { tw } from '@/theme'
import { useDidMount } from '@/utilities/hooks'
import { Grey, Shimmer } from '@/widgets/base/Shimmer'
import { ContainerScrollViewWrap } from '@/widgets/containers/ContainerScrollViewWrap'
import { Loaded } from '@/widgets/empty/Loaded'
import type { BadgeReply } from '../records'
import { profile } from '../user/actions'
import { BadgeCardPanel } from './BadgeCardPanel'
import { BadgeContributionPanel } from './BadgeContributionPanel'
import { BadgeInfoPanel } from './BadgeInfoPanel'

/** The user's badge, and the contributions that count for it. */
export default function ProfileBadge() {
  const answer = useAnswer<BadgeReply>(profile.profileBadge)
  useDidMount(answer.load)
  const badge = answer.data?.user_badge
  return (
    <ContainerScrollViewWrap scrollViewStyle={tw`gap-6 p-5`}>
      <Loaded of={answer} placeholder={<Placeholder />}>
        <BadgeCardPanel
          id={badge?.id}
          badgeLevel={badge?.title}
          currentContribute={badge?.current_point}
          maxContribute={badge?.next_point}
        />
        <BadgeContributionPanel
          totalDestinationReview={answer.data?.review ?? 0}
          totalExperienceReview={answer.data?.review_experience ?? 0}
          totalLive={answer.data?.live_moment ?? 0}
          totalTips={answer.data?.tips ?? 0}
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
