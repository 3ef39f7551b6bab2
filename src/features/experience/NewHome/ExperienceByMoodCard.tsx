import { StyleSheet, Text, View, type ViewStyle } from 'react-native'
import { translator } from '@/i18n'
import { colors, fonts } from '@/theme'
import { toIDR } from '@/utilities/money'
import { TouchableOpacity } from '@/widgets/base/TouchableOpacity'
import { ImageAlt } from '@/widgets/images/ImageAlt'
import { OldPrice } from '@/widgets/text/OldPrice'
import { OnlineBadge } from '../offer/CardPicture'

interface Props {
  onPress?: () => void
  title?: string
  /** The storage key of the picture. */
  source?: string
  price?: number
  /** The discounted price as a number and as the server's text; 0 when there is no discount. */
  strikePrice?: number
  strikePriceFormat?: string | number
  online?: boolean
  cityName?: string
  /** Kilometres; 0 or missing while the distance is unknown. */
  distance?: number | string
  isLocationSaved?: boolean
  withoutContainerPadding?: boolean
}

export function ExperienceByMoodCard(props: Props) {
  const { cityName = '', strikePrice = 0, strikePriceFormat = 0 } = props
  const regular = `Rp${toIDR(props.price)}`
  return (
    <TouchableOpacity
      onPress={props.onPress}
      style={[styles.frame, !props.withoutContainerPadding && styles.spaced]}
      boxProps={{ style: styles.ground }}
    >
      <View style={styles.picture}>
        <ImageAlt source={props.source} style={StyleSheet.absoluteFill} />
        <View style={styles.band}>
          <Text numberOfLines={2} style={styles.title}>
            {props.title}
          </Text>
          {props.online ? (
            <View style={styles.place}>
              <OnlineBadge label={translator.t('online')} />
              <Text numberOfLines={1} style={[styles.text, styles.city]}>
                {cityName}
              </Text>
            </View>
          ) : (
            <Text numberOfLines={1} style={styles.text}>
              {props.isLocationSaved && Number(props.distance)
                ? `${cityName} (${props.distance} km)`
                : cityName}
            </Text>
          )}
          <Text style={styles.price}>
            {strikePrice ? `${strikePriceFormat} ` : regular}
            {!!strikePrice && <OldPrice style={styles.struck}>{regular}</OldPrice>}
          </Text>
        </View>
      </View>
    </TouchableOpacity>
  )
}

const styles = StyleSheet.create({
  frame: {
    padding: 2,
    borderRadius: 20,
    backgroundImage: 'linear-gradient(135deg, rgb(255,209,0), rgb(255,123,0))',
  } as ViewStyle,
  spaced: { marginVertical: 8 },
  ground: { padding: 2, borderRadius: 18, backgroundColor: colors.white },
  picture: { width: 174, height: 216, borderRadius: 12, overflow: 'hidden', justifyContent: 'flex-end' },
  band: {
    minHeight: 110,
    justifyContent: 'flex-end',
    gap: 4,
    padding: 12,
    // Keeps the text on the dark part of the gradient, where it can be read on any picture.
    paddingTop: 48,
    backgroundImage: 'linear-gradient(rgba(0,0,0,0), rgba(0,0,0,0.46) 50%, rgba(0,0,0,0.67))',
  } as ViewStyle,
  title: { fontFamily: fonts.poppinsSemibold, fontSize: 14, lineHeight: 18, color: colors.white },
  place: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  city: { flexShrink: 1 },
  text: { fontFamily: fonts.poppinsRegular, fontSize: 12, lineHeight: 16, color: colors.white },
  price: { fontFamily: fonts.poppinsBold, fontSize: 13, lineHeight: 18, color: colors.white },
  struck: { fontSize: 11, color: colors.white },
})
