import type { PaymentDetail } from '../records'
import { coversBill } from './usePaymentMethod'

test.each([
  ['the whole order', true, { grand_total: 250, grand_total_invoice: 250 }],
  ['more than there is', false, { grand_total: 251, grand_total_invoice: 251, balance_amount: 0 }],
  ['what an earlier ticket leaves', true, { grand_total: 810, grand_total_invoice: 30, balance_amount: 0 }],
  [
    'a bill that it has paid in part',
    false,
    { grand_total: 285, grand_total_invoice: 35, balance_amount: 250 },
  ],
])('a balance of 250 covers %s: %s', (_, covers, detail) =>
  expect(coversBill({ total_balance: 250, payment_detail: detail as PaymentDetail })).toBe(covers),
)
