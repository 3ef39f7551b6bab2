import { useWindowDimensions, View } from 'react-native'
import { maxAppWidth } from '@/platform/page'
import { tw } from '@/theme'
import { ContainerScrollViewWrap } from '@/widgets/containers/ContainerScrollViewWrap'
import { Typography } from '@/widgets/text/Typography'

const names = [
  'Ubud Art Market',
  'Sacred Monkey Forest Sanctuary',
  'Nusa Penida Excursion',
  'Tegallang Rice Terrace',
]
const places = [...names, ...names]

/** Hidden gems in two columns of uneven height. No other screen opens it. */
export default function ListHiddenGem() {
  return (
    <ContainerScrollViewWrap scrollViewStyle={tw`flex-row justify-center`}>
      {[0, 1].map((column) => (
        <View key={column}>
          {places.map(
            (location, index) =>
              index % 2 === column && <ListHiddenGemPanel key={index} {...{ location, index }} />,
          )}
        </View>
      ))}
    </ContainerScrollViewWrap>
  )
}

function ListHiddenGemPanel({ location, index }: { location: string; index: number }) {
  const width = Math.min(useWindowDimensions().width, maxAppWidth) / 2.35 - 16
  const height = index > 0 && index % 2 === 0 ? 200 : 110
  return (
    <View style={[tw`mx-[7px] mb-5 gap-2`, { width }]}>
      <View style={[tw`rounded-4 bg-algaeGreen`, { height }]} />
      <Typography type="Small-Regular">{location}</Typography>
    </View>
  )
}
