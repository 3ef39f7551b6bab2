import { tw } from '@/theme'
import { ContainerScrollViewWrap } from '@/widgets/containers/ContainerScrollViewWrap'
import { Loaded } from '@/widgets/empty/Loaded'
import { Typography } from '@/widgets/text/Typography'
import { MediaTile } from '../cards/MediaTile'
import { Pills } from '../cards/Pills'
import { ReviewInfoCell } from '../cards/ReviewInfoCell'
import { ReviewPlaceholder } from '../cards/ReviewPlaceholder'
import { ReviewReportCell } from '../cards/ReviewReportCell'
import { ReportSheet } from '../sheets/ReportSheet'
import { useReportSheet } from '../sheets/useReportSheet'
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
