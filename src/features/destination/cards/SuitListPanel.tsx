import { memo } from 'react'
import { StyleSheet, Text, View, type ViewStyle } from 'react-native'
import { IcShare, IcShield, IcSmallStar } from '../../../asset/icons'
import { ImgDetail } from '../../../asset/images'
import { translator } from '../../../i18n'
import { colors, fonts, themeStyles, tw } from '../../../theme'
import { Grey, ImageAlt, Shimmer, TouchableOpacity, Typography } from '../../../widgets'
import { HeartButton } from '../../experience/cards/HeartButton'
import { RoundButton } from '../../experience/cards/RoundButton'
import { useWishlistFlag } from '../../wishlist/useWishlistFlag'
import type { DestinationRecord } from '../records'
import { CrowdLevelCell } from './CrowdLevelCell'

interface Props {
  place: DestinationRecord
  onPress(): void
  onPressShared(): void
}

/** A place in lists that are as wide as the screen. */
export const SuitListPanel = memo(({ place, onPress, onPressShared }: Props) => {
  const { place_id, name, address, state_name, distance, crowd_level, has_chse_certificate = true } = place
  const [isSaved, pressHeart] = useWishlistFlag('placeId', place_id, place.is_wishlist ? 1 : 0)
  return (
    <View style={styles.card}>
      <TouchableOpacity onPress={onPress}>
        <View style={styles.picture}>
          <Photo place={place} />
          <View style={styles.band}>
            <View style={tw`flex-row items-center gap-1`}>
              <IcSmallStar />
              <Text style={styles.rating}>
                {`${place.average_rating_value ?? 0} (${place.total_review ?? 0})`}
              </Text>
            </View>
            <Text numberOfLines={2} style={styles.name}>
              {name}
            </Text>
          </View>
        </View>
        <View style={tw`gap-2 p-4`}>
          <Typography type="Small-Semibold" numberOfLines={1}>
            {[state_name, distance && `${distance} km`].filter(Boolean).join(' • ')}
          </Typography>
          <Typography type="xSmall-Regular" color="black40" numberOfLines={2}>
            {address}
          </Typography>
          <View style={tw`flex-row flex-wrap items-center gap-x-4 gap-y-2`}>
            <CrowdLevelCell name={crowd_level} />
            {!!has_chse_certificate && (
              <View style={tw`flex-row items-center gap-1.5`}>
                <IcShield width={16} height={16} />
                <Typography type="xSmall-Regular">{translator.t('chse_certified')}</Typography>
              </View>
            )}
          </View>
        </View>
      </TouchableOpacity>
      <View style={styles.buttons}>
        <RoundButton
          icon={<IcShare width={18} height={18} />}
          label={translator.t('share')}
          onPress={onPressShared}
        />
        <HeartButton isSaved={isSaved} onPress={pressHeart} />
      </View>
    </View>
  )
})

const sources: string[] = ['foursquare', 'kelvaro'] satisfies DestinationRecord['image_source'][]

const Photo = ({ place: { main_image, image_source } }: { place: DestinationRecord }) =>
  main_image ? (
    <ImageAlt
      source={sources.includes(image_source) ? main_image : ImgDetail}
      style={StyleSheet.absoluteFill}
    />
  ) : (
    <Shimmer style={StyleSheet.absoluteFill}>
      <Grey style="h-full w-full" />
    </Shimmer>
  )

const styles = StyleSheet.create({
  card: { marginBottom: 20, borderRadius: 16, backgroundColor: colors.white, ...themeStyles.cardShadow },
  picture: {
    height: 204,
    overflow: 'hidden',
    borderTopLeftRadius: 16,
    borderTopRightRadius: 16,
    justifyContent: 'flex-end',
  },
  band: {
    paddingTop: 40,
    paddingBottom: 12,
    paddingHorizontal: 16,
    gap: 2,
    backgroundImage: 'linear-gradient(rgba(0,0,0,0), rgba(0,0,0,0.4) 50%, rgba(0,0,0,0.68))',
  } as ViewStyle,
  rating: { fontFamily: fonts.poppinsRegular, fontSize: 12, lineHeight: 16, color: colors.white },
  name: { fontFamily: fonts.poppinsSemibold, fontSize: 20, lineHeight: 26, color: colors.white },
  buttons: { position: 'absolute', top: 4, right: 4, flexDirection: 'row' },
})
