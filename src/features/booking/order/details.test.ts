import { setLanguage } from '@/i18n'
import { clockParts } from '../payment/PaymentCountdown'
import { accountOf } from '../payment/TransferInstructions'
import { type Amounts, priceGroups } from '../price/prices'
import { emailRule } from './OrderDetailPreviewCell'

beforeAll(() => setLanguage('en'))

const amounts: Amounts = {
  priceList: [{ name: 'Adult x 2', price: 'Rp 1' }],
  totalTicketPrice: 'Rp 2',
  adminFee: 'Rp 3',
  rescheduleFee: 'Rp 4',
  totalBookingPrice: 'Rp 5',
  balanceUse: 6,
  balanceUseFormat: 'Rp 6',
  balanceFromPreviousTicket: 'Rp 7',
  totalBill: 'Rp 8',
  selectedVoucher: { name: 'HALO25', discount_amount_format: 'Rp 9' },
}
const read = (props: Amounts) =>
  priceGroups(props)
    .map((lines) => lines.map(({ label, value }) => `${label} ${value}`).join(', '))
    .join(' | ')

test('the price block of an order, of one that moves a booking, and of one that is done', () => {
  expect(read(amounts)).toBe(
    'Adult x 2 Rp 1, Total Ticket Price Rp 2 | Transaction fee Rp 3, Total Booking Price Rp 5 | ' +
      'Kelvaro Balance Rp 6, HALO25 -Rp 9, Total Invoice Rp 8',
  )
  expect(read({ ...amounts, isReschedule: true, balanceUse: 0, selectedVoucher: null })).toBe(
    'Adult x 2 Rp 1, Total New Ticket Price Rp 2 | ' +
      'Transaction fee Rp 3, Reschedule fee Rp 4, Total New Booking Price Rp 5 | ' +
      'Balance from previous ticket Rp 7, Total New Bill Rp 8',
  )
  const done = { withPurchaseID: true, purchaseID: 'KLV-1', withPayMethod: true, paymentMethod: 'GoPay' }
  const voucher = { history: true, name: 'HALO25', discount_amount_format: '-Rp 9' }
  expect(read({ ...amounts, ...done, selectedVoucher: voucher, totalIncome: 'Rp 10' })).toMatch(
    /^Purchase ID KLV-1, Payment Method GoPay \| .*, Voucher HALO25 -Rp 9, Total Invoice Rp 8, Total Income Rp 10$/,
  )
})

test.each([
  [2 * 3600 + 5 * 60 + 9, '02 05 09'],
  [25 * 3600, '25 00 00'],
  [0, '00 00 00'],
])('%i seconds left', (seconds, shown) => expect(clockParts(seconds).join(' ')).toBe(shown))

test.each([
  ['ayu.lestari-1@mail.kelvaro.co.id', true],
  ['ayu@kelvaro.i', false],
  ['ayu..lestari@kelvaro.id', false],
  ['@kelvaro.id', false],
  [`${'a'.repeat(60)}!`, false],
])('%s is an e-mail address: %s', (text, isOne) => expect(emailRule.test(text)).toBe(isOne))

test('Mandiri is paid by a bill of a company, the others by an account', () => {
  expect(accountOf({ va_number: { biller_code: '70012', bill_key: '55' } })).toEqual({
    number: '55',
    company: '70012',
  })
  expect(accountOf({ va_number: '88' })).toEqual({ number: '88' })
})
