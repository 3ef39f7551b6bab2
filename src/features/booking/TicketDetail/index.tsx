import { useRef, useState } from 'react'
import { ScrollView, useWindowDimensions, View } from 'react-native'
import { IcEmptyI } from '@/asset/icons/empty'
import { translator } from '@/i18n'
import type { name, ScreenProps } from '@/navigation/name'
import { maxAppWidth } from '@/platform/page'
import { tw } from '@/theme'
import { ContainerSafeAreaViewWrap } from '@/widgets/containers/ContainerSafeAreaViewWrap'
import { CardEmptyPanel } from '@/widgets/empty/CardEmptyPanel'
import { Loaded } from '@/widgets/empty/Loaded'
import { ImageAlt } from '@/widgets/images/ImageAlt'
import { Carousel } from '@/widgets/media/Carousel'
import type { SheetHandle } from '@/widgets/sheets/Sheet'
import { FeesSheet } from '../price/FeesSheet'
import { TicketPlaceholder } from '../ticket/TicketPlaceholder'
import { useBooking } from '../ticket/useBooking'
import { CardTicketDetailCell } from './CardTicketDetailCell'

declare module '@/navigation/name' {
  interface RouteParams {
    [name.TICKET_DETAIL]: { bookingId: number }
  }
}

/** The tickets of one booking lie side by side over the experience's picture. */
export default function TicketDetail({ route }: ScreenProps<typeof name.TICKET_DETAIL>) {
  const { tickets, load } = useBooking(route.params.bookingId)
  const [height, setHeight] = useState(0)
  const width = Math.min(useWindowDimensions().width, maxAppWidth)
  const feeSheet = useRef<SheetHandle>(null)
  const { t } = translator

  return (
    <ContainerSafeAreaViewWrap safeAreaViewStyle={tw`bg-white`}>
      <View style={tw`flex-1`} onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}>
        <View style={[tw`absolute inset-0`, { pointerEvents: 'none' }]}>
          {tickets[0] && <ImageAlt source={tickets[0].experience.image} style={{ width, height: 376 }} />}
          <View
            style={[
              tw`absolute bottom-0 left-0 right-0 top-6`,
              {
                backgroundImage: `linear-gradient(rgba(255,255,255,0), rgba(255,255,255,1) ${0.75 * width}px)`,
              },
            ]}
          />
        </View>
        {tickets.length ? (
          <Carousel
            data={tickets}
            height={height}
            width={width}
            itemWidth={Math.round(0.9 * width)}
            sideScale={0.95}
            renderItem={(ticket, i) => (
              <ScrollView tabIndex={0} showsVerticalScrollIndicator={false} contentContainerStyle={tw`py-5`}>
                <CardTicketDetailCell
                  data={ticket}
                  ticketIndex={i + 1}
                  ticketLength={tickets.length}
                  onPressInfo={() => feeSheet.current?._onOpen()}
                />
              </ScrollView>
            )}
          />
        ) : (
          <View style={tw`flex-1 px-4 pt-5`}>
            <Loaded of={load} placeholder={<TicketPlaceholder />}>
              <CardEmptyPanel icon={<IcEmptyI />} title={t('you_dont_have_ticket')} />
            </Loaded>
          </View>
        )}
      </View>
      <FeesSheet ref={feeSheet} />
    </ContainerSafeAreaViewWrap>
  )
}
