import { useState } from 'react'
import { View } from 'react-native'
import { ImgOnboard2, ImgSurfing, ImgYoga } from '@/asset/images'
import { name } from '@/navigation/name'
import { tw } from '@/theme'
import { SearchHeader, type SearchParams } from '../headers/SearchHeader'
import { ExploreAreaCategory } from '../search/ExploreAreaCategory'
import { SearchHistory } from '../search/SearchHistory'
import { Typography } from '../text/Typography'
import { Sample } from './Sample'

const pictures = [ImgSurfing, ImgOnboard2, ImgYoga]
const areas = [
  'Bali',
  'Yogyakarta',
  'Kepulauan Bangka Belitung',
  'Lombok',
  'Bandung',
  'Malang',
  'Toraja',
].map((area_name, index) => ({ area_id: index + 1, area_name, image: pictures[index % 3] }))

/** A search header and its screen, with parameters as if they were on a route. */
function Screen({ isExperience }: { isExperience: boolean }) {
  const [params, setParams] = useState<SearchParams>({})
  const [found, setFound] = useState('')
  const [navigation] = useState({
    setParams: (more: SearchParams) => setParams((current) => ({ ...current, ...more })),
    addListener: () => () => {},
  })
  return (
    <View style={tw`-mx-4 h-120 border-t border-b border-black20`}>
      <SearchHeader
        route={{ name: name.SEARCH, params: { ...params, initFocus: false } }}
        withLogo={isExperience}
        placeholder={isExperience ? 'label_search_experience' : undefined}
      />
      <View style={tw`flex-1`}>
        <Typography containerStyle="p-5">{found}</Typography>
        <SearchHistory
          navigation={navigation}
          isExperience={isExperience}
          data={areas}
          onSearch={(...search) => setFound(`Results: ${search.filter(Boolean).join(', ')}`)}
        />
      </View>
    </View>
  )
}

export function Search() {
  const [selected, select] = useState(2)
  return (
    <>
      <Sample name="ExploreAreaCategory">
        <View style={tw`gap-6`}>
          <ExploreAreaCategory data={areas} selectedArea={selected} onPress={select} />
          <ExploreAreaCategory data={areas.slice(0, 5)} />
          <ExploreAreaCategory data={areas.slice(0, 3)} />
          <ExploreAreaCategory loading />
        </View>
      </Sample>
      <Sample name="SearchHeader with SearchHistory: experiences">
        <Screen isExperience />
      </Sample>
      <Sample name="SearchHeader with SearchHistory: destinations">
        <Screen isExperience={false} />
      </Sample>
    </>
  )
}
