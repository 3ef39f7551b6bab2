import { View } from 'react-native'
import { ImgSurfing } from '@/asset/images'
import { tw } from '@/theme'
import { IconTile, LoadingTile } from '../sections/IconTile'
import { Row } from '../sections/Row'
import { SearchEmpty } from '../sections/SearchEmpty'
import { SectionHeading } from '../sections/SectionHeading'
import { Sample } from './Sample'

const loaded = { isLoading: false, isLoaded: true, hasFailed: false, retry: () => {} }
const row = {
  placeholderCount: 4,
  placeholder: <LoadingTile />,
  renderItem: (name: string) => <IconTile name={name} source={ImgSurfing} onPress={() => {}} />,
}

export const Sections = () => (
  <>
    <Sample name="SectionHeading">
      <View style={tw`-mx-4`}>
        <SectionHeading title="Hidden gems" desc="Known to few" onPress={() => {}} />
        <SectionHeading />
      </View>
    </Sample>
    <Sample name="Row with IconTile">
      <View style={tw`-mx-4 gap-4`}>
        <Row {...loaded} {...row} items={['Water sports', 'Wellness']} />
        <Row {...loaded} {...row} items={[]} isLoaded={false} />
      </View>
    </Sample>
    <Sample name="SearchEmpty">
      <SearchEmpty text="Nothing near you yet" />
    </Sample>
  </>
)
