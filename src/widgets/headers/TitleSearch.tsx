import { IcSearch } from '@/asset/icons/actions'
import { translator } from '@/i18n'
import { name } from '@/navigation/name'
import { service } from '@/navigation/service'
import { colors, themeStyles, tw } from '@/theme'
import { TouchableOpacity } from '../base/TouchableOpacity'
import { Typography } from '../text/Typography'
import { HeaderRow } from './HeaderRow'

/** Looks like a text field, but opens the search, which has the real one. */
export const TitleSearch = () => (
  <HeaderRow ground={themeStyles.bottomShadow} style={tw`px-5 py-2`}>
    <TouchableOpacity
      style={tw`flex-1 rounded-4 border border-black20 bg-white px-4 py-3`}
      boxProps={{ style: tw`flex-row items-center gap-2` }}
      onPress={() => service.navigate(name.SEARCH, { screen: '' })}
    >
      <IcSearch stroke={colors.blue50} />
      <Typography type="Small-Regular" color="black40" numberOfLines={1} containerStyle="flex-1">
        {translator.t('placeholder_search')}
      </Typography>
    </TouchableOpacity>
  </HeaderRow>
)
