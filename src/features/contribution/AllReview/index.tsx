import { View } from 'react-native'
import { IcEmptyI } from '@/asset/icons/empty'
import { translator } from '@/i18n'
import type { name, ScreenProps } from '@/navigation/name'
import { tw } from '@/theme'
import { ContainerFlatListWrap } from '@/widgets/containers/ContainerFlatListWrap'
import { Loaded } from '@/widgets/empty/Loaded'
import { NextPage } from '@/widgets/empty/NextPage'
import { SearchNotFoundPanel } from '@/widgets/empty/SearchNotFoundPanel'
import { FormFooter } from '@/widgets/inputs/FormScreen'
import { FilterButton } from '@/widgets/search/FilterButton'
import { Typography } from '@/widgets/text/Typography'
import { ReportSheet } from '../report/ReportSheet'
import { useReportSheet } from '../report/useReportSheet'
import { AddReviewButton } from '../review/AddReviewButton'
import { openReview, openReviewImages } from '../review/openReview'
import { ReviewListCardCell } from '../review/ReviewListCardCell'
import { ReviewOverview } from '../review/ReviewOverview'
import { ReviewPlaceholder } from '../review/ReviewPlaceholder'
import { useAllReview } from './useAllReview'

declare module '@/navigation/name' {
  interface RouteParams {
    [name.ALL_REVIEW]: { place_id: number | string }
  }
}

/** All reviews of a destination. */
export default function AllReview({ route }: ScreenProps<typeof name.ALL_REVIEW>) {
  const { _onOpenSheet, loadReasons, reportSheet } = useReportSheet()
  const list = useAllReview(route.params.place_id, loadReasons)
  const { items, isLoading, summary, isFiltered } = list
  return (
    <>
      <ContainerFlatListWrap
        safeAreaViewStyle={tw`bg-white`}
        data={items}
        keyExtractor="review_id"
        isLoading={isLoading && items.length > 0}
        onRefresh={list.load}
        renderItem={({ item }) => (
          <View style={tw`fill pb-3`}>
            <ReviewListCardCell
              item={item}
              onPressViewMore={openReview}
              onPressImage={openReviewImages}
              onPressReport={_onOpenSheet}
            />
          </View>
        )}
        ListFooterComponent={
          items.length > 0 && (
            <FormFooter>
              <AddReviewButton {...route.params} />
            </FormFooter>
          )
        }
        flatListProps={{
          onEndReached: () => list.more(),
          ListHeaderComponent:
            items.length > 0 || isFiltered ? (
              <View style={tw`gap-4 pb-4`}>
                {summary && <ReviewOverview {...summary} />}
                <View style={tw`self-end`}>
                  <FilterButton isActive={isFiltered} onPress={list.openFilter} />
                </View>
              </View>
            ) : null,
          ListEmptyComponent: (
            <Loaded of={list} placeholder={<ReviewPlaceholder cards={4} />}>
              {isFiltered ? <SearchNotFoundPanel normal /> : <NoReviews />}
            </Loaded>
          ),
          ListFooterComponent: <NextPage of={list.nextPage} />,
        }}
      />
      <ReportSheet {...reportSheet} type="experience" />
    </>
  )
}

const NoReviews = () => (
  <View style={tw`items-center gap-6 py-16`}>
    <IcEmptyI />
    <Typography type="Small-Regular" color="black40" style="text-center">
      {translator.t('no_reviews_yet_be_the_first_reviewer')}
    </Typography>
  </View>
)
