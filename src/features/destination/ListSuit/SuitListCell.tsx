import { StyleSheet, View } from 'react-native'
import { IcShield } from '@/asset/icons/places'
import { IcSmallStar } from '@/asset/icons/states'
import { translator } from '@/i18n'
import { colors, themeStyles, tw } from '@/theme'
import { TouchableOpacity } from '@/widgets/base/TouchableOpacity'
import { HeartButton } from '@/widgets/hearts/HeartButton'
import { useWishlistFlag } from '@/widgets/hearts/useWishlistFlag'
import { Typography } from '@/widgets/text/Typography'
import { CrowdLevelCell } from '../crowd/CrowdLevelCell'
import { whereabouts } from '../place/whereabouts'
import type { SuitcaseRecommendation } from '../records'

interface Props {
  place: SuitcaseRecommendation
  onPress(): void
}

/** Name, rating and crowd level of a recommended place, in a box on its photos. */
export function SuitListCell({ place, onPress }: Props) {
  const [isSaved, pressHeart] = useWishlistFlag('placeId', place.place_id, place.is_wishlist)
  const { t } = translator
  const facts = [`${place.average_rating_value ?? 0} (${place.total_review || 0})`, whereabouts(place)]
  return (
    <View style={styles.box}>
      <TouchableOpacity onPress={onPress} boxProps={{ style: tw`gap-2 p-4 pr-16` }}>
        <Typography type="Heading3" numberOfLines={2} role="heading">
          {place.name}
        </Typography>
        <View style={tw`flex-row items-center gap-1`}>
          <IcSmallStar />
          <Typography type="Small-Regular" containerStyle="flex-1">
            {facts.filter(Boolean).join(' • ')}
          </Typography>
        </View>
        <View style={tw`flex-row flex-wrap items-center gap-3`}>
          <CrowdLevelCell name={place.crowd_level} />
          {!!place.has_chse_certificate && (
            <View style={tw`flex-row items-center gap-1`}>
              <IcShield width={16} height={16} />
              <Typography type="xSmall-Semibold" color="green">
                {t('chse_certified')}
              </Typography>
            </View>
          )}
        </View>
      </TouchableOpacity>
      <View style={tw`absolute right-2 top-2 items-center`}>
        <HeartButton name={place.name} isSaved={isSaved} onPress={pressHeart} />
        <Typography type="xSmall-Regular" color="blue" style="-mt-1" aria-hidden>
          {t('save')}
        </Typography>
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  box: {
    position: 'absolute',
    left: 20,
    right: 20,
    bottom: 100,
    borderRadius: 16,
    backgroundColor: colors.white,
    ...themeStyles.bottomShadow,
  },
})
