import { memo } from 'react'
import { Typography } from '@/widgets/text/Typography'
import type { ReviewRecord } from '../records'
import { ReviewCard, type ReviewPresses } from './ReviewCard'

interface Props extends ReviewPresses {
  item: ReviewRecord
  /** "experience" where an experience was reviewed; else a destination was. */
  screen?: string
  /** What was reviewed belongs to the user, who may answer. */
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
