import { View } from 'react-native'
import { IcAgenda, IcBroadcast, IcOrderList, IcPromoMenu } from '@/asset/icons/menus'
import { translator } from '@/i18n'
import { name } from '@/navigation/name'
import { service } from '@/navigation/service'
import { tw } from '@/theme'
import { TouchableOpacity } from '@/widgets/base/TouchableOpacity'
import { Typography } from '@/widgets/text/Typography'

const openOrders = () =>
  service.push(name.ORDER_LIST, { statusCode: 'all', statusText: translator.tCA('all_status') })

const entries = [
  ['order_list', IcOrderList, openOrders],
  ['agenda', IcAgenda, () => service.navigate(name.AGENDA)],
  ['broadcast', IcBroadcast, () => service.navigate(name.LIST_BROADCAST)],
  ['promo', IcPromoMenu, () => service.navigate(name.PROMO_MENU)],
] as const

export const DashboardMenuPanel = () => (
  <View style={tw`flex-row items-start px-2`}>
    {entries.map(([key, Icon, open]) => (
      <TouchableOpacity
        key={key}
        style={tw`flex-1`}
        boxProps={{ style: tw`items-center gap-2 py-1` }}
        onPress={open}
      >
        <View style={tw`h-14 justify-center`}>
          <Icon />
        </View>
        <Typography type="xSmall-Regular" style="text-center">
          {translator.tCA(key)}
        </Typography>
      </TouchableOpacity>
    ))}
  </View>
)
