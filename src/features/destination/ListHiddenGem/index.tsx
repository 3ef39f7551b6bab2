import { useWindowDimensions, View } from 'react-native'
import { widest } from '../../../platform/page'
import { tw } from '../../../theme'
import { ContainerScrollViewWrap, Typography } from '../../../widgets'

const names = [
  'Ubud Art Market',
  'Sacred Monkey Forest Sanctuary',
  'Nusa Penida Excursion',
  'Tegallang Rice Terrace',
]
const places = [...names, ...names].map((name, i) => ({ id: i + 1, name }))

/** Hidden gems in two columns of uneven height. Only its route leads here. */
export default function ListHiddenGem() {
  const width = Math.min(useWindowDimensions().width, widest) / 2.35
  return (
    <ContainerScrollViewWrap scrollViewStyle={tw`flex-row justify-center`}>
      {[0, 1].map((column) => (
        <View key={column}>
          {places.map(({ id, name }, i) =>
            i % 2 === column ? (
              <View key={id} style={[tw`mx-[7px] mb-5 gap-2`, { width: width - 16 }]}>
                <View style={[tw`rounded-4 bg-algaeGreen`, { height: i > 0 && i % 2 === 0 ? 200 : 110 }]} />
                <Typography type="Small-Regular">{name}</Typography>
              </View>
            ) : null,
          )}
        </View>
      ))}
    </ContainerScrollViewWrap>
  )
}
