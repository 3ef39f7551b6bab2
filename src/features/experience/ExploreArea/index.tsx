import { StyleSheet, View } from 'react-native'
import { home } from '@/features/destination/homeTab/actions'
import { useAnswer } from '@/state/useAnswer'
import { size, tw } from '@/theme'
import { useDidMount } from '@/utilities/hooks'
import { Grey, Shimmer } from '@/widgets/base/Shimmer'
import { ContainerFlatListWrap } from '@/widgets/containers/ContainerFlatListWrap'
import { Loaded } from '@/widgets/empty/Loaded'
import { AreaTile } from '../area/AreaTile'

export default function ExploreArea() {
  const answer = useAnswer(home.getAllArea)
  const { data: areas = [], load } = answer
  useDidMount(load)

  return (
    <ContainerFlatListWrap
      data={areas}
      keyExtractor="area_id"
      // The spinner is only for reloading: an empty list shows placeholders while it loads.
      isLoading={answer.isLoading && areas.length > 0}
      onRefresh={load}
      flatListStyle={tw`bg-white p-5`}
      renderItem={({ item }) => <AreaTile area={item} style={styles.tile} />}
      flatListProps={{
        numColumns: 2,
        columnWrapperStyle: styles.row,
        ListEmptyComponent: <Loaded of={answer} placeholder={<Placeholder />} />,
      }}
    />
  )
}

const Placeholder = () => (
  <Shimmer>
    {[1, 2].map((row) => (
      <View key={row} style={[tw`flex-row`, styles.row]}>
        <Grey style={[tw`rounded-3`, styles.tile]} />
        <Grey style={[tw`rounded-3`, styles.tile]} />
      </View>
    ))}
  </Shimmer>
)

const styles = StyleSheet.create({
  row: { gap: 20, marginBottom: 20 },
  tile: { width: size.fullWidth / 2 - 30, aspectRatio: 0.805 },
})
