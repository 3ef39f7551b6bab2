import { type StyleProp, View, type ViewStyle } from 'react-native'
import { IcChevronRight } from '@/asset/icons/actions'
import { IcDollars } from '@/asset/icons/orders'
import { translator } from '@/i18n'
import { name } from '@/navigation/name'
import { service } from '@/navigation/service'
import { tw } from '@/theme'
import { Grey } from '../base/Shimmer'
import { TouchableOpacity } from '../base/TouchableOpacity'
import { Typography } from '../text/Typography'

interface Props {
  /** The formatted amount. Until the server has sent it, a grey placeholder shows. */
  amount?: string | number
  style?: StyleProp<ViewStyle>
}

/** The user's balance; a press opens its history. */
export const BalanceCell = ({ amount, style }: Props) => (
  <TouchableOpacity
    boxProps={{
      style: [
        tw`flex-row flex-wrap items-center justify-between gap-x-2 rounded-3 bg-blue10 px-4 py-1`,
        style,
      ],
    }}
    onPress={() => service.navigate(name.BALANCE_HISTORY)}
  >
    <View style={tw`flex-row items-center gap-2 py-2`}>
      <IcDollars />
      <Typography type="Small-Semibold">{translator.tCA('balance')}</Typography>
    </View>
    <View style={tw`min-h-9 shrink flex-row items-center gap-1`}>
      {amount === undefined ? (
        <Grey style="h-4 w-20 rounded-1" />
      ) : (
        <Typography type="Body-Semibold" color="blue50" containerStyle="shrink">
          {amount}
        </Typography>
      )}
      <IcChevronRight width={20} height={20} />
    </View>
  </TouchableOpacity>
)
