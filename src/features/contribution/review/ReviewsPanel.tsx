import { View } from 'react-native'
import { BgEmptyReview } from '@/asset/images'
import { translator } from '@/i18n'
import { name } from '@/navigation/name'
import { service } from '@/navigation/service'
import type { LoadState } from '@/state/useLoadState'
import { tw } from '@/theme'
import { useDidMount } from '@/utilities/hooks'
import { Image } from '@/widgets/base/Image'
import { Loaded } from '@/widgets/empty/Loaded'
import { Typography } from '@/widgets/text/Typography'
import { previewCount } from '../destination/actions'
import type { ReviewRecord, ReviewSummary } from '../records'
import { ReportSheet } from '../report/ReportSheet'
import { useReportSheet } from '../report/useReportSheet'
import { AddReviewButton } from './AddReviewButton'
import { MoreFade } from './MoreFade'
import { openReview, openReviewImages } from './openReview'
import { ReviewListCell } from './ReviewListCell'
import { ReviewOverview } from './ReviewOverview'
import { ReviewPlaceholder } from './ReviewPlaceholder'

interface Props {
  place_id: number | string
  /** The first few reviews, which the destination's screen loads. */
  reviews?: { review_list: ReviewRecord[]; summary?: ReviewSummary }
  load: LoadState
}

/** The average rating of a destination and its first reviews. */
export function ReviewsPanel({ place_id, reviews, load }: Props) {
  const { _onOpenSheet, loadReasons, reportSheet } = useReportSheet()
  useDidMount(loadReasons)
  if (!reviews) return <Loaded of={load} placeholder={<ReviewPlaceholder />} />

  const { review_list = [], summary } = reviews
  return (
    <View style={tw`gap-4`}>
      {!!summary?.total_rating && <ReviewOverview {...summary} />}
      {(!review_list.length || !!summary?.total_rating) && <AddReviewButton place_id={place_id} />}
      {!review_list.length && <NoReviews />}
      <View style={tw`gap-3`}>
        {review_list.map((review, i) => (
          <View key={review.review_id}>
            <ReviewListCell
              item={review}
              onPressViewMore={openReview}
              onPressImage={openReviewImages}
              onPressReport={_onOpenSheet}
            />
            {i === review_list.length - 1 && review_list.length >= previewCount && (
              <MoreFade onPress={() => service.push(name.ALL_REVIEW, { place_id })} />
            )}
          </View>
        ))}
      </View>
      <ReportSheet {...reportSheet} type="experience" />
    </View>
  )
}

const NoReviews = () => (
  <View style={tw`items-center gap-4 py-4`}>
    <Image source={BgEmptyReview} resizeMode="contain" style={{ width: 300, height: 179 }} />
    <Typography type="Small-Regular" color="black40" style="text-center">
      {translator.t('no_reviews_yet_be_the_first_reviewer')}
    </Typography>
  </View>
)
