import type { ReactNode } from 'react'
import { Text, View } from 'react-native'
import { IcInfo } from '@/asset/icons/states'
import { translator } from '@/i18n'
import { colors, fonts, tw } from '@/theme'
import { TouchableOpacity } from '@/widgets/base/TouchableOpacity'
import { ImageAlt } from '@/widgets/images/ImageAlt'
import { copyText } from '@/widgets/overlays/copyText'
import { Typography } from '@/widgets/text/Typography'
import type { BookingResult, PaymentDetail, PaymentInfo } from '../records'

/** Methods that are paid on the payment page; all others are transfers. */
const paidOnPage: (string | undefined)[] = ['GoPay', 'ShopeePay', 'Credit Card']
export const isTransfer = (method: string | undefined) => !paidOnPage.includes(method)

/** Mandiri takes a company code and a bill number, other banks an account number. */
export function accountOf({ va_number }: Partial<PaymentInfo> = {}) {
  if (typeof va_number !== 'object') return { number: va_number }
  return { number: va_number.bill_key, company: va_number.biller_code }
}

interface Props {
  payment_method?: string
  payment_info?: Partial<PaymentInfo>
  payment_detail?: Partial<PaymentDetail>
  customer?: Partial<BookingResult['customer']>
}

/** Where the money goes, and how much. */
export function TransferInstructions({ payment_method, payment_info, payment_detail, customer }: Props) {
  const { number, company } = accountOf(payment_info)
  const { t, tCA } = translator
  return (
    <View style={tw`gap-3`}>
      <Typography type="Body-Semibold" role="heading">
        {tCA('please_transfer_to')}
      </Typography>
      <Typography type="Small-Regular">
        {company ? `${payment_method} - ${t('company_code')} (${company})` : payment_method}
      </Typography>
      <CopyBox value={number}>
        {payment_info && (
          <ImageAlt
            source={payment_info.thumbnail_s3}
            sourceAlt={payment_info.thumbnail}
            resizeMode="contain"
            style={{ width: 48, height: 24 }}
          />
        )}
        <Typography type="Small-Semibold" containerStyle="shrink">
          {number}
        </Typography>
      </CopyBox>
      <Typography type="Small-Regular" color="black40" containerStyle="mt-1">
        {tCA('total_payment')}
      </Typography>
      <CopyBox value={payment_detail?.grand_total_invoice}>
        <Typography type="Small-Semibold" containerStyle="shrink">
          {payment_detail?.grand_total_invoice_format}
        </Typography>
      </CopyBox>
      <View style={tw`flex-row items-start gap-2`}>
        <IcInfo width={16} height={16} fill={colors.blue50} />
        <Typography type="xSmall-Regular" containerStyle="flex-1">
          {t('you_can_check_transfer_instruction_via_email')}{' '}
          <Text style={{ fontFamily: fonts.poppinsSemibold }}>{customer?.email}</Text>
        </Typography>
      </View>
    </View>
  )
}

const CopyBox = ({ value, children }: { value?: string | number; children: ReactNode }) => (
  <View style={tw`min-h-14 flex-row items-center gap-3 rounded-3 bg-black10 px-4`}>
    {/* Large letters wrap onto a line of their own, so that the whole number can be read. */}
    <View style={tw`flex-1 flex-row flex-wrap items-center gap-x-3 gap-y-1 py-2`}>{children}</View>
    <TouchableOpacity
      accessibilityLabel={`${translator.tCA('copy')} ${value ?? ''}`}
      hitSlop={14}
      onPress={() => copyText(value)}
    >
      <Typography type="Small-Semibold" color="blue50">
        {translator.tCA('copy')}
      </Typography>
    </TouchableOpacity>
  </View>
)
