import { useRef } from 'react'
import { View } from 'react-native'
import { translator } from '@/i18n'
import type { name, ScreenProps } from '@/navigation/name'
import { tw } from '@/theme'
import { ContainerScrollViewWrap } from '@/widgets/containers/ContainerScrollViewWrap'
import type { SheetHandle } from '@/widgets/sheets/Sheet'
import { Typography } from '@/widgets/text/Typography'
import { ChooseGuestSheet } from '../tickets/ChooseGuestSheet'
import { DateButton, GuestButton } from '../tickets/DateGuestButton'
import { ShowAllPriceSheet } from '../tickets/ShowAllPriceSheet'
import { TicketList } from '../tickets/TicketList'
import { pricesOf, type Ticket, timeOf } from '../tickets/tickets'
import { type ListBookingParams, useListBookingExperience } from './useListBookingExperience'

declare module '@/navigation/name' {
  interface RouteParams {
    [name.LIST_BOOKING_EXPERIENCE]: ListBookingParams
  }
}

type Props = ScreenProps<typeof name.LIST_BOOKING_EXPERIENCE>

const ticketCard = (ticket: Ticket) => ({
  ...pricesOf(ticket),
  date: ticket.slot.slot_name || ticket.slot.book_date_format,
  time: timeOf(ticket.slot),
  desc: ticket.slot.description,
})

/** The card of a slot for a business that moves its guests there: it shows the places left, not the price. */
function agendaCard({ type, slot }: Ticket) {
  const { tCA, t } = translator
  return {
    slotAgenda: true,
    date: `Slot ${slot.slot}`,
    time: timeOf(slot),
    desc: `${tCA('remaining')} ${slot.quota - slot.total_booked} ${t('visitor')}`,
    canReschedule: type === 'individu',
  }
}

export default function ListBookingExperience({ route: { params } }: Props) {
  const screen = useListBookingExperience(params)
  const { from, detailExperience } = params
  const priceSheet = useRef<SheetHandle>(null)
  const { t, tCA } = translator
  const isAgenda = from === 'agenda'

  return (
    <>
      <ContainerScrollViewWrap>
        <View style={tw`flex-row gap-3`}>
          <DateButton date={screen.date} isLoading={screen.isOpeningCalendar} onPress={screen.openCalendar} />
          {from === 'detail' && (
            <GuestButton adult={screen.adult} child={screen.child} onPress={screen.openGuests} />
          )}
        </View>
        <View style={tw`mb-3 mt-6 min-h-6 flex-row items-center justify-between`}>
          <Typography type="Body" role="heading">
            {isAgenda ? tCA('choose_new_slot') : t('label_choose_ticket')}
          </Typography>
          {!!detailExperience && (
            <Typography
              type="Small-Regular"
              color="blue"
              style="underline"
              onPress={() => priceSheet.current?._onOpen()}
            >
              {t('label_see_all_price')}
            </Typography>
          )}
        </View>
        <TicketList
          of={screen.load}
          tickets={screen.tickets}
          cardOf={isAgenda ? agendaCard : ticketCard}
          onChoose={screen._onGotoSummary}
        />
      </ContainerScrollViewWrap>
      <ChooseGuestSheet {...screen.guestSheet} />
      <ShowAllPriceSheet ref={priceSheet} price={detailExperience?.price} />
    </>
  )
}
