import type { ReactNode } from 'react'
import { type StyleProp, View, type ViewStyle } from 'react-native'
import type { DestinationRecord } from '@/features/contribution/destination/records'
import { tw } from '@/theme'
import { TouchableOpacity } from '@/widgets/base/TouchableOpacity'
import { HeartButton } from '@/widgets/hearts/HeartButton'
import { useWishlistFlag } from '@/widgets/hearts/useWishlistFlag'
import { PlaceCaption } from './PlaceCaption'
import { PlacePicture } from './PlacePicture'

interface Props {
  place: DestinationRecord
  onPress(): void
  /** In the upper left corner. */
  children: ReactNode
  style: StyleProp<ViewStyle>
}

/** The picture of a place, with its name, rating and heart on it. */
export function PictureCard({ place, onPress, children, style }: Props) {
  const [isSaved, pressHeart] = useWishlistFlag('placeId', place.place_id, place.is_wishlist)
  return (
    <View>
      <TouchableOpacity onPress={onPress}>
        <PlacePicture {...place} style={[tw`rounded-4`, style]} />
        <PlaceCaption place={place} style={tw`absolute inset-x-0 bottom-0 rounded-4`} />
        <View style={tw`absolute left-2.5 top-2.5`}>{children}</View>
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
