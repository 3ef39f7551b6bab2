import { StyleSheet, Text, View } from 'react-native'
import { IcShare } from '@/asset/icons/actions'
import { translator } from '@/i18n'
import { colors, fonts, tw } from '@/theme'
import { TouchableOpacity } from '@/widgets/base/TouchableOpacity'
import { RoundButton } from '@/widgets/buttons/RoundButton'
import { HeartButton } from '@/widgets/hearts/HeartButton'
import { useWishlistFlag } from '@/widgets/hearts/useWishlistFlag'
import { CardPicture } from './CardPicture'
import { firstAtBottom, InfoLine, PriceLines } from './CardTexts'

interface Props {
  id?: number
  /** A storage key. */
  image?: string
  online?: boolean
  name?: string
  price?: number
  /** The discounted price as a number and as the server's text; 0 when there is no discount. */
  strikePrice?: number
  strikePriceFormat?: string
  /** The organizer's name. */
  powerby?: string
  rating?: number
  totalReview?: number
  /** Kilometres. */
  distance?: number | string
  city?: string
  wishlist?: 1 | 0
  onPress?(): void
  onPressShared?(): void
}

/** An experience in the results of a search. */
export function ListCardExperiencePanel(props: Props) {
  const [isSaved, pressHeart] = useWishlistFlag('experienceId', props.id, props.wishlist)
  return (
    <View style={styles.card}>
      <TouchableOpacity boxProps={{ style: firstAtBottom }} onPress={() => props.onPress?.()}>
        <View style={tw`mt-2 gap-1`}>
          <View style={[firstAtBottom, tw`gap-1`]}>
            <Text numberOfLines={2} style={styles.name}>
              {props.name}
            </Text>
            <InfoLine
              rating={props.rating}
              totalReview={props.totalReview}
              distance={props.distance}
              cityName={props.city}
            />
          </View>
          <PriceLines
            price={props.price}
            strikePrice={props.strikePrice}
            strikePriceFormat={props.strikePriceFormat}
            style={styles.price}
          />
        </View>
        <CardPicture source={props.image} online={props.online} powerby={props.powerby} style={picture} />
      </TouchableOpacity>
      <View style={styles.buttons}>
        <RoundButton
          icon={<IcShare width={18} height={18} />}
          label={`${translator.t('share')} ${props.name}`}
          onPress={() => props.onPressShared?.()}
        />
        <HeartButton name={props.name} isSaved={isSaved} onPress={pressHeart} />
      </View>
    </View>
  )
}

export const picture = { height: 204, borderRadius: 16 }

const styles = StyleSheet.create({
  card: { marginBottom: 24 },
  buttons: { position: 'absolute', top: 4, right: 4, flexDirection: 'row' },
  name: { fontFamily: fonts.poppinsSemibold, fontSize: 16, lineHeight: 22, color: colors.black60 },
  price: { fontSize: 16 },
})
