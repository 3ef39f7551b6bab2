import type {
  PaymentInfo,
  PaymentLink,
  PaymentMethodGroup,
  PaymentMethodOption,
} from '../../src/features/booking/records.ts'
import { type Ask, on } from '../api.ts'
import { type Lang, say, type Words } from '../format.ts'
import type { Booking } from './types.ts'

type Group = PaymentMethodGroup['group']
interface Method {
  name: string
  group: Group
  /** For transfers: where the money goes. */
  bank?: string
  /** Minutes to pay. */
  minutes: number
}

const day = 24 * 60
export const methods: Record<string, Method> = {
  bca_va: { name: 'BCA Virtual Account', group: 'bank_transfer', bank: 'BCA', minutes: day },
  bni_va: { name: 'BNI Virtual Account', group: 'bank_transfer', bank: 'BNI', minutes: day },
  bri_va: { name: 'BRI Virtual Account', group: 'bank_transfer', bank: 'BRI', minutes: day },
  mandiri_bill: { name: 'Mandiri Bill Payment', group: 'bank_transfer', bank: 'Mandiri', minutes: day },
  credit_card: { name: 'Credit Card', group: 'credit_card', minutes: 30 },
  gopay: { name: 'GoPay', group: 'e-money', minutes: 15 },
  shopeepay: { name: 'ShopeePay', group: 'e-money', minutes: 15 },
}

export const balanceCode = 'kelvaro_balance'
export const methodName = (code: string, lang: Lang) =>
  methods[code]?.name ?? say(lang, ['Kelvaro Balance', 'Saldo Kelvaro'])

const groups: Record<Group, Words> = {
  bank_transfer: ['Bank Transfer', 'Transfer Bank'],
  credit_card: ['Credit Card', 'Kartu Kredit'],
  'e-money': ['E-Wallet', 'Dompet Digital'],
}

const iconOf = (code: string) => `payments/${code}.webp`

on('GetPaymentMethod', 'member', ({ lang, address }): PaymentMethodGroup[] =>
  Object.entries(groups).map(([group, group_name]) => ({
    group: group as Group,
    group_name: say(lang, group_name),
    payment_methods: Object.entries(methods)
      .filter(([, method]) => method.group === group)
      .map(([payment_code, { name }]): PaymentMethodOption => {
        const icon_s3 = iconOf(payment_code)
        return { payment_code, name, icon: address(icon_s3), icon_s3 }
      }),
  })),
)

/** The bank account for a booking's transfer. Paid bookings and other methods have none. */
export function infoOf(
  { payment_code, booking_id, status, customer }: Booking,
  { address }: Pick<Ask, 'address'>,
): PaymentInfo | undefined {
  const bank = methods[payment_code]?.bank
  if (!bank || status !== 'pending_payment') return
  const key = iconOf(payment_code)
  const number = `${booking_id}${customer.phone_number.slice(-8)}`
  return {
    bank,
    va_number: bank === 'Mandiri' ? { biller_code: '70012', bill_key: number } : `8808${number}`,
    thumbnail: address(key),
    thumbnail_s3: key,
  }
}

/** The payment page is in the language of the app that opens it. */
export const linkOf = ({ token }: Booking, { origin, lang }: Pick<Ask, 'origin' | 'lang'>): PaymentLink => ({
  redirect_url: `${origin}/api/midtrans/${lang}`,
  token,
})
