import { View } from 'react-native'
import { IcClose2 } from '@/asset/icons/actions'
import { translator } from '@/i18n'
import { colors, tw } from '@/theme'
import { TouchableOpacity } from '../base/TouchableOpacity'
import { Typography } from '../text/Typography'

interface Props {
  keyword: string
  onPress(): void
  onRemove(): void
}

/** A keyword that was searched for before. */
export const SearchAgain = ({ keyword, onPress, onRemove }: Props) => (
  <View style={tw`flex-row items-center`}>
    <TouchableOpacity style={tw`flex-1 py-3`} onPress={onPress}>
      <Typography type="Small-Regular" numberOfLines={1}>
        {keyword}
      </Typography>
    </TouchableOpacity>
    <TouchableOpacity
      accessibilityLabel={`${translator.t('delete')} ${keyword}`}
      hitSlop={10}
      onPress={onRemove}
    >
      <IcClose2 stroke={colors.black60} />
    </TouchableOpacity>
  </View>
)
