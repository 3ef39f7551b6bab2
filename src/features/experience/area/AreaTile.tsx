import type { StyleProp, ViewStyle } from 'react-native'
import type { ExperienceArea } from '@/features/destination/records'
import { PictureTile } from '@/widgets/images/PictureTile'
import { openArea } from '../openDetail'

interface Props {
  area: ExperienceArea
  style: StyleProp<ViewStyle>
}

/** An area's picture and name; a tap shows its experiences. */
export const AreaTile = ({ area: { area_id, area_name, image, image_s3 }, style }: Props) => (
  <PictureTile
    source={image_s3}
    sourceAlt={image}
    label={area_name}
    style={style}
    onPress={() => openArea(area_id, area_name)}
  />
)
