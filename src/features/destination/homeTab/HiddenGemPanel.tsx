import { memo } from 'react'
import { ScrollView, View } from 'react-native'
import { useDispatch, useSelector } from 'react-redux'
import { translator } from '@/i18n'
import { selectors } from '@/state/selectors'
import type { LoadState } from '@/state/useLoadState'
import { size, tw } from '@/theme'
import { Grey, Shimmer } from '@/widgets/base/Shimmer'
import { Loaded } from '@/widgets/empty/Loaded'
import { IconTile, LoadingTile } from '@/widgets/sections/IconTile'
import { SectionHeading } from '@/widgets/sections/SectionHeading'
import { openSearch } from '../filter/openSearch'

/** The categories of places; a tap opens the nearest places of one. */
export const HiddenGemPanel = memo(({ of }: { of: LoadState }) => {
  const dispatch = useDispatch()
  const categories = useSelector(selectors.getCategorySearch)
  const row = (
    <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={tw`px-5`}>
      {categories.map(({ category_id, category_name, icon, icon_s3 }) => (
        <IconTile
          key={category_id}
          name={category_name}
          icon={icon || icon_s3 ? undefined : <IconPlaceholder />}
          source={icon_s3}
          sourceAlt={icon}
          onPress={() =>
            openSearch(dispatch, 'category', { category_id: String(category_id), order: 'nearby' })
          }
        />
      ))}
    </ScrollView>
  )
  return (
    <View>
      <SectionHeading title={translator.t('destination_category')} />
      {categories.length ? row : <Loaded of={of} placeholder={<Placeholder />} />}
    </View>
  )
})

const IconPlaceholder = () => (
  <Shimmer>
    <Grey style="h-6 w-6 rounded-1" />
  </Shimmer>
)

const Placeholder = () => (
  <View style={[tw`flex-row px-5`, { width: size.fullWidth }]}>
    {[1, 2, 3, 4].map((each) => (
      <LoadingTile key={each} />
    ))}
  </View>
)
