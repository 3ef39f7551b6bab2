import { memo } from 'react'
import { Typography } from '@/widgets/text/Typography'
import type { ReviewRecord } from '../records'
import { ReviewCard, type ReviewPresses } from './ReviewCard'

interface Props extends ReviewPresses {
  item: ReviewRecord
  /** "experience" for the review of an experience; missing for that of a destination. */
  screen?: string
  /** The reviewed experience is the user's own: a reply is possible. */
  isOwner?: boolean
}

/** One review among those of one experience or destination. */
export const ReviewListCell = memo(({ screen = '', isOwner = false, ...props }: Props) => (
  <ReviewCard {...props} isExperience={!!screen} canReport={!!props.item.is_enable_report} canReply={isOwner}>
    {!!props.item.slot && (
      <Typography type="xSmall-Regular" color="black40">{`Slot : ${props.item.slot}`}</Typography>
    )}
  </ReviewCard>
))
