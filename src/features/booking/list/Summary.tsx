import { View } from 'react-native'
import { IcChevronRight } from '@/asset/icons/actions'
import { translator } from '@/i18n'
import { colors, tw } from '@/theme'
import { Grey } from '@/widgets/base/Shimmer'
import { TouchableOpacity } from '@/widgets/base/TouchableOpacity'
import { Typography } from '@/widgets/text/Typography'

interface HeadingProps {
  title: string
  /** Opens the full list. */
  onPress(): void
}

/** The heading above the numbers of a dashboard. */
export const SummaryHeading = ({ title, onPress }: HeadingProps) => (
  <View style={tw`flex-row items-center justify-between gap-3`}>
    <Typography type="Body-Semibold" role="heading" containerStyle="flex-1">
      {title}
    </Typography>
    <TouchableOpacity hitSlop={12} boxProps={{ style: tw`flex-row items-center` }} onPress={onPress}>
      <Typography type="Small-Semibold" color="blue50">
        {translator.t('seeAll')}
      </Typography>
      <IcChevronRight width={20} height={20} stroke={colors.blue50} />
    </TouchableOpacity>
  </View>
)

interface CountProps {
  /** Until the numbers are loaded, grey shapes show. */
  isLoaded: boolean
  total?: number | string
  /** The name of the status; missing until the server has sent it. */
  name?: string
  /** For screen readers, while there is no name. */
  labelWhileLoading: string
  /** The card's width before the cards of a row grow to fill it. */
  width: number | `${number}%`
  onPress(): void
}

/** The number of bookings or complaints with one status. */
export const CountCard = ({ isLoaded, total, name, labelWhileLoading, width, onPress }: CountProps) => (
  <TouchableOpacity
    accessibilityLabel={name ? undefined : labelWhileLoading}
    style={[tw`min-h-20 grow rounded-3 border border-outline bg-white`, { flexBasis: width }]}
    boxProps={{ style: tw`flex-1 items-center justify-center px-1 py-3` }}
    onPress={onPress}
  >
    {isLoaded ? (
      <>
        <Typography type="Body-Semibold">{total}</Typography>
        <Typography type="xSmall-Regular" numberOfLines={2} style="text-center">
          {name}
        </Typography>
      </>
    ) : (
      <View style={tw`w-full items-center gap-3`}>
        <Grey style="h-4 w-6 rounded-1" />
        <Grey style="h-3 w-2/3 rounded-1" />
      </View>
    )}
  </TouchableOpacity>
)
