import { useState } from 'react'
import { View } from 'react-native'
import { IcSearch } from '@/asset/icons/actions'
import { translator } from '@/i18n'
import { colors, themeStyles, tw } from '@/theme'
import { Image } from '@/widgets/base/Image'
import { TouchableOpacity } from '@/widgets/base/TouchableOpacity'
import { Typography } from '@/widgets/text/Typography'
import { bannerOf, greetingOf } from './daytime'

/** A greeting for the time of day, and the button that opens the search. */
export function SearchPanel({ onPress }: { onPress(): void }) {
  const [hour] = useState(() => new Date().getHours())
  const { t } = translator
  return (
    <View style={tw`pb-8`}>
      <Image source={bannerOf(hour).picture} resizeMode="cover" style={tw`h-80 w-full`} />
      <View style={tw`absolute inset-x-5 top-12 gap-1`}>
        <Typography type="Heading1" color="white" role="heading">
          {`${t('good')} ${t(greetingOf(hour))}`}
        </Typography>
        <Typography color="white">{t('connect_to_adventure_and_share_experience')}</Typography>
      </View>
      <TouchableOpacity
        style={[tw`absolute inset-x-5 bottom-0 rounded-4 bg-white`, themeStyles.boxShadow]}
        boxProps={{ style: tw`min-h-15 flex-row items-center gap-3 px-4 py-2` }}
        onPress={onPress}
      >
        <IcSearch stroke={colors.blue50} />
        <Typography type="Small-Regular" color="black40" containerStyle="flex-1">
          {t('placeholder_search_home')}
        </Typography>
      </TouchableOpacity>
    </View>
  )
}
