import { memo } from 'react'
import { View } from 'react-native'
import { useSelector } from 'react-redux'
import { selectors } from '@/state/selectors'
import { tw } from '@/theme'
import { Grey, Shimmer } from '@/widgets/base/Shimmer'
import { boxes, CardListExperienceCell } from '../offer/CardListExperienceCell'
import { cellProps } from '../offer/cellProps'
import { openDetail } from '../openDetail'
import type { ExperienceListItem } from '../records'

/** The style of a row of two cells. */
export const gridRow = tw`flex-row gap-5 pt-4`

export const MerchantExperienceCell = memo(({ item }: { item: ExperienceListItem }) => (
  <CardListExperienceCell
    {...cellProps(item)}
    withoutContainerPadding
    isLocationSaved={!!useSelector(selectors.userLocation)?.latitude}
    onPress={() => openDetail(item)}
  />
))

export const GridPlaceholder = () => (
  <Shimmer>
    {[1, 2].map((row) => (
      <View key={row} style={gridRow}>
        {[1, 2].map((cell) => (
          <View key={cell} style={tw`gap-2`}>
            <Grey style={[boxes.grid, tw`rounded-3`]} />
            <Grey style="h-4 w-24 rounded-1" />
            <Grey style="h-4 w-36 rounded-1" />
            <Grey style="h-4 w-28 rounded-1" />
          </View>
        ))}
      </View>
    ))}
  </Shimmer>
)
