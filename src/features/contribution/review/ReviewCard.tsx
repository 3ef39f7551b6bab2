import { type ReactNode, useState } from 'react'
import { View } from 'react-native'
import { translator } from '@/i18n'
import { tw } from '@/theme'
import { TouchableOpacity } from '@/widgets/base/TouchableOpacity'
import { Typography } from '@/widgets/text/Typography'
import type { ReviewRecord } from '../records'
import { CutText } from './CutText'
import { MediaRow } from './MediaRow'
import { Pills } from './Pills'
import { Points } from './Points'
import { Replies } from './Replies'
import { ReplyReviewCell } from './ReplyReviewCell'
import { ReviewInfoCell } from './ReviewInfoCell'
import { ReviewReportCell } from './ReviewReportCell'

/** Called when people press a review, or a part of it. */
export interface ReviewPresses {
  onPressViewMore(review: ReviewRecord): void
  onPressImage(review: ReviewRecord, first: number): void
  onPressReport(reviewId: number): void
  onPressReply?(reviewId: number, userName: string): void
}

interface Props extends ReviewPresses {
  item: ReviewRecord
  /** Reviews of experiences and of destinations name their rating and date differently. */
  isExperience: boolean
  canReport: boolean
  canReply: boolean
  withPoints?: boolean
  withReplies?: boolean
  /** Shown above the text, to say which experience or slot was reviewed. */
  children?: ReactNode
}

/** Whether a review comes from the outside place directory: those are shown without a rating. */
const isForeign = ({ source }: ReviewRecord) => source === 'foursquare'

export function ReviewCard({ item, isExperience, withPoints = true, withReplies = true, ...props }: Props) {
  const { files = [], chse = [], reply = [] } = item
  const text = item.text || item.review
  const onPressViewMore = () => props.onPressViewMore(item)
  return (
    <TouchableOpacity
      accessible={false}
      style={tw`rounded-4 border border-black20 bg-white`}
      boxProps={{ style: tw`gap-3 p-4` }}
      onPress={onPressViewMore}
    >
      <ReviewInfoCell
        isCard={!isForeign(item)}
        photo={item.user_avatar}
        name={item.user_name}
        contribution={item.user_contribution}
        iconLevel={item.user_badge_s3}
        iconLevelAlt={item.user_badge}
        {...(isExperience
          ? { rate: item.rating, date: item.created_at_format }
          : { rate: item.avg_rating, rate_date: item.created_at_formatted })}
      />
      {props.children}
      {!!text && <ReviewText onPress={onPressViewMore}>{text}</ReviewText>}
      {chse.length > 0 && <Pills pills={chse} />}
      {withPoints && <Points {...item} />}
      {files.length > 0 && <MediaRow files={files} onPress={(first) => props.onPressImage(item, first)} />}
      {withReplies && reply.length > 0 && <Replies reply={reply} />}
      {(props.canReport || props.canReply) && (
        <View style={tw`-my-2 flex-row`}>
          {props.canReport && <ReviewReportCell onPressReport={() => props.onPressReport(item.review_id)} />}
          {props.canReply && (
            <ReplyReviewCell onPressReply={() => props.onPressReply?.(item.review_id, item.user_name)} />
          )}
        </View>
      )}
    </TouchableOpacity>
  )
}

/** The first two lines of a review; if it has more than three, a link to the whole text follows. */
function ReviewText({ children, onPress }: { children: string; onPress(): void }) {
  const [isLong, setLong] = useState(false)
  return (
    <TouchableOpacity onPress={onPress} boxProps={{ style: tw`gap-1` }}>
      <CutText lines={2} onMeasure={(lines) => setLong(lines > 3)}>
        {children}
      </CutText>
      {isLong && (
        <Typography type="Small-Semibold" color="blue50">
          {translator.t('show_more')}
        </Typography>
      )}
    </TouchableOpacity>
  )
}
