import { useState } from 'react'
import { View } from 'react-native'
import { IcInfo, IcStarBlue } from '@/asset/icons/states'
import { type TextKey, translator } from '@/i18n'
import type { name, ScreenProps } from '@/navigation/name'
import { service } from '@/navigation/service'
import { tw } from '@/theme'
import { FilterGroup, FilterScreen } from '@/widgets/search/FilterScreen'
import { Typography } from '@/widgets/text/Typography'
import type { ReviewFilter as Filter } from '../review/actions'
import { TextBorderCell } from '../review/TextBorderCell'

const sections: { field: 'order' | 'media' | 'rating'; title: TextKey }[] = [
  { field: 'order', title: 'sort_by' },
  { field: 'media', title: 'media' },
  { field: 'rating', title: 'dovuzezez_rating' },
]

declare module '@/navigation/name' {
  interface RouteParams {
    [name.REVIEW_FILTER]: {
      filter?: Filter
      isForeign?: boolean
      cb?(chosen: Filter, isApplied: boolean): void
    }
  }
}

/** Sorts and filters the reviews of a destination. */
export default function ReviewFilter({ route }: ScreenProps<typeof name.REVIEW_FILTER>) {
  const { filter: held, isForeign, cb } = route.params ?? {}
  const [filter, setFilter] = useState<Filter>(held ?? {})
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

  const show = (chosen: Filter, isApplied: boolean) => {
    cb?.(chosen, isApplied)
    service.goBack()
  }

  return (
    <FilterScreen
      clearText={t('delete_filter')}
      onClear={() => show({}, false)}
      showText={t('show_review')}
      onShow={() => show(filter, true)}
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
