import type { RefObject } from 'react'
import { View } from 'react-native'
import { BgEmptyReview } from '@/asset/images'
import { ReportSheet } from '@/features/contribution/report/ReportSheet'
import { MoreFade } from '@/features/contribution/review/MoreFade'
import { openReviewImages } from '@/features/contribution/review/openReview'
import { ReviewListCell } from '@/features/contribution/review/ReviewListCell'
import { ReviewPlaceholder } from '@/features/contribution/review/ReviewPlaceholder'
import { ReviewRateCell } from '@/features/contribution/review/ReviewRateCell'
import { translator } from '@/i18n'
import { name, type ScreenProps } from '@/navigation/name'
import { service } from '@/navigation/service'
import { tw } from '@/theme'
import { Image } from '@/widgets/base/Image'
import { ContainerScrollViewWrap } from '@/widgets/containers/ContainerScrollViewWrap'
import { Loaded } from '@/widgets/empty/Loaded'
import { ImageAlt } from '@/widgets/images/ImageAlt'
import { Typography } from '@/widgets/text/Typography'
import type { Experience } from '../records'
import { openReview } from '../reviews/openReview'
import type { ReplyBoxHandle } from '../reviews/ReplyBoxCell'
import { useListReviewExperience } from './useListReviewExperience'

declare module '@/navigation/name' {
  interface RouteParams {
    [name.LIST_REVIEW_EXPERIENCE]: Props
  }
}

/** From this many reviews on, a link leads to all of them. */
const previewCount = 3

interface Props {
  experience_id: number
  detailExperience?: Experience
  /** The box in which the business replies to a review; the surrounding screen draws it. */
  replyBoxRef?: RefObject<ReplyBoxHandle | null>
  /** The experience's title and picture, if the business has opened this from its menu for the experience. */
  data?: { title: string; image?: { thumbnail?: string } }
}

/** The rating and the first reviews of an experience. */
export function ListReviewExperience({ experience_id, detailExperience, replyBoxRef, data }: Props) {
  const { answer, _onOpenSheet, reportSheet } = useListReviewExperience(experience_id)
  const { reviews = [], rating, rating_text } = answer.data ?? {}
  if (!reviews.length)
    return (
      <Loaded of={answer} placeholder={<ReviewPlaceholder />}>
        <NoReviews />
      </Loaded>
    )

  const _goToAllReview = () => service.push(name.ALL_REVIEW_EXPERIENCE, { experience_id })
  return (
    <View style={tw`gap-4`}>
      {data ? (
        <View style={tw`flex-row items-center gap-3`}>
          <ImageAlt source={data.image?.thumbnail} style={tw`h-[55px] w-[55px] rounded-3`} />
          <Typography type="Body" containerStyle="flex-1" role="heading">
            {data.title}
          </Typography>
        </View>
      ) : (
        <Typography type="Heading3" role="heading">
          {detailExperience?.name}
        </Typography>
      )}
      {!!rating && <ReviewRateCell experience rate={rating} rateText={rating_text} />}
      <View style={tw`gap-3`}>
        {reviews.slice(0, previewCount).map((review, i) => (
          <View key={review.review_id}>
            <ReviewListCell
              screen="experience"
              item={review}
              isOwner={detailExperience?.is_owner}
              onPressViewMore={openReview}
              onPressImage={openReviewImages}
              onPressReport={_onOpenSheet}
              onPressReply={(reviewId, userName) =>
                replyBoxRef?.current?.show(reviewId, userName, answer.retry)
              }
            />
            {i === previewCount - 1 && (
              <MoreFade height={reviews.length > previewCount ? 140 : undefined} onPress={_goToAllReview} />
            )}
          </View>
        ))}
      </View>
      <ReportSheet {...reportSheet} type="experience" />
    </View>
  )
}

const NoReviews = () => (
  <View style={tw`items-center gap-4 py-8`}>
    <Image source={BgEmptyReview} style={{ width: 270, height: 161 }} />
    <Typography type="Small-Regular" color="black40" style="text-center">
      {translator.t('no_review_experience')}
    </Typography>
  </View>
)

export default function ListReviewExperienceScreen({
  route,
}: ScreenProps<typeof name.LIST_REVIEW_EXPERIENCE>) {
  return (
    <ContainerScrollViewWrap>
      <ListReviewExperience {...route.params} />
    </ContainerScrollViewWrap>
  )
}
