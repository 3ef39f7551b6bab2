import { View } from 'react-native'
import { IcArrowRight2 } from '@/asset/icons/actions'
import { translator } from '@/i18n'
import { tw } from '@/theme'
import { TouchableOpacity } from '@/widgets/base/TouchableOpacity'
import { LabelIconCell } from '@/widgets/cells/LabelIconCell'
import { Typography } from '@/widgets/text/Typography'
import type { Experience, ExperienceSlot } from '../records'
import { ChooseGuestSheet } from '../tickets/ChooseGuestSheet'
import { DateButton, GuestButton } from '../tickets/DateGuestButton'
import { chosenTicket, openOrder } from '../tickets/order'
import { TicketList } from '../tickets/TicketList'
import { firstTickets, pricesOf, timeOf } from '../tickets/tickets'
import { useBuyer } from '../tickets/useBuyer'
import type { useTickets } from '../tickets/useTickets'

export interface DetailBookingProps {
  experience_id: number
  detailExperience: Experience
  tickets: ReturnType<typeof useTickets>
  _gotoListBooking(): void
}

/** Lets travellers choose the day and the guests, and shows the first tickets for them. */
export function DetailBookingSection({ experience_id, detailExperience, ...props }: DetailBookingProps) {
  const { slots = {}, is_private_group, ...tickets } = props.tickets
  const asBuyer = useBuyer()
  const { first, hasMore } = firstTickets(slots, is_private_group)
  const { t } = translator

  const _onGotoSummary = (slot: ExperienceSlot) =>
    asBuyer(() => openOrder(chosenTicket(slot, { experience_id, ...tickets })))

  return (
    <>
      <View>
        <LabelIconCell title={t('label_booking')} />
        <View style={tw`mb-4 mt-1 flex-row gap-3`}>
          <DateButton
            title={t('label_choose_date')}
            date={tickets.date}
            isLoading={tickets.isOpeningCalendar}
            onPress={tickets.openCalendar}
          />
          <GuestButton
            title={t('label_choose_guest')}
            adult={tickets.adult}
            child={tickets.child}
            onPress={tickets.openGuests}
          />
        </View>
        <TicketList
          of={tickets.load}
          tickets={first}
          cardOf={(ticket) => ({
            ...pricesOf(ticket),
            date: ticket.slot.book_date_format,
            time: timeOf(ticket.slot),
            desc: ticket.slot.description,
            isOwner: detailExperience.is_owner,
          })}
          onChoose={_onGotoSummary}
        />
        {hasMore && (
          <TouchableOpacity
            style={tw`-mb-3 mt-2 self-center`}
            boxProps={{ style: tw`min-h-11 flex-row items-center gap-1 px-3` }}
            onPress={props._gotoListBooking}
          >
            <Typography type="Small-Semibold" color="blue">
              {t('label_see_more')}
            </Typography>
            <IcArrowRight2 width={18} height={18} />
          </TouchableOpacity>
        )}
      </View>
      <ChooseGuestSheet {...tickets.guestSheet} />
    </>
  )
}
