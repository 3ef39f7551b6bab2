import { useRef } from 'react'
import { View } from 'react-native'
import { useDispatch } from 'react-redux'
import { isAccepted } from '@/api/reply'
import { guestsText } from '@/features/booking/guests'
import { booking } from '@/features/booking/order/actions'
import {
  amountsOf,
  PaymentDetailOrderCell,
  usedVoucher,
} from '@/features/booking/price/PaymentDetailOrderCell'
import type { MerchantOrderDetail } from '@/features/booking/records'
import { translator } from '@/i18n'
import type { name, ScreenProps } from '@/navigation/name'
import { service } from '@/navigation/service'
import { useAnswer } from '@/state/useAnswer'
import { tw } from '@/theme'
import { useDidMount } from '@/utilities/hooks'
import { ContainerScrollViewWrap } from '@/widgets/containers/ContainerScrollViewWrap'
import { Loaded } from '@/widgets/empty/Loaded'
import { useSending } from '@/widgets/inputs/useSending'
import { InfoSheet } from '@/widgets/sheets/InfoSheet'
import { ReasonRejectionSheet } from '@/widgets/sheets/ReasonRejectionSheet'
import type { SheetHandle } from '@/widgets/sheets/Sheet'
import { SuccessPopUpSheet } from '@/widgets/sheets/SuccessPopUpSheet'
import { BookingDetailCell, PayMethodCell } from '../orders/BookingDetailCell'
import {
  CustomerOrderPlaceholder,
  CustomerOrderPreviewCell,
  YellowNote,
} from '../orders/CustomerOrderPreviewCell'
import { DecisionFooter } from '../orders/DecisionFooter'
import { useConfirmation } from '../orders/useConfirmation'

declare module '@/navigation/name' {
  interface RouteParams {
    [name.ORDER_DETAIL]: { orderId: number | string }
  }
}

export default function OrderDetail({ route }: ScreenProps<typeof name.ORDER_DETAIL>) {
  const { orderId } = route.params
  const dispatch = useDispatch()
  const rejectSheet = useRef<SheetHandle>(null)
  const successSheet = useRef<SheetHandle>(null)
  const infoSheet = useRef<SheetHandle>(null)
  const { isBusy, sending } = useSending()
  const { t, tCA } = translator

  const { data: order, ...load } = useAnswer<MerchantOrderDetail>((callbacks) =>
    booking.getBookingDetail({ orderId, ...callbacks }),
  )
  useDidMount(load.load)
  const { confirm, confirming, sheets } = useConfirmation(load.retry, service.goBack)

  const reject = (reject_reason: string) =>
    dispatch(
      booking.manageBooking({
        filter: { booking_id: order!.booking_id, status: 'rejected', reject_reason },
        refresh: load.retry,
        ...sending,
        cb: (reply) => isAccepted(reply) && successSheet.current?._onOpen(),
      }),
    )

  return (
    <>
      <ContainerScrollViewWrap
        scrollViewStyle={tw`py-5`}
        ListFooterComponent={
          order?.status === 'complete_payment' && (
            <DecisionFooter
              sending={isBusy ? 'reject' : !!confirming && 'confirm'}
              onReject={() => rejectSheet.current?._onOpen()}
              onConfirm={() => confirm(order)}
            />
          )
        }
      >
        {order ? (
          <Order {...order} onPressInfo={() => infoSheet.current?._onOpen()} />
        ) : (
          <Loaded of={load} placeholder={<CustomerOrderPlaceholder />} />
        )}
      </ContainerScrollViewWrap>
      <ReasonRejectionSheet
        ref={rejectSheet}
        isOrderRejection
        list={[
          { id: 1, reason: t('reject_reason_1') },
          { id: 2, reason: t('reject_reason_2') },
        ]}
        onSubmit={reject}
      />
      <SuccessPopUpSheet
        ref={successSheet}
        withCloseButton
        title={tCA('order_successfully_cancel')}
        desc={t('funds_have_been_forward_reject')}
        closeFnc={service.goBack}
      />
      <InfoSheet ref={infoSheet} isPaymentInfo withCloseButton title={t('payment_detail')} />
      {sheets}
    </>
  )
}

function Order({ onPressInfo, ...order }: MerchantOrderDetail & { onPressInfo(): void }) {
  const { customer, payment_detail, payment_method, old_booking_id, reject_reason } = order
  return (
    <>
      <CustomerOrderPreviewCell
        customerImage={customer.avatar}
        customerName={customer.name}
        experienceName={order.experience.name}
        experienceDate={order.created_at_format}
        whatsAppNumber={customer.phone_number}
        oldBookingId={old_booking_id}
        statusName={order.status_name}
      />
      {!!reject_reason && (
        <View style={tw`pt-5`}>
          <YellowNote>{reject_reason}</YellowNote>
        </View>
      )}
      <BookingDetailCell
        withBookingNumber
        bookingNumber={order.booking_number}
        date={order.book_date_format}
        type={order.booking_type}
        totalParticipant={guestsText(order.adult_participant, order.child_participant)}
      />
      <PaymentDetailOrderCell
        {...amountsOf(payment_detail, order.booking_items)}
        withInfo
        onPressInfo={onPressInfo}
        isReschedule={!!old_booking_id}
        selectedVoucher={usedVoucher(payment_detail)}
        totalIncome={order.total_income_format}
      />
      <PayMethodCell payMethod={payment_method} />
    </>
  )
}
