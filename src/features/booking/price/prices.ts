import { translator } from '@/i18n'
import type { ColorName } from '@/theme'
import type { BookingItem } from '../records'

interface ShownVoucher {
  name?: string
  discount_amount_format?: string
  /** Whether the order has been placed already. */
  history?: boolean
}

/** The lines of the price block, as texts from the server. */
export interface Amounts {
  withPurchaseID?: boolean
  purchaseID?: string
  withPayMethod?: boolean
  paymentMethod?: string
  priceList?: BookingItem[]
  totalTicketPrice?: string
  adminFee?: string
  isReschedule?: boolean
  rescheduleFee?: string
  totalBookingPrice?: string
  /** The balance's line shows only if this is more than 0. */
  balanceUse?: number
  balanceUseFormat?: string
  selectedVoucher?: ShownVoucher | null
  balanceFromPreviousTicket?: string
  totalBill?: string
  totalIncome?: string
}

export interface Line {
  label: string
  value?: string
  weight?: 'quiet' | 'total' | 'bill'
  color?: ColorName
}

const discountOf = ({ discount_amount_format = '' }: ShownVoucher) =>
  discount_amount_format.includes('-') ? discount_amount_format : `-${discount_amount_format}`

/** The lines of the price block, in groups that dashed lines separate. */
export function priceGroups(props: Amounts): Line[][] {
  const { isReschedule, selectedVoucher: voucher } = props
  const { t, tCA } = translator
  const when = (isShown: unknown, line: Line) => (isShown ? [line] : [])
  const groups: Line[][] = [
    [
      ...when(props.withPurchaseID, { label: tCA('purchase_id'), value: props.purchaseID }),
      ...when(props.withPayMethod, {
        label: tCA('payment_method'),
        value: translator.fromServer(props.paymentMethod),
      }),
    ],
    [
      ...(props.priceList ?? []).map(({ name, price }) => ({ label: name, value: price })),
      {
        label: tCA(isReschedule ? 'total_new_ticket_price' : 'total_ticket_price'),
        value: props.totalTicketPrice,
        weight: 'total',
      },
    ],
    [
      { label: t('transaction_fee'), value: props.adminFee },
      ...when(isReschedule, { label: t('reschedule_fee'), value: props.rescheduleFee }),
      {
        label: tCA(isReschedule ? 'total_new_booking_price' : 'total_booking_price'),
        value: props.totalBookingPrice,
        weight: 'total',
      },
    ],
    [
      ...when(props.balanceUse, { label: t('kelvaro_balance'), value: props.balanceUseFormat }),
      ...(voucher?.name
        ? [
            {
              label: voucher.history ? `${tCA('voucher')} ${voucher.name}` : voucher.name,
              value: discountOf(voucher),
            },
          ]
        : []),
      ...when(isReschedule, {
        label: t('balance_from_previous_ticket'),
        value: props.balanceFromPreviousTicket,
        color: 'green60',
      }),
      {
        label: tCA(isReschedule ? 'total_new_bill' : 'total_invoice'),
        value: props.totalBill,
        weight: 'bill',
      },
      ...when(props.totalIncome, {
        label: tCA('total_income'),
        value: props.totalIncome,
        weight: 'total',
        color: 'green50',
      }),
    ],
  ]
  return groups.filter((lines) => lines.length)
}
