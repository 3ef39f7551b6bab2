import { useRef } from 'react'
import { View } from 'react-native'
import { ChooseGuestSheet } from '@/features/experience/tickets/ChooseGuestSheet'
import { translator } from '@/i18n'
import type { name, ScreenProps } from '@/navigation/name'
import { tw } from '@/theme'
import { Grey, Shimmer } from '@/widgets/base/Shimmer'
import { Button } from '@/widgets/buttons/Button'
import { ContainerScrollViewWrap } from '@/widgets/containers/ContainerScrollViewWrap'
import { FooterBar } from '@/widgets/containers/FooterBar'
import { Loaded } from '@/widgets/empty/Loaded'
import { InfoSheet } from '@/widgets/sheets/InfoSheet'
import type { SheetHandle } from '@/widgets/sheets/Sheet'
import { ExperienceOrderPreviewCell } from '../order/ExperienceOrderPreviewCell'
import { OrderDetailPreviewCell } from '../order/OrderDetailPreviewCell'
import { PromoAndCancelPolicyCell } from '../order/PromoAndCancelPolicyCell'
import { PaymentMethodCell } from '../payment/PaymentMethodCell'
import { FeesSheet } from '../price/FeesSheet'
import { amountsOf, PaymentDetailOrderCell } from '../price/PaymentDetailOrderCell'
import type { BookingConfirmation } from '../records'
import { PromoRow } from './PromoRow'
import { useOrderConfirmation } from './useOrderConfirmation'

function slotOf({ booking_detail: slot }: BookingConfirmation) {
  const { date, month_name } = slot
  const day = translator.locale === 'id' ? `${date} ${month_name}` : `${month_name} ${date}`
  return `${slot.day_name}, ${day} ${slot.open_time}-${slot.close_time} (${slot.timezone})`
}

/** The last look at an order before it is placed: who, when, and what it costs. */
export default function OrderConfirmation({ route }: ScreenProps<typeof name.ORDER_CONFIRMATION>) {
  const { data, oldBookingId, minimalGuest, maximalGuest } = route.params
  const screen = useOrderConfirmation(route.params)
  const { preview, isReschedule } = screen
  const feeSheet = useRef<SheetHandle>(null)
  const termsSheet = useRef<SheetHandle>(null)
  const guestSheet = useRef<SheetHandle>(null)
  const { tCA } = translator

  const renderOrder = (order: BookingConfirmation) => {
    const { experience, booking_detail, payment_detail } = order
    const { adult_participant, child_participant } = booking_detail
    const payload = { ...data, adult_participant, child_participant }
    return (
      <>
        <ExperienceOrderPreviewCell
          image={experience.image}
          name={experience.name}
          language={experience.language.join(', ')}
          duration={experience.duration_format}
          isOnline={experience.type === 'online'}
        />
        <OrderDetailPreviewCell
          customerData={order.customer}
          email={screen.email}
          cbTextInputValue={screen.setEmail}
          date={slotOf(order)}
          adultVisitor={adult_participant}
          childVisitor={child_participant}
          isReschedule={isReschedule}
          onPressEdit={() => guestSheet.current?._onOpen()}
        />
        <View style={tw`mt-6 border-t border-outline`} />
        <PaymentDetailOrderCell
          {...amountsOf(payment_detail, order.booking_items)}
          isConfirm
          isReschedule={isReschedule}
          selectedVoucher={screen.voucher}
          withInfo
          onPressInfo={() => feeSheet.current?._onOpen()}
        />
        <PaymentMethodCell {...{ payload, oldBookingId, isReschedule }} />
        <PromoRow
          voucher={screen.voucher}
          payload={{
            bussiness_id: order.merchant.bussiness_id,
            convenience_fee: payment_detail.convenience_fee,
            subtotal: payment_detail.subtotal,
            payment_code: screen.paymentCode,
          }}
          dataParent={{
            ...payload,
            payment_code: screen.paymentCode,
            use_balance_amount: screen.isUseBalance ? 1 : 0,
            reschedule: isReschedule ? '1' : '0',
            old_booking_id: oldBookingId,
          }}
        />
        <PromoAndCancelPolicyCell onPressLearnMore={() => termsSheet.current?._onOpen()} />
      </>
    )
  }

  const terms = preview?.experience.cancellation_terms ?? []
  return (
    <>
      <ContainerScrollViewWrap
        ListFooterComponent={
          <FooterBar>
            <Button
              text={tCA(isReschedule ? 'pay_and_request_reschedule' : 'order_now')}
              disabled={!screen.canOrder}
              isLoading={screen.isLoadingOTP}
              onPress={screen.order}
            />
          </FooterBar>
        }
      >
        <Loaded of={screen.load} placeholder={<OrderPlaceholder />}>
          {preview && renderOrder(preview)}
        </Loaded>
      </ContainerScrollViewWrap>
      <InfoSheet
        ref={termsSheet}
        isCancelInfo
        isList={Array.isArray(terms)}
        withCloseButton
        title={tCA('cancellation_policy').trim()}
        desc={Array.isArray(terms) ? terms.map((description) => ({ description })) : terms}
      />
      <FeesSheet ref={feeSheet} />
      <ChooseGuestSheet
        ref={guestSheet}
        {...screen.party}
        date={preview && slotOf(preview)}
        minimalGuest={minimalGuest}
        maximalGuest={maximalGuest}
        isShowPrivateGroup={false}
      />
    </>
  )
}

const OrderPlaceholder = () => (
  <Shimmer>
    <View style={tw`flex-row gap-4`}>
      <Grey style="h-20 w-20 rounded-3" />
      <View style={tw`flex-1 gap-3 pt-1`}>
        <Grey style="h-4 w-full rounded-1" />
        <Grey style="h-3 w-1/2 rounded-1" />
      </View>
    </View>
    <Grey style="mt-8 h-36 w-full rounded-3" />
    <Grey style="mt-8 h-48 w-full rounded-3" />
  </Shimmer>
)
