import dayjs from 'dayjs'
import { useRef } from 'react'
import { View } from 'react-native'
import { translator } from '@/i18n'
import { name, type ScreenProps } from '@/navigation/name'
import { tw } from '@/theme'
import { ContainerScrollViewWrap } from '@/widgets/containers/ContainerScrollViewWrap'
import type { SheetHandle } from '@/widgets/sheets/Sheet'
import { Typography } from '@/widgets/text/Typography'
import { ChooseGuestSheet } from '../sheets/ChooseGuestSheet'
import { ShowAllPriceSheet } from '../sheets/ShowAllPriceSheet'
import { DateButton, GuestButton } from '../tickets/DateGuestButton'
import { TicketList } from '../tickets/TicketList'
import { isFull, lowestPrices, pricesOf, type Ticket, timeOf } from '../tickets/tickets'
import { type ListBookingParams, useListBookingExperience } from './useListBookingExperience'

declare module '@/navigation/name' {
  interface RouteParams {
    [name.LIST_BOOKING_EXPERIENCE]: ListBookingParams
  }
}

type Props = ScreenProps<typeof name.LIST_BOOKING_EXPERIENCE>

/** A ticket as the traveller sees it, or as the business that moves a booking to it. */
function cardOf(ticket: Ticket, isSoldOut: boolean, isAgenda: boolean) {
  const { type, slot } = ticket
  const { tCA, t } = translator
  const card = { time: timeOf(slot), isSoldOut }
  if (!isAgenda)
    return {
      ...card,
      ...pricesOf(ticket),
      date: `${slot.slot_name} `,
      desc: slot.description,
      canReschedule: true,
    }
  const left = slot.quota - slot.total_booked
  return {
    ...card,
    slotAgenda: true,
    date: `Slot ${slot.slot}`,
    desc: `${tCA('remaining')} ${left} ${t('visitor')}`,
    canReschedule: type !== 'group',
  }
}

export default function ListBookingExperience({ route: { params } }: Props) {
  const screen = useListBookingExperience(params)
  const { date } = screen
  const { from, detailExperience, isPrivateGroupParam } = params
  const priceSheet = useRef<SheetHandle>(null)
  const _openAllPrice = () => priceSheet.current?._onOpen()
  const { t, tCA } = translator
  const isAgenda = from === 'agenda'

  const _renderHeader = () => (
    <View style={tw`flex-row gap-3`}>
      <DateButton date={date} isLoading={screen.isLoadingGetCalendar} onPress={screen._openCalendar} />
      {from === 'detail' && (
        <GuestButton adult={screen.adult} child={screen.child} onPress={screen._openChooseGuest} />
      )}
    </View>
  )

  const _renderTicket = () => (
    <>
      <View style={tw`mb-3 mt-6 min-h-6 flex-row items-center justify-between`}>
        <Typography type="Body" role="heading">
          {isAgenda ? tCA('choose_new_slot') : t('label_choose_ticket')}
        </Typography>
        {!isAgenda && (
          <Typography type="Small-Regular" color="blue" style="underline" onPress={_openAllPrice}>
            {t('label_see_all_price')}
          </Typography>
        )}
      </View>
      <TicketList
        slots={screen.slots}
        tickets={screen.tickets}
        cardOf={(ticket) => cardOf(ticket, isFull(ticket, screen.party), isAgenda)}
        isWaiting={screen.isWaiting}
        onRetry={screen.onRetry}
        onChoose={screen._onGotoSummary}
      />
    </>
  )

  return (
    <>
      <ContainerScrollViewWrap>
        {_renderHeader()}
        {_renderTicket()}
      </ContainerScrollViewWrap>
      <ChooseGuestSheet
        ref={screen.guestSheet}
        {...screen.sheetProps}
        date={dayjs(date).format('dddd, DD MMMM YYYY')}
        isShowPrivateGroup={!!isPrivateGroupParam}
      />
      <ShowAllPriceSheet ref={priceSheet} {...lowestPrices(detailExperience?.price)} />
    </>
  )
}
