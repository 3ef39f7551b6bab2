import { tw } from '@/theme'
import { ContainerScrollViewWrap } from '@/widgets/containers/ContainerScrollViewWrap'
import { Loaded } from '@/widgets/empty/Loaded'
import { Typography } from '@/widgets/text/Typography'
import { ReportSheet } from '../report/ReportSheet'
import { useReportSheet } from '../report/useReportSheet'
import { MediaTile } from '../review/MediaTile'
import { Pills } from '../review/Pills'
import { ReviewInfoCell } from '../review/ReviewInfoCell'
import { ReviewPlaceholder } from '../review/ReviewPlaceholder'
import { ReviewReportCell } from '../review/ReviewReportCell'
import { type ReviewDetailProps, useReviewDetail } from './useReviewDetail'

/** One review in full, with its photos and videos. */
export default function ReviewDetail(props: ReviewDetailProps) {
  const { shown, load, title } = useReviewDetail(props)
  const { _onOpenSheet, loadReasons, reportSheet } = useReportSheet()
  if (!shown)
    return (
      <ContainerScrollViewWrap>
        <Loaded of={load} placeholder={<ReviewPlaceholder cards={1} />} />
      </ContainerScrollViewWrap>
    )

  const text = shown.text || shown.review
  const { chse = [], files = [] } = shown
  return (
    <>
      <ContainerScrollViewWrap scrollViewStyle={tw`gap-4 p-5`}>
        <ReviewInfoCell
          photo={shown.user_avatar}
          name={shown.user_name}
          rate_date={shown.created_at_formatted ?? shown.created_at_format}
          contribution={shown.user_contribution}
          iconLevel={shown.user_badge_s3}
          iconLevelAlt={shown.user_badge}
        />
        {shown.is_enable_report === 1 && (
          <ReviewReportCell
            style={tw`-my-2`}
            onPressReport={() => {
              loadReasons()
              _onOpenSheet(shown.review_id)
            }}
          />
        )}
        {!!text && <Typography style="leading-6">{text}</Typography>}
        {chse.length > 0 && <Pills pills={chse} />}
        {files.map((file, i) => (
          <MediaTile key={i} {...file} title={title} />
        ))}
      </ContainerScrollViewWrap>
      <ReportSheet {...reportSheet} type="experience" />
    </>
  )
}
