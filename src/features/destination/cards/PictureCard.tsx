import type { ReactNode } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { tw } from '../../../theme'
import { TouchableOpacity, Typography } from '../../../widgets'
import { HeartButton } from '../../experience/cards/HeartButton'
import { useWishlistFlag } from '../../wishlist/useWishlistFlag'
import type { DestinationRecord } from '../records'
import { LabelRatingCell } from './LabelRatingCell'
import { PlacePicture } from './PlacePicture'

interface Props {
  place: DestinationRecord
  onPress(): void
  /** In the upper left corner. */
  children: ReactNode
  style: StyleProp<ViewStyle>
}

/** A place as a picture with what there is to know on it. */
export function PictureCard({ place, onPress, children, style }: Props) {
  const [isSaved, pressHeart] = useWishlistFlag('placeId', place.place_id, place.is_wishlist)
  return (
    <View>
      <TouchableOpacity onPress={onPress}>
        <PlacePicture {...place} style={[tw`rounded-4`, style]} />
        <View style={styles.band}>
          {!!place.distance && (
            <Typography type="xSmall-Regular" color="white">
              {`${place.distance} km`}
            </Typography>
          )}
          <Typography type="Small-Semibold" color="white" numberOfLines={2}>
            {place.name}
          </Typography>
          <LabelRatingCell
            rating={place.average_rating_value}
            review={place.total_review}
            location={place.state_name}
          />
        </View>
        <View style={styles.corner}>{children}</View>
      </TouchableOpacity>
      <HeartButton
        name={place.name}
        isSaved={isSaved}
        onPress={pressHeart}
        style={tw`absolute right-0.5 top-0.5`}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  band: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    gap: 4,
    padding: 12,
    paddingTop: 40,
    borderRadius: 16,
    backgroundImage: 'linear-gradient(rgba(0,0,0,0), rgba(0,0,0,0.45) 45%, rgba(0,0,0,0.72))',
  } as ViewStyle,
  corner: { position: 'absolute', top: 10, left: 10 },
})
