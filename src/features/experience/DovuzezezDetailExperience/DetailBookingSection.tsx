import dayjs from 'dayjs'
import { View } from 'react-native'
import { IcArrowRight2 } from '@/asset/icons/actions'
import { translator } from '@/i18n'
import { tw } from '@/theme'
import { TouchableOpacity } from '@/widgets/base/TouchableOpacity'
import { LabelIconCell } from '@/widgets/cells/LabelIconCell'
import { Typography } from '@/widgets/text/Typography'
import { ChooseGuestSheet } from '../sheets/ChooseGuestSheet'
import { DateButton, GuestButton } from '../tickets/DateGuestButton'
import { TicketList } from '../tickets/TicketList'
import { firstTickets, hasMore, isFull, pricesOf, timeOf } from '../tickets/tickets'
import { type DetailBookingProps, useDetailBookingSection } from './useDetailBookingSection'

export function DetailBookingSection(props: DetailBookingProps) {
  const section = useDetailBookingSection(props)
  const { date, slots, is_private_group } = section
  const { detailExperience, isPrivateGroupParam } = props
  const { t } = translator

  const _renderBooking = () => (
    <View>
      <LabelIconCell title={t('label_booking')} />
      <View style={tw`mb-4 mt-1 flex-row gap-3`}>
        <DateButton
          title={t('label_choose_date')}
          date={date}
          isLoading={section.isLoadingGetCalendar}
          onPress={section._openCalendar}
        />
        <GuestButton
          title={t('label_choose_guest')}
          adult={section.adult}
          child={section.child}
          onPress={() => section.guestSheet.current?._onOpen()}
        />
      </View>
      <TicketList
        slots={slots}
        tickets={firstTickets(slots, is_private_group)}
        cardOf={(ticket) => ({
          ...pricesOf(ticket),
          date: ticket.slot.book_date_format,
          time: timeOf(ticket.slot),
          desc: ticket.slot.description,
          isOwner: detailExperience.is_owner,
          isSoldOut: isFull(ticket, section),
          canReschedule: true,
        })}
        isWaiting={section.isWaiting}
        onRetry={section.onRetry}
        onChoose={section._onGotoSummary}
      />
      {hasMore(slots, isPrivateGroupParam && is_private_group) && (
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
  )

  return (
    <>
      {_renderBooking()}
      <ChooseGuestSheet
        ref={section.guestSheet}
        {...section.sheetProps}
        date={dayjs(date).format('dddd, DD MMMM YYYY')}
        isShowPrivateGroup={isPrivateGroupParam}
      />
    </>
  )
}
