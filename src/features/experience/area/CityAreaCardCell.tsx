import { memo } from 'react'
import { StyleSheet, View } from 'react-native'
import type { ExperienceArea } from '@/features/destination/records'
import { Grey, Shimmer } from '@/widgets/base/Shimmer'
import { AreaTile } from './AreaTile'

interface Props {
  data?: { item?: ExperienceArea; index: number }
}

/** An area in the home's row of areas. */
export const CityAreaCardCell = memo(({ data }: Props) => {
  const area = data?.item
  return (
    <View style={[styles.cell, !data?.index && styles.first]}>
      {!area?.image ? (
        <Shimmer>
          <Grey style={[styles.tile, styles.round]} />
        </Shimmer>
      ) : (
        <AreaTile area={area} style={styles.tile} />
      )}
    </View>
  )
})

const styles = StyleSheet.create({
  cell: { marginRight: 20 },
  first: { marginLeft: 20 },
  tile: { width: 120, height: 148 },
  round: { borderRadius: 12 },
})
