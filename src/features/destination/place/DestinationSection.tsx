import { ScrollView, View } from 'react-native'
import type { DestinationRecord } from '@/features/contribution/destination/records'
import { openPlace } from '@/features/contribution/openPlace'
import { translator } from '@/i18n'
import { name } from '@/navigation/name'
import { service } from '@/navigation/service'
import { tw } from '@/theme'
import { SearchEmpty } from '@/widgets/sections/SearchEmpty'
import { SectionHeading } from '@/widgets/sections/SectionHeading'
import { SuitListHorizontalPanel } from './SuitListHorizontalPanel'

/** A row with this many places gets a link to all of them, since there may be more. */
export const fullRow = 8

interface Props {
  data?: readonly DestinationRecord[]
}

/** A row of places among the results of a search. No screen shows it yet. */
export const DestinationSection = ({ data = [] }: Props) => (
  <View>
    <SectionHeading
      title={translator.t('destination_on_the_spot')}
      link={translator.tCA('seeAll')}
      onPress={data.length >= fullRow ? () => service.navigate(name.SEARCH, { screen: 'home' }) : undefined}
    />
    {data.length ? (
      <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={tw`gap-3 px-5`}>
        {data.map((place) => (
          <SuitListHorizontalPanel key={place.place_id} place={place} onPress={() => openPlace(place)} />
        ))}
      </ScrollView>
    ) : (
      <View style={tw`px-5`}>
        <SearchEmpty text={translator.t('no_results_found_for_destination')} />
      </View>
    )}
  </View>
)
