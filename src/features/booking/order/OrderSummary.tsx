import { View } from 'react-native'
import { translator } from '@/i18n'
import { tw } from '@/theme'
import { Typography } from '@/widgets/text/Typography'
import { amountsOf, PaymentDetailOrderCell, usedVoucher } from '../price/PaymentDetailOrderCell'
import type { BookingResult } from '../records'
import { ExperienceOrderPreviewCell } from './ExperienceOrderPreviewCell'

interface Props {
  result: Partial<BookingResult>
  isReschedule?: boolean
}

/** What was ordered and what it cost, shown below the result of a payment. */
export function OrderSummary({ result, isReschedule }: Props) {
  const { experience, payment_detail, booking_items } = result
  const { tCA } = translator
  return (
    <>
      <Typography type="Body-Semibold" role="heading" containerStyle="mb-3">
        {tCA('your_order')}
      </Typography>
      <ExperienceOrderPreviewCell
        image={experience?.image}
        name={experience?.name}
        isOnline={experience?.type === 'online'}
        language={experience?.language?.join(', ')}
        duration={experience?.duration_format}
      />
      <Typography type="Small-Regular" color="black40" containerStyle="mt-5">
        {tCA('date')}
      </Typography>
      <Typography type="Small-Semibold" containerStyle="mt-0.5">
        {result.book_date_format}
      </Typography>
      <View style={tw`mt-5 border-t border-outline`} />
      <PaymentDetailOrderCell
        {...amountsOf(payment_detail, booking_items)}
        withPurchaseID
        purchaseID={result.booking_number}
        withPayMethod
        paymentMethod={payment_detail?.payment_method}
        selectedVoucher={usedVoucher(payment_detail)}
        isReschedule={isReschedule}
        withoutBorderBottom
      />
    </>
  )
}
