import type { Page } from '@/api/reply'
import type { BookingItem, PaymentDetail } from '@/features/booking/records'

/** The first three are taken from the balance, the others are added to it. */
export type BalanceType = 'withdraw' | 'withdrawal_fee' | 'purchase' | 'refund' | 'income'

/** A row of the history; its texts are shown as they come. */
export interface BalanceHistoryItem {
  balance_id: number
  balance_type: BalanceType
  /** A storage key. */
  thumbnail?: string
  title: string
  subtitle: string
  transaction_date: string
  sign?: string
  nominal_format: string
  balance_name: string
}

export interface BalanceHistoryPage extends Page {
  balances: BalanceHistoryItem[]
}

interface BalanceEntry {
  status: 'Failed' | 'Success'
  status_name: string
  created_at_format: string
}

interface WithdrawalDetail extends BalanceEntry {
  balance_type: 'withdraw' | 'withdrawal_fee'
  amount_format: string
  account_name: string
  destination_account: string
}

export interface OrderEntryDetail extends BalanceEntry {
  balance_type: 'purchase' | 'refund' | 'income'
  experience: {
    /** A storage key. */
    image: string
    name: string
    type: 'online' | 'offline'
    language: string[]
    duration_format: string
  }
  booking_number: string
  customer: { name: string }
  merchant: { name: string }
  booking_items: BookingItem[]
  payment_detail: PaymentDetail
  /** What the business has earned; empty for travellers. */
  total_income_format: string
}

export type BalanceDetail = WithdrawalDetail | OrderEntryDetail

export interface TotalBalance {
  total_balance: number
  total_balance_format: string
}

export interface WithdrawPayload {
  account_id: number
  /** Only digits, without separators. */
  amount: string
  /** Missing until the server has sent the fee. */
  withdrawal_fee?: number | string
}

export interface Withdrawal {
  /** `amount` is a text to show, such as "Rp 25.000". */
  balance: { amount: string; account_name: string; bank_name: string; account_no: string }
}
