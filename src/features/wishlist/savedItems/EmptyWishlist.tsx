import { View } from 'react-native'
import { IcEmptyWishlist } from '@/asset/icons/empty'
import { IcHeart } from '@/asset/icons/tabs'
import { translator } from '@/i18n'
import { colors, tw } from '@/theme'
import { Typography } from '@/widgets/text/Typography'

interface Props {
  title?: string
  /** The texts before and after the heart icon. */
  desc1?: string
  desc2?: string
}

export const EmptyWishlist = ({
  title = translator.t('wishlist_empty'),
  desc1 = translator.t('wishlist_empty_desc_1'),
  desc2 = translator.t('wishlist_empty_desc_2'),
}: Props) => (
  <View style={tw`flex-1 items-center justify-center px-5 py-10`}>
    <IcEmptyWishlist />
    <Typography type="Heading2" style="text-center" containerStyle="mt-6 mb-3">
      {title}
    </Typography>
    <View style={tw`flex-row flex-wrap items-center justify-center gap-1`}>
      <Typography color="black50">{desc1}</Typography>
      <IcHeart width={16} height={16} stroke={colors.blue50} />
      <Typography color="black50">{desc2}</Typography>
    </View>
  </View>
)
