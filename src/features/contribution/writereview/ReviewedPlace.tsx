import { View } from 'react-native'
import { useAnswer } from '@/state/useAnswer'
import { tw } from '@/theme'
import { useDidMount } from '@/utilities/hooks'
import { ImageAlt } from '@/widgets/images/ImageAlt'
import { Typography } from '@/widgets/text/Typography'
import { detailDestination } from '../destination/actions'
import type { DestinationGeneral, PlaceId } from '../destination/records'

interface Props {
  /** A storage key or a full URL. */
  picture?: string
  name?: string
  address?: string
  addressLines?: number
}

/** A row with the picture, name and address of a place. */
export const PlaceLine = ({ picture, name, address, addressLines = 2 }: Props) => (
  <View style={tw`flex-row items-center gap-3`}>
    <ImageAlt source={picture} style={tw`h-13 w-13 rounded-3`} />
    <View style={tw`flex-1`}>
      <Typography type="Small-Semibold" numberOfLines={2}>
        {name}
      </Typography>
      <Typography type="xSmall-Regular" color="black40" numberOfLines={addressLines}>
        {address}
      </Typography>
    </View>
  </View>
)

/** The place that a review or live update is about. */
export function ReviewedPlace({ place_id }: { place_id: PlaceId }) {
  const { data: place, load } = useAnswer<DestinationGeneral>((callbacks) =>
    detailDestination.getGeneralDetail({ data: { place_id }, ...callbacks }),
  )
  useDidMount(load)
  return <PlaceLine picture={place?.main_image} name={place?.name} address={place?.address} />
}
