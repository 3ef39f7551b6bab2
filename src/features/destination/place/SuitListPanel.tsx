import { memo } from 'react'
import { StyleSheet, View, type ViewStyle } from 'react-native'
import { IcShare } from '@/asset/icons/actions'
import { IcShield } from '@/asset/icons/places'
import { IcSmallStar } from '@/asset/icons/states'
import { ImgDetail } from '@/asset/images'
import type { DestinationRecord } from '@/features/contribution/destination/records'
import { openPlace } from '@/features/contribution/openPlace'
import { translator } from '@/i18n'
import { colors, themeStyles, tw } from '@/theme'
import { TouchableOpacity } from '@/widgets/base/TouchableOpacity'
import { RoundButton } from '@/widgets/buttons/RoundButton'
import { HeartButton } from '@/widgets/hearts/HeartButton'
import { useWishlistFlag } from '@/widgets/hearts/useWishlistFlag'
import { shareText } from '@/widgets/overlays/shareText'
import { Typography } from '@/widgets/text/Typography'
import { CrowdLevelCell } from '../crowd/CrowdLevelCell'
import { PlacePicture } from './PlacePicture'
import { whereabouts } from './whereabouts'

/** Places from these sources have a picture of their own; the others get a standard one. */
const sources: unknown[] = ['foursquare', 'kelvaro']

/** A place in the results of a search and on the wishlist. */
export const SuitListPanel = memo(({ place }: { place: DestinationRecord }) => {
  const { place_id, name, address, average_rating_value = 0, total_review = 0 } = place
  const [isSaved, pressHeart] = useWishlistFlag('placeId', place_id, place.is_wishlist ? 1 : 0)
  const { t } = translator
  return (
    <View style={styles.card}>
      <TouchableOpacity onPress={() => openPlace(place)}>
        <PlacePicture
          main_image={sources.includes(place.image_source) ? place.main_image : ImgDetail}
          style={styles.picture}
        />
        <View style={styles.band}>
          <View style={tw`flex-row items-center gap-1`}>
            <IcSmallStar />
            <Typography type="Small-Regular" color="white">
              {`${average_rating_value} (${total_review})`}
            </Typography>
          </View>
          <Typography type="Heading3-Semibold" color="white" numberOfLines={2}>
            {name}
          </Typography>
        </View>
        <View style={tw`gap-1 p-4`}>
          <Typography type="Small-Semibold">{whereabouts(place)}</Typography>
          <Typography type="xSmall-Regular" color="black40" numberOfLines={2}>
            {address}
          </Typography>
          <View style={tw`mt-2 flex-row flex-wrap items-center gap-x-3 gap-y-2`}>
            <CrowdLevelCell name={place.crowd_level} />
            {!!(place.has_chse_certificate ?? true) && (
              <View style={tw`flex-row items-center gap-1`}>
                <IcShield width={16} height={16} />
                <Typography type="xSmall-Semibold" color="green60">
                  {t('chse_certified')}
                </Typography>
              </View>
            )}
          </View>
        </View>
      </TouchableOpacity>
      <View style={styles.buttons}>
        <RoundButton
          icon={<IcShare width={18} height={18} />}
          label={`${t('share')} ${name}`}
          onPress={() => shareText(place.share_link)}
        />
        <HeartButton name={name} isSaved={isSaved} onPress={pressHeart} />
      </View>
    </View>
  )
})

const height = 204
const styles = StyleSheet.create({
  card: { marginBottom: 20, borderRadius: 16, backgroundColor: colors.white, ...themeStyles.cardShadow },
  picture: { height, borderTopLeftRadius: 16, borderTopRightRadius: 16 },
  // Covers the lower part of the picture.
  band: {
    gap: 2,
    marginTop: -120,
    height: 120,
    padding: 16,
    justifyContent: 'flex-end',
    backgroundImage: 'linear-gradient(rgba(0,0,0,0), rgba(0,0,0,0.4) 50%, rgba(0,0,0,0.68))',
  } as ViewStyle,
  buttons: { position: 'absolute', top: 4, right: 4, flexDirection: 'row' },
})
