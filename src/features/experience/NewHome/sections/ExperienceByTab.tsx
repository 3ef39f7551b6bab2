import { memo, useCallback } from 'react'
import { View } from 'react-native'
import { tw } from '../../../../theme'
import { CardListExperienceCell } from '../../cards/CardListExperienceCell'
import { cellProps } from '../../cards/cellProps'
import { openDetail } from '../../openDetail'
import type { ExperienceListItem } from '../../records'

interface Props {
  data: { item: ExperienceListItem; index: number }
  isLocationSaved: boolean
}

const isSame = (a: Props, b: Props) =>
  a.data.item === b.data.item && a.data.index === b.data.index && a.isLocationSaved === b.isLocationSaved

/** One of the two columns of the home's long list: 20 at the outer edges, and 20 between them. */
export const ExperienceByTab = memo(({ data: { item, index }, isLocationSaved }: Props) => {
  const open = useCallback(() => openDetail(item), [item])
  return (
    <View style={index % 2 ? tw`pl-[10px]` : tw`pl-5`}>
      <CardListExperienceCell {...cellProps(item)} isLocationSaved={isLocationSaved} onPress={open} />
    </View>
  )
}, isSame)
