import { memo } from 'react'
import { StyleSheet, Text, View } from 'react-native'
import { colors, fonts, size } from '@/theme'
import { TouchableOpacity } from '@/widgets/base/TouchableOpacity'
import { HeartButton } from '@/widgets/hearts/HeartButton'
import { useWishlistFlag } from '@/widgets/hearts/useWishlistFlag'
import type { PictureValue } from '@/widgets/images/files'
import { CardPicture } from './CardPicture'
import { firstAtBottom, InfoLine, PriceLines } from './CardTexts'

export interface ExperienceCellProps {
  id?: number | string
  title?: string
  /** A storage key, or a picture source that is shown as it is. */
  source?: PictureValue
  summary?: boolean
  /** The organizer's name. */
  powerby?: string
  online?: boolean
  price?: number
  /** The discounted price as a number and as the server's text; 0 when there is no discount. */
  strikePrice?: number
  strikePriceFormat?: string
  rating?: number
  totalReview?: number
  /** Kilometres. */
  distance?: number | string
  /** Whether the traveller's position is known: the distance only shows then. */
  isLocationSaved?: boolean
  cityName?: string
  wishlist?: 1 | 0
  /** Only an "experience" has a heart to save it. */
  type?: string
  /** For a row that scrolls sideways; otherwise the card fits a list of two columns. */
  slideRight?: boolean
  withoutContainerPadding?: boolean
  onPress?: () => void
}

/** An experience in lists of two columns and in rows. */
export const CardListExperienceCell = memo((props: ExperienceCellProps) => {
  const { type = 'experience', slideRight, withoutContainerPadding } = props
  const [isSaved, pressHeart] = useWishlistFlag('experienceId', props.id, props.wishlist)
  const box = slideRight ? boxes.row : boxes.grid
  return (
    <View style={[{ width: box.width }, !withoutContainerPadding && styles.padded]}>
      <TouchableOpacity onPress={props.onPress} disabled={!props.onPress} boxProps={{ style: firstAtBottom }}>
        <View style={styles.texts}>
          <View style={[firstAtBottom, styles.lines]}>
            <Text numberOfLines={2} style={styles.title}>
              {props.title}
            </Text>
            <InfoLine
              rating={props.rating}
              totalReview={props.totalReview}
              distance={props.isLocationSaved ? props.distance : undefined}
              cityName={props.cityName}
            />
          </View>
          <PriceLines
            price={props.price}
            strikePrice={props.strikePrice}
            strikePriceFormat={props.strikePriceFormat}
          />
        </View>
        <CardPicture source={props.source} online={props.online} powerby={props.powerby} style={box} />
      </TouchableOpacity>
      {type === 'experience' && (
        <HeartButton
          name={props.title}
          isSaved={isSaved}
          onPress={pressHeart}
          style={[styles.heart, !withoutContainerPadding && styles.heartBelowPadding]}
        />
      )}
    </View>
  )
})

const rowWidth = 0.465 * size.fullWidth
export const boxes = {
  grid: { width: size.fullWidth / 2 - 30, height: 216 },
  row: { width: rowWidth, height: 1.2413 * rowWidth },
}

const styles = StyleSheet.create({
  padded: { paddingTop: 18 },
  texts: { marginTop: 8, gap: 2 },
  lines: { gap: 2 },
  title: { fontFamily: fonts.poppinsSemibold, fontSize: 14, lineHeight: 18, color: colors.black60 },
  heart: { position: 'absolute', top: 2, right: 2 },
  heartBelowPadding: { top: 20 },
})
