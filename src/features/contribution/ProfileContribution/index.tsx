import { View } from 'react-native'
import { IcProfileEmptyReview, IcProfileEmptyTips } from '@/asset/icons/empty'
import { translator } from '@/i18n'
import { name } from '@/navigation/name'
import { service } from '@/navigation/service'
import { tw } from '@/theme'
import { FilterChips } from '@/widgets/choices/FilterChips'
import { ContainerFlatListWrap } from '@/widgets/containers/ContainerFlatListWrap'
import { CardEmptyPanel } from '@/widgets/empty/CardEmptyPanel'
import { Loaded } from '@/widgets/empty/Loaded'
import { NextPage } from '@/widgets/empty/NextPage'
import type { ContributionRecord } from '../records'
import { ReviewPlaceholder } from '../review/ReviewPlaceholder'
import { ContributionListCell } from './ContributionListCell'
import { useProfileContribution } from './useProfileContribution'

const kinds = [
  { id: 'review', label: 'destination' },
  { id: 'review_experience', label: 'experience' },
  { id: 'tips', label: 'insider_tips' },
] as const

const openReview = (data: ContributionRecord) =>
  service.push(name.REVIEW_DETAIL, { review_id: data.reviews_id!, data })
const openTip = ({ tips_id }: ContributionRecord) =>
  service.push(name.DETAIL_INSIDER_TIPS, { review_id: tips_id! })

/** The reviews and tips that the signed-in user has written. */
export default function ProfileContribution() {
  const { from, totals, list, load, nextPage, ...on } = useProfileContribution()
  const isReview = from !== 'tips'
  const isCounted = load.isLoaded || Object.values(totals).some(Boolean)
  const { t, tCA } = translator
  return (
    <ContainerFlatListWrap
      safeAreaViewStyle={tw`bg-white`}
      ListHeaderComponent={
        <View style={tw`px-4 pb-3 pt-1`}>
          <FilterChips
            options={kinds.map(({ id, label }) => ({
              id,
              label: `${tCA(label)} (${isCounted ? totals[id] : '-'})`,
            }))}
            selected={from}
            onPress={on.onSelect}
          />
        </View>
      }
      data={list}
      isLoading={load.isLoading && list.length > 0}
      onRefresh={on.onRefresh}
      keyExtractor={(_, index) => `${from}-${index}`}
      renderItem={({ item }) => (
        <View style={tw`pb-3`}>
          <ContributionListCell
            data={item}
            isReview={isReview}
            onPressViewMore={isReview ? openReview : openTip}
          />
        </View>
      )}
      flatListProps={{
        onEndReached: on.onMore,
        ListEmptyComponent: (
          <Loaded of={load} placeholder={<ReviewPlaceholder cards={4} />}>
            <View style={tw`h-[480px]`}>
              <CardEmptyPanel
                icon={isReview ? <IcProfileEmptyReview /> : <IcProfileEmptyTips />}
                title={t(isReview ? 'your_review_still_empty' : 'your_tips_still_empty')}
                subTitle={t('share_info_for_dovuzezez')}
              />
            </View>
          </Loaded>
        ),
        ListFooterComponent: <NextPage of={nextPage} />,
      }}
    />
  )
}
