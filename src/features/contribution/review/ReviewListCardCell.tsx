import { memo } from 'react'
import { View } from 'react-native'
import { tw } from '@/theme'
import { Typography } from '@/widgets/text/Typography'
import type { ReviewRecord } from '../records'
import { ReviewCard, type ReviewPresses } from './ReviewCard'

interface Props extends ReviewPresses {
  item: ReviewRecord
  /** The list has the reviews of all experiences of one organizer, not those of a destination. */
  isReviewListMerchant?: boolean
}

/** One review in the list of all reviews of a destination or an organizer. */
export const ReviewListCardCell = memo(({ isReviewListMerchant = false, ...props }: Props) => (
  <ReviewCard
    {...props}
    isExperience={isReviewListMerchant}
    withPoints={isReviewListMerchant}
    withReplies={isReviewListMerchant}
    canReport={props.item.is_enable_report === 1}
    canReply={!!props.item.can_reply}
  >
    {isReviewListMerchant && (
      <View style={tw`gap-1`}>
        <Typography type="Small-Semibold">{props.item.experience_name}</Typography>
        {!!props.item.slot && (
          <Typography type="xSmall-Regular" color="black40">{`Slot: ${props.item.slot}`}</Typography>
        )}
      </View>
    )}
  </ReviewCard>
))
