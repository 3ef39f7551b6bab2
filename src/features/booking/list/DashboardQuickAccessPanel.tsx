import { useWindowDimensions, View } from 'react-native'
import { useSelector } from 'react-redux'
import { IcChevronRight } from '@/asset/icons/actions'
import { ImgNoProfilePict } from '@/asset/images'
import { translator } from '@/i18n'
import { name } from '@/navigation/name'
import { service } from '@/navigation/service'
import { selectors } from '@/state/selectors'
import { colors, tw } from '@/theme'
import { TouchableOpacity } from '@/widgets/base/TouchableOpacity'
import { wholeWords } from '@/widgets/base/wholeWords'
import { ImageAlt } from '@/widgets/images/ImageAlt'
import { Typography } from '@/widgets/text/Typography'
import type { OrderStatusCount } from '../records'
import { CountCard, SummaryHeading } from './Summary'

const backgrounds = ['blue40', 'yellow60', 'rasa50'] as const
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

/** The number of bookings with each status; a tap on one opens their list. */
export function DashboardQuickAccessPanel({ isDovuzezez = false }: { isDovuzezez?: boolean }) {
  const counts: Record<string, OrderStatusCount | undefined> =
    useSelector(isDovuzezez ? selectors.myTicketDashboard : selectors.bookingStatus) ?? {}
  // Until the server has sent the numbers, grey shapes show instead of "0".
  const isLoaded = Object.keys(counts).length > 0
  const { title, highlights, others, list } = sides[isDovuzezez ? 'traveller' : 'business']
  const { fontScale } = useWindowDimensions()
  const { t, tCA } = translator
  const open = (statusCode: string, statusText = '') => service.push(list, { statusCode, statusText })
  return (
    <View style={tw`gap-3`}>
      <SummaryHeading title={t(title)} onPress={() => open('all', tCA('all_status'))} />
      <View style={tw`flex-row flex-wrap gap-3`}>
        {highlights.map((status, i) => {
          const { total = 0, status_name, images } = counts[status] ?? {}
          return (
            <TouchableOpacity
              key={status}
              accessibilityLabel={isLoaded ? undefined : t('see_more')}
              style={[tw`grow rounded-3 bg-${backgrounds[i]!}`, { flexBasis: 100 * fontScale }, wholeWords]}
              boxProps={{ style: tw`flex-1 justify-between gap-3 px-2.5 py-3` }}
              onPress={() => open(status, status_name)}
            >
              {isLoaded ? (
                <View>
                  <Typography type="Heading3-Semibold" color="white">
                    {total}
                  </Typography>
                  <Typography type="xSmall-Regular" color="white" numberOfLines={3}>
                    {status_name}
                  </Typography>
                </View>
              ) : (
                <View style={tw`gap-3 py-1 opacity-40`}>
                  <View style={tw`h-4 w-6 rounded-1 bg-white`} />
                  <View style={tw`h-3 w-4/5 rounded-1 bg-white`} />
                </View>
              )}
              <View style={tw`h-8 flex-row items-center justify-between`}>
                <Pictures
                  images={Number(total) ? images : undefined}
                  // A business sees pictures of its customers, some of whom have none.
                  alt={isDovuzezez ? undefined : ImgNoProfilePict}
                />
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
            <CountCard
              key={status}
              isLoaded={isLoaded}
              total={total}
              name={status_name}
              labelWhileLoading={t('see_more')}
              width={isDovuzezez ? '40%' : 0}
              onPress={() => open(status, status_name)}
            />
          )
        })}
      </View>
    </View>
  )
}

/** The first two pictures, overlapping, with the first one on top. */
const Pictures = ({ images = [], alt }: { images?: string[]; alt?: number }) => (
  <View style={tw`flex-row`}>
    {images.slice(0, 2).map((image, i) => (
      <ImageAlt
        key={i}
        source={image || alt}
        sourceAlt={alt}
        style={[tw`h-8 w-8 rounded-full border border-white bg-white`, { marginLeft: -14 * i, zIndex: -i }]}
      />
    ))}
  </View>
)
