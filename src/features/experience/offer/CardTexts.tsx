import { type StyleProp, StyleSheet, Text, type TextStyle, View } from 'react-native'
import { IcSmallStar } from '@/asset/icons/states'
import { translator } from '@/i18n'
import { colors, fonts } from '@/theme'
import { toIDR } from '@/utilities/money'
import { OldPrice } from '@/widgets/text/OldPrice'

/**
 * Screen readers read a card in the order of its children: so they begin with the name, though the picture and
 * the rating stand above it.
 */
export const firstAtBottom = { flexDirection: 'column-reverse' } as const

/** Up to here the distance is shown, and the city beyond. */
const nearKilometres = 10

interface InfoProps {
  rating?: number
  totalReview?: number
  /** Kilometres; missing while the traveller's position is unknown. */
  distance?: number | string
  cityName?: string
}

/** The rating of an experience, and its distance or its city. Without reviews only the city shows. */
export function InfoLine({ rating = 0, totalReview = 0, distance, cityName = '' }: InfoProps) {
  const isRated = !!(rating || totalReview)
  const isNear = isRated && !!Number(distance) && Number(distance) <= nearKilometres
  const place = isNear ? `${distance} km` : cityName
  const { t } = translator
  const spoken = [
    isRated &&
      `${t('rating_label')} ${rating}, ${totalReview} ${t(totalReview === 1 ? 'review' : 'reviews')}`,
    place,
  ]
  if (!isRated && !place) return null
  return (
    <View role="img" aria-label={spoken.filter(Boolean).join(', ')} style={styles.info}>
      {isRated && (
        <View>
          <IcSmallStar />
        </View>
      )}
      <Text numberOfLines={1} style={styles.infoText}>
        {[isRated && `${rating} (${totalReview})`, place].filter(Boolean).join(' • ')}
      </Text>
    </View>
  )
}

interface PriceProps {
  price?: number
  /** The discounted price; 0 when there is none. */
  strikePrice?: number
  strikePriceFormat?: string
  /** The style of the price, without the words before it. */
  style?: StyleProp<TextStyle>
}

export function PriceLines({ price, strikePrice = 0, strikePriceFormat = '', style }: PriceProps) {
  if (price === undefined) return null
  const regular = `Rp${toIDR(price)}`
  return (
    <View style={firstAtBottom}>
      <Text style={styles.from}>
        {translator.t('start_from')}
        <Text style={[styles.price, style]}>{` ${strikePrice ? strikePriceFormat : regular}`}</Text>
      </Text>
      {!!strikePrice && <OldPrice>{regular}</OldPrice>}
    </View>
  )
}

const styles = StyleSheet.create({
  info: { flexDirection: 'row', alignItems: 'center', gap: 4, minHeight: 16 },
  infoText: {
    flexShrink: 1,
    fontFamily: fonts.poppinsRegular,
    fontSize: 12,
    lineHeight: 16,
    color: colors.black40,
  },
  from: { fontFamily: fonts.poppinsRegular, fontSize: 11, lineHeight: 20, color: colors.black40 },
  price: { fontFamily: fonts.poppinsBold, fontSize: 14, color: colors.blue50 },
})
