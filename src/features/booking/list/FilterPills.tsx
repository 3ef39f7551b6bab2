import { View } from 'react-native'
import { IcChevronDown } from '@/asset/icons/actions'
import { translator } from '@/i18n'
import { colors, tw } from '@/theme'
import { TouchableOpacity } from '@/widgets/base/TouchableOpacity'
import { Typography } from '@/widgets/text/Typography'

interface Pill {
  /** The chosen value of the filter. */
  text?: string
  onPress(): void
}

/** The filters above a list of bookings; a tap on one opens its options. */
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
