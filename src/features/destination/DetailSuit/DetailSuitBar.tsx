import { View } from 'react-native'
import { tw } from '@/theme'
import { Segments } from '@/widgets/choices/Segments'
import { tabs } from './tabs'

interface Props {
  selected: number
  onPress(tab: number): void
}

/** The tabs of a place, at the head of the rounded panel that lies on its picture. */
export const DetailSuitBar = ({ selected, onPress }: Props) => (
  <View style={tw`rounded-t-5 bg-white px-4 pb-2 pt-3`}>
    <Segments tabs={tabs.map((tab) => tab.name)} selected={selected} onSelect={onPress} />
  </View>
)
