import { View } from 'react-native'
import { IcChevronDown } from '@/asset/icons/actions'
import { translator } from '@/i18n'
import { colors, tw } from '@/theme'
import { TouchableOpacity } from '@/widgets/base/TouchableOpacity'
import { Typography } from '@/widgets/text/Typography'

interface Pill {
  /** What the list is narrowed to. */
  text?: string
  onPress(): void
}

/** What a list of bookings is narrowed to; each pill opens its choice. */
export const FilterPills = ({ pills }: { pills: Pill[] }) => (
  <View style={tw`flex-row flex-wrap gap-3 bg-white px-4 py-3`}>
    {pills.map(({ text, onPress }, i) => (
      <TouchableOpacity
        key={i}
        accessibilityLabel={text || translator.t('all_status')}
        style={[tw`grow rounded-full border border-black20`, { flexBasis: 150 }]}
        boxProps={{ style: tw`min-h-11 flex-row items-center gap-2 px-4` }}
        onPress={onPress}
      >
        <Typography type="xSmall-Regular" numberOfLines={1} containerStyle="flex-1">
          {text}
        </Typography>
        <IcChevronDown width={18} height={18} stroke={colors.blue50} />
      </TouchableOpacity>
    ))}
  </View>
)
