import { useRef } from 'react'
import { View } from 'react-native'
import { IcEmptyI } from '@/asset/icons/empty'
import { ReportSheet } from '@/features/contribution/report/ReportSheet'
import { openReviewImages } from '@/features/contribution/review/openReview'
import { ReviewListCardCell } from '@/features/contribution/review/ReviewListCardCell'
import { ReviewPlaceholder } from '@/features/contribution/review/ReviewPlaceholder'
import { ReviewRateCell } from '@/features/contribution/review/ReviewRateCell'
import { translator } from '@/i18n'
import { name, type ScreenProps } from '@/navigation/name'
import { tw } from '@/theme'
import { ContainerFlatListWrap } from '@/widgets/containers/ContainerFlatListWrap'
import { Loaded } from '@/widgets/empty/Loaded'
import { NextPage } from '@/widgets/empty/NextPage'
import { Typography } from '@/widgets/text/Typography'
import { openOrganizerReview } from '../reviews/openReview'
import { ReplyBoxCell, type ReplyBoxHandle } from '../reviews/ReplyBoxCell'
import { type NewReply, withReply } from '../slice'
import { useRatingAndReviewMerchant } from './useRatingAndReviewMerchant'

declare module '@/navigation/name' {
  interface RouteParams {
    [name.RATING_AND_REVIEW_MERCHANT]: { bussiness_id: number }
  }
}

type Props = ScreenProps<typeof name.RATING_AND_REVIEW_MERCHANT>

export default function RatingAndReviewMerchant({ route }: Props) {
  const { list, onRefresh, _onOpenSheet, reportSheet } = useRatingAndReviewMerchant(route.params.bussiness_id)
  const replyBox = useRef<ReplyBoxHandle>(null)
  const { items, first } = list
  const showReply = (reply: NewReply) =>
    list.setItems((all) =>
      all.map((each) => (each.review_id === reply.review_id ? withReply(each, reply) : each)),
    )
  return (
    <>
      <ContainerFlatListWrap
        safeAreaViewStyle={tw`bg-white`}
        data={items}
        keyExtractor="review_id"
        isLoading={list.isLoading && list.isLoaded}
        onRefresh={onRefresh}
        renderItem={({ item }) => (
          <View style={tw`fill pb-3`}>
            <ReviewListCardCell
              isReviewListMerchant
              item={item}
              onPressViewMore={openOrganizerReview}
              onPressImage={openReviewImages}
              onPressReport={_onOpenSheet}
              onPressReply={(reviewId, userName) => replyBox.current?.show(reviewId, userName, showReply)}
            />
          </View>
        )}
        flatListProps={{
          onEndReached: () => list.more(),
          ListHeaderComponent:
            items.length > 0 ? (
              <View style={tw`pb-4`}>
                <ReviewRateCell experience rate={first?.rating} rateText={first?.rating_text} />
              </View>
            ) : null,
          ListEmptyComponent: (
            <Loaded of={list} placeholder={<ReviewPlaceholder cards={4} />}>
              <NoReviews />
            </Loaded>
          ),
          ListFooterComponent: <NextPage of={list.nextPage} />,
        }}
      />
      <ReportSheet {...reportSheet} />
      <ReplyBoxCell ref={replyBox} />
    </>
  )
}

const NoReviews = () => (
  <View style={tw`items-center gap-6 py-16`}>
    <IcEmptyI />
    <Typography color="black40">{translator.t('no_reviews_yet')}</Typography>
  </View>
)
