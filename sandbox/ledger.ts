import dayjs from 'dayjs'
import type { BalanceType } from '../src/features/balance/records.ts'
import type { Booking } from './booking/types.ts'
import { now, seeded } from './world.ts'

export interface Transfer {
  account_name: string
  bank_name: string
  account_no: string
}

export interface Entry {
  balance_id: number
  user_id: number
  balance_type: BalanceType
  /** Whole rupiah; negative when money leaves the balance. */
  amount: number
  created: number
  /** Missing for withdrawals: only they don't belong to a booking. */
  booking_id?: number
  /** The bank account that a withdrawal goes to. */
  to?: Transfer
  /** The bank refused the withdrawal, so the money is still on the balance. */
  hasFailed?: boolean
}

export const withdrawalFee = 5000

const cooperative: Transfer = {
  account_name: 'Kelompok Tani Kopi Lereng Manglayang',
  bank_name: 'Bank BJB',
  account_no: '1300014587721',
}
const daysAgo = (days: number) => dayjs().subtract(days, 'day').valueOf()

/** The newest entry is the last. */
const state = seeded(() => ({
  entries: [
    ...withdrawal({ user_id: 2, amount: 500_000, to: cooperative, created: daysAgo(30) }),
    ...withdrawal({ user_id: 2, amount: 400_000, to: cooperative, created: daysAgo(12), hasFailed: true }),
  ].map((entry, i): Entry => ({ ...entry, balance_id: i + 1 })),
}))

/** The only place where a balance is added up. */
export const balanceOf = (user_id: number) =>
  state.entries.reduce(
    (sum, entry) => (entry.user_id === user_id && !entry.hasFailed ? sum + entry.amount : sum),
    0,
  )

/** The latest first. */
export const entriesOf = (user_id: number) =>
  state.entries
    .filter((entry) => entry.user_id === user_id)
    .toSorted((a, b) => b.created - a.created || b.balance_id - a.balance_id)

function add({ created = now(), ...entry }: Omit<Entry, 'balance_id' | 'created'> & { created?: number }) {
  if (entry.amount) state.entries.push({ ...entry, created, balance_id: state.entries.length + 1 })
}

type Paid = Pick<Booking, 'booking_id' | 'user_id'>

/** A traveller pays for a booking with the balance. */
export const payment = ({ booking_id, user_id }: Paid, amount: number, created?: number) =>
  user_id && add({ user_id, booking_id, balance_type: 'purchase', amount: -amount, created })

/** A business has earned with a booking. */
export const income = (owner: number | undefined, { booking_id }: Paid, amount: number, created?: number) =>
  owner && add({ user_id: owner, booking_id, balance_type: 'income', amount, created })

/** What the business has earned with a booking. */
export const earnedWith = ({ booking_id }: Paid) =>
  state.entries
    .filter((entry) => entry.booking_id === booking_id && entry.balance_type === 'income')
    .reduce((sum, { amount }) => sum + amount, 0)

/** Gives a traveller money back. */
export const refund = ({ booking_id, user_id }: Paid, amount: number, created?: number) =>
  user_id && add({ user_id, booking_id, balance_type: 'refund', amount, created })

/** A withdrawal and its fee, as two entries. When the bank refuses the money, both count as failed. */
function withdrawal({ amount, ...transfer }: Omit<Entry, 'balance_id' | 'balance_type'>) {
  return [
    { ...transfer, balance_type: 'withdraw' as const, amount: -amount },
    { ...transfer, balance_type: 'withdrawal_fee' as const, amount: -withdrawalFee },
  ]
}

export function withdraw(sent: Pick<Entry, 'user_id' | 'amount' | 'to' | 'hasFailed'>) {
  for (const entry of withdrawal({ ...sent, created: now() })) add(entry)
}
