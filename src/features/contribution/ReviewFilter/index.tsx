import { useState } from 'react'
import { View } from 'react-native'
import { useDispatch, useSelector } from 'react-redux'
import { IcInfo, IcStarBlue } from '@/asset/icons/states'
import { type TextKey, translator } from '@/i18n'
import { service } from '@/navigation/service'
import { selectors } from '@/state/selectors'
import { tw } from '@/theme'
import { FilterGroup, FilterScreen } from '@/widgets/search/FilterScreen'
import { Typography } from '@/widgets/text/Typography'
import { TextBorderCell } from '../cards/TextBorderCell'
import type { ReviewFilter as Filter } from '../review/actions'
import { review } from '../review/actions'

const sections: { field: 'order' | 'media' | 'rating'; title: TextKey }[] = [
  { field: 'order', title: 'sort_by' },
  { field: 'media', title: 'media' },
  { field: 'rating', title: 'dovuzezez_rating' },
]

/** Sorts and filters the reviews of the destination that is open. */
export default function ReviewFilter() {
  const dispatch = useDispatch()
  const [filter, setFilter] = useState<Filter>({
    order: useSelector(selectors.reviewFilterSortId) || null,
    media: useSelector(selectors.reviewFilterMediaId) || '',
    rating: useSelector(selectors.reviewFilterRateId) || null,
  })
  // The outside directory can neither sort nor filter.
  const isForeign = useSelector(selectors.listReviewSource) === 'foursquare'
  const { t, tCA } = translator

  const options = {
    order: [
      ['most_rated', tCA('highest_rating')],
      ['newest', t('newest')],
    ],
    media: [
      ['photo', t('with_photo')],
      ['video', t('with_video')],
    ],
    rating: [5, 4, 3, 2, 1].map((stars) => [stars, stars === 5 ? '5' : `${stars} ${tCA('and_up')}`]),
  } as Record<(typeof sections)[number]['field'], [value: string | number, label: string][]>

  const show = (chosen: Filter) => {
    dispatch(review.getListReview({ filter: chosen }))
    service.goBack()
  }

  return (
    <FilterScreen
      clearText={t('delete_filter')}
      onClear={() => show({ order: null, media: '', rating: null, isApplied: false })}
      showText={t('show_review')}
      onShow={() => show({ ...filter, isApplied: true })}
      disabled={isForeign || !(filter.order || filter.media || filter.rating)}
    >
      {isForeign && (
        <View style={tw`flex-row items-center gap-3 rounded-4 bg-blue10 p-4`}>
          <IcInfo />
          <Typography type="Small-Regular" containerStyle="flex-1" numberOfLines={3}>
            {t('sorry_filter_cannot_be_used')}
          </Typography>
        </View>
      )}
      {sections.map(({ field, title }) => (
        <View key={field} style={isForeign && tw`opacity-40`}>
          <FilterGroup title={t(title)}>
            <View style={tw`flex-row flex-wrap gap-2`}>
              {options[field].map(([value, label]) => (
                <TextBorderCell
                  key={value}
                  text={label}
                  icon={field === 'rating' && <IcStarBlue width={15} height={15} />}
                  isChosen={filter[field] === value}
                  onPress={() => setFilter({ ...filter, [field]: filter[field] === value ? null : value })}
                />
              ))}
            </View>
          </FilterGroup>
        </View>
      ))}
    </FilterScreen>
  )
}
