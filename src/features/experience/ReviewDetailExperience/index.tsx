import { ReportSheet } from '@/features/contribution/report/ReportSheet'
import { useReportSheet } from '@/features/contribution/report/useReportSheet'
import { MediaTile } from '@/features/contribution/review/MediaTile'
import { Points } from '@/features/contribution/review/Points'
import { Replies } from '@/features/contribution/review/Replies'
import { ReviewInfoCell } from '@/features/contribution/review/ReviewInfoCell'
import { ReviewPlaceholder } from '@/features/contribution/review/ReviewPlaceholder'
import { ReviewReportCell } from '@/features/contribution/review/ReviewReportCell'
import { tw } from '@/theme'
import { useDidMount } from '@/utilities/hooks'
import { ContainerScrollViewWrap } from '@/widgets/containers/ContainerScrollViewWrap'
import { Typography } from '@/widgets/text/Typography'
import { type ReviewDetailProps, useReviewDetailExperience } from './useReviewDetailExperience'

export default function ReviewDetailExperience(props: ReviewDetailProps) {
  const { isLoading, review } = useReviewDetailExperience(props)
  const { _onOpenSheet, loadReasons, reportSheet } = useReportSheet()
  // The list before has loaded the reasons for a report, unless that has failed.
  useDidMount(() => reportSheet.data.length || loadReasons())
  const { reply = [], files = [] } = review

  if (isLoading)
    return (
      <ContainerScrollViewWrap scrollViewStyle={tw`p-5`}>
        <ReviewPlaceholder cards={1} />
      </ContainerScrollViewWrap>
    )
  return (
    <>
      <ContainerScrollViewWrap scrollViewStyle={tw`gap-4 p-5`}>
        <ReviewInfoCell
          isCard
          photo={review.user_avatar}
          name={review.user_name}
          date={review.created_at_formatted}
          rate={review.rating}
          contribution={review.user_contribution}
          iconLevel={review.user_badge_s3}
          iconLevelAlt={review.user_badge}
        />
        {props.route.params.from === 'reviewListMerchant' && (
          <Typography type="Body-Semibold">{review.experience_name}</Typography>
        )}
        {!!review.slot && (
          <Typography type="Small-Regular" color="black40">{`Slot : ${review.slot}`}</Typography>
        )}
        <Points {...review} />
        {reply.length > 0 && <Replies reply={reply} />}
        {!!review.is_enable_report && (
          <ReviewReportCell style={tw`-my-2`} onPressReport={() => _onOpenSheet(review.review_id)} />
        )}
        <Typography style="leading-6">{review.review}</Typography>
        {files.map((file, i) => (
          <MediaTile key={i} {...file} />
        ))}
      </ContainerScrollViewWrap>
      <ReportSheet {...reportSheet} type="experience" />
    </>
  )
}
