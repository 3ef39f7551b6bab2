import { useWindowDimensions, View } from 'react-native'
import { useSelector } from 'react-redux'
import { IcChevronRight } from '../../../asset/icons'
import { translator } from '../../../i18n'
import { name } from '../../../navigation/name'
import { service } from '../../../navigation/service'
import { selectors } from '../../../state/selectors'
import { colors, tw } from '../../../theme'
import { ImageAlt, TouchableOpacity, Typography } from '../../../widgets'
import type { OrderStatusCount } from '../records'

const grounds = ['blue40', 'yellow60', 'rasa50'] as const
const sides = {
  traveller: {
    title: 'your_summary_order',
    highlights: ['confirmed', 'reschedule', 'pending_payment'],
    others: ['complete_payment', 'completed', 'cancel', 'complain'],
    list: name.MYTICKET_LIST,
  },
  business: {
    title: 'quick_access',
    highlights: ['complete_payment', 'reschedule', 'complain'],
    others: ['ongoing', 'cancel', 'completed'],
    list: name.ORDER_LIST,
  },
} as const

/** How many bookings there are of each status; each count leads to its list. */
export function DashboardQuickAccessPanel({ isDovuzezez = false }: { isDovuzezez?: boolean }) {
  const counts: Record<string, OrderStatusCount | undefined> =
    useSelector(isDovuzezez ? selectors.myTicketDashboard : selectors.bookingStatus) ?? {}
  // Nobody shall read "0" before the server has counted.
  const none = Object.keys(counts).length ? 0 : ' '
  const { title, highlights, others, list } = sides[isDovuzezez ? 'traveller' : 'business']
  const { fontScale } = useWindowDimensions()
  const { t, tCA } = translator
  const open = (statusCode: string, statusText = '') => service.navigate(list, { statusCode, statusText })
  return (
    <View style={tw`gap-3`}>
      <View style={tw`flex-row items-center justify-between gap-3`}>
        <Typography type="Body-Semibold" role="heading" containerStyle="flex-1">
          {t(title)}
        </Typography>
        <TouchableOpacity
          hitSlop={12}
          boxProps={{ style: tw`flex-row items-center` }}
          onPress={() => open('all', tCA('all_status'))}
        >
          <Typography type="Small-Semibold" color="blue50">
            {t('seeAll')}
          </Typography>
          <IcChevronRight width={20} height={20} stroke={colors.blue50} />
        </TouchableOpacity>
      </View>
      <View style={tw`flex-row flex-wrap gap-3`}>
        {highlights.map((status, i) => {
          const { total = none, status_name, images } = counts[status] ?? {}
          return (
            <TouchableOpacity
              key={status}
              style={[tw`grow rounded-3 bg-${grounds[i]!}`, { flexBasis: 100 * fontScale }]}
              boxProps={{ style: tw`flex-1 justify-between gap-3 px-2.5 py-3` }}
              onPress={() => open(status, status_name)}
            >
              <View>
                <Typography type="Heading3-Semibold" color="white">
                  {total}
                </Typography>
                <Typography type="xSmall-Regular" color="white" numberOfLines={3}>
                  {status_name}
                </Typography>
              </View>
              <View style={tw`h-8 flex-row items-center justify-between`}>
                <Pictures images={Number(total) ? images : undefined} />
                <View style={tw`h-6 w-6 items-center justify-center rounded-full bg-white`}>
                  <IcChevronRight width={16} height={16} stroke={colors.blue} />
                </View>
              </View>
            </TouchableOpacity>
          )
        })}
      </View>
      <View style={tw`flex-row flex-wrap gap-3`}>
        {others.map((status) => {
          const { total, status_name } = counts[status] ?? {}
          return (
            <TouchableOpacity
              key={status}
              accessibilityLabel={status_name ? undefined : t('see_more')}
              style={[
                tw`min-h-20 grow rounded-3 border border-outline bg-white`,
                { flexBasis: isDovuzezez ? '40%' : 0 },
              ]}
              boxProps={{ style: tw`flex-1 items-center justify-center px-2 py-3` }}
              onPress={() => open(status, status_name)}
            >
              <Typography type="Body-Semibold">{total}</Typography>
              <Typography type="xSmall-Regular" numberOfLines={2} style="text-center">
                {status_name}
              </Typography>
            </TouchableOpacity>
          )
        })}
      </View>
    </View>
  )
}

/** The first two, the earlier one on top. */
const Pictures = ({ images = [] }: { images?: string[] }) => (
  <View style={tw`flex-row`}>
    {images.slice(0, 2).map((image, i) => (
      <ImageAlt
        key={i}
        source={image}
        style={[tw`h-8 w-8 rounded-full border border-white bg-white`, { marginLeft: -14 * i, zIndex: -i }]}
      />
    ))}
  </View>
)
