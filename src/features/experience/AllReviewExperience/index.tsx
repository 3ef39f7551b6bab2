import { useEffect } from 'react'
import { View } from 'react-native'
import { IcEmptyI } from '@/asset/icons/empty'
import type { ReviewList, ReviewRecord } from '@/features/contribution/records'
import { ReportSheet } from '@/features/contribution/report/ReportSheet'
import { useReportSheet } from '@/features/contribution/report/useReportSheet'
import { openReviewImages } from '@/features/contribution/review/openReview'
import { ReviewListCell } from '@/features/contribution/review/ReviewListCell'
import { ReviewPlaceholder } from '@/features/contribution/review/ReviewPlaceholder'
import { translator } from '@/i18n'
import { name, type ScreenProps } from '@/navigation/name'
import { paginationLimit } from '@/state/heldList'
import { usePagedList } from '@/state/usePagedList'
import { tw } from '@/theme'
import { ContainerFlatListWrap } from '@/widgets/containers/ContainerFlatListWrap'
import { CardEmptyPanel } from '@/widgets/empty/CardEmptyPanel'
import { Loaded } from '@/widgets/empty/Loaded'
import { NextPage } from '@/widgets/empty/NextPage'
import { experience } from '../actions'
import { openReview } from '../reviews/openReview'

declare module '@/navigation/name' {
  interface RouteParams {
    [name.ALL_REVIEW_EXPERIENCE]: { experience_id: number }
  }
}

interface Question {
  experience_id: number
  limit: number
  page?: number
}

export default function AllReviewExperience({ route }: ScreenProps<typeof name.ALL_REVIEW_EXPERIENCE>) {
  const { experience_id } = route.params
  const { _onOpenSheet, loadReasons, reportSheet } = useReportSheet()
  const list = usePagedList<ReviewRecord, ReviewList, Question>(
    (data, callbacks, isMore) =>
      (isMore ? experience.getReviewExperienceMore : experience.getReviewExperience)({
        data: { page: 1, ...data },
        ...callbacks,
      }),
    ({ reviews }) => reviews,
  )
  const { t } = translator

  function _onRefresh() {
    loadReasons()
    list.load({ experience_id, limit: paginationLimit })
  }
  useEffect(_onRefresh, [])

  return (
    <>
      <ContainerFlatListWrap
        safeAreaViewStyle={tw`bg-white`}
        data={list.items}
        keyExtractor="review_id"
        isLoading={list.isLoading && list.isLoaded}
        onRefresh={_onRefresh}
        renderItem={({ item }) => (
          <View style={tw`fill pb-3`}>
            <ReviewListCell
              screen="experience"
              item={item}
              onPressViewMore={openReview}
              onPressImage={openReviewImages}
              onPressReport={_onOpenSheet}
            />
          </View>
        )}
        flatListProps={{
          onEndReached: () => list.more(),
          ListEmptyComponent: (
            <Loaded of={list} placeholder={<ReviewPlaceholder cards={4} />}>
              <View style={tw`h-[480px]`}>
                <CardEmptyPanel
                  icon={<IcEmptyI />}
                  title={t('no_review_experience')}
                  subTitle={t('lets_explore_interesting_experience')}
                />
              </View>
            </Loaded>
          ),
          ListFooterComponent: <NextPage of={list.nextPage} />,
        }}
      />
      <ReportSheet {...reportSheet} type="experience" />
    </>
  )
}
