import { View } from 'react-native'
import { useSelector } from 'react-redux'
import { selectors } from '@/state/selectors'
import { tw } from '@/theme'
import { ImageAlt } from '@/widgets/images/ImageAlt'
import { Typography } from '@/widgets/text/Typography'

interface Props {
  /** A storage key or an address. */
  picture?: string
  name?: string
  address?: string
  addressLines?: number
}

/** A place in one line. */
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

/** The place that is looked at, above what the traveller writes about it. */
export function ReviewedPlace() {
  const place = useSelector(selectors.generalInfo)
  const address = useSelector(selectors.detailDestination)?.destination_location?.address
  return <PlaceLine picture={place?.main_image} name={place?.name} address={address ?? place?.address} />
}
