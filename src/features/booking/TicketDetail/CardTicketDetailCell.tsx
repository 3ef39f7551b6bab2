import { View } from 'react-native'
import { IcArrowRight2 } from '@/asset/icons/actions'
import { translator } from '@/i18n'
import { name } from '@/navigation/name'
import { service } from '@/navigation/service'
import { tw } from '@/theme'
import { TouchableOpacity } from '@/widgets/base/TouchableOpacity'
import { ButtonNew } from '@/widgets/buttons/ButtonNew'
import { TicketPart, TicketPerforation } from '@/widgets/cells/TicketCard'
import { Typography } from '@/widgets/text/Typography'
import { PaymentCountdown } from '../payment/PaymentCountdown'
import { isTransfer, TransferInstructions } from '../payment/TransferInstructions'
import { amountsOf, PaymentDetailOrderCell, usedVoucher } from '../price/PaymentDetailOrderCell'
import type { BookingRecord } from '../records'
import { TicketExperienceHeader } from './TicketExperienceHeader'
import { Entry, Note, TicketInfoSection } from './TicketInfoSection'

/** With any other status the card shows why the order was rejected. */
const withoutReason = ['confirmed', 'complete', 'complete_payment', 'pending_payment', 'new']

interface Props {
  data: BookingRecord
  /** Counted from 1. */
  ticketIndex: number
  ticketLength: number
  onPressInfo(): void
}

/** One ticket of a booking. What it shows depends on the booking's status. */
export function CardTicketDetailCell({ data, ticketIndex, ticketLength, onPressInfo }: Props) {
  const { status, reject_reason } = data
  const isUnpaid = status === 'pending_payment' || status === 'new'
  const price = (
    <PaymentDetailOrderCell
      {...amountsOf(data.payment_detail, data.booking_items)}
      isReschedule={!!data.old_booking_id}
      selectedVoucher={usedVoucher(data.payment_detail)}
      withPayMethod
      paymentMethod={data.payment_method}
      withInfo
      onPressInfo={onPressInfo}
      withoutBorderBottom
    />
  )
  return (
    <View>
      <TicketPart end="top">
        <TicketExperienceHeader ticket={data} />
      </TicketPart>
      <TicketPerforation>
        <TicketLabel {...{ status, ticketIndex, ticketLength }} />
      </TicketPerforation>
      <TicketPart end={isUnpaid ? 'bottom' : undefined}>
        {!withoutReason.includes(status) && !!reject_reason && <Note>{reject_reason}</Note>}
        {!!data.total_broadcast && <TicketAnnouncementEntry ticket={data} />}
        {isUnpaid && (
          <>
            <PaymentBlock ticket={data} />
            {price}
            <Rule />
          </>
        )}
        <TicketInfoSection ticket={data} />
        {isUnpaid && (
          <>
            <Rule />
            <PurchaseInfo ticket={data} />
          </>
        )}
      </TicketPart>
      {!isUnpaid && (
        <>
          <TicketPerforation />
          <TicketPart>
            <PurchaseInfo ticket={data} />
          </TicketPart>
          <TicketPerforation />
          <TicketPart end="bottom">
            <View style={tw`-my-3`}>{price}</View>
          </TicketPart>
        </>
      )}
    </View>
  )
}

const Rule = () => <View style={tw`my-4 h-px bg-outline`} />

function TicketLabel({
  status,
  ticketIndex,
  ticketLength,
}: Pick<Props, 'ticketIndex' | 'ticketLength'> & Pick<BookingRecord, 'status'>) {
  const { t, tCA, tCF } = translator
  const text = {
    complete_payment: t('ticket_not_issued'),
    pending_payment: t('ticket_not_issued'),
    new: t('ticket_not_issued'),
    cancel: tCF('this_order_canceled'),
    confirmed: undefined,
    complete: undefined,
  }[status]
  return (
    <Typography
      type="xSmall-Semibold"
      color="black50"
      containerStyle="rounded-2 border border-outline bg-white px-3 py-0.5"
    >
      {text ?? `${tCA('ticket')}  ${ticketIndex} ${t('of')} ${ticketLength}`}
    </Typography>
  )
}

function TicketAnnouncementEntry({ ticket }: { ticket: BookingRecord }) {
  const { experience, book_date_only, slot_id } = ticket
  const { t, tCA } = translator
  return (
    <TouchableOpacity
      style={tw`mb-4 rounded-3 bg-yellow10`}
      boxProps={{ style: tw`flex-row items-center gap-3 p-4` }}
      onPress={() =>
        service.push(name.BROADCAST_TICKET_LIST, {
          experienceId: experience.experience_id,
          bookDate: book_date_only,
          slotId: slot_id,
        })
      }
    >
      <View style={tw`flex-1 gap-1`}>
        <Typography type="Small-Semibold">{tCA('announcement')}</Typography>
        <Typography type="xSmall-Regular">{t('organizer_have_a_spesial_message')}</Typography>
      </View>
      <IcArrowRight2 />
    </TouchableOpacity>
  )
}

const PurchaseInfo = ({ ticket }: { ticket: BookingRecord }) => (
  <View style={tw`gap-4`}>
    <Entry label="purchase_id">{ticket.booking_number}</Entry>
    <Entry label="organizer">{ticket.merchant.name}</Entry>
  </View>
)

function PaymentBlock({ ticket }: { ticket: BookingRecord }) {
  const { tCA } = translator
  return (
    <View style={tw`gap-4`}>
      <Typography type="Body-Semibold" role="heading">
        {tCA('waiting_payment')}
      </Typography>
      <PaymentCountdown deadline={ticket.expired_at_timestamp} />
      {isTransfer(ticket.payment_method) ? (
        <TransferInstructions {...ticket} />
      ) : (
        <ButtonNew
          mode="ghost"
          onPress={() =>
            service.push(name.PAYMENT_WEBVIEW, {
              from: 'continue_payment_detail',
              isReschedule: !!ticket.old_booking_id,
              data: ticket,
            })
          }
        >
          {tCA('continue_payment')}
        </ButtonNew>
      )}
    </View>
  )
}
