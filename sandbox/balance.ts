import type {
  BalanceDetail,
  BalanceHistoryPage,
  BalanceType,
  TotalBalance,
  Withdrawal,
  WithdrawPayload,
} from '../src/features/balance/records.ts'
import type { Account } from './accounts.ts'
import { on } from './api.ts'
import { endSpending } from './authentication.ts'
import { bookings, numberOf, offerOf } from './booking/bookings.ts'
import { experienceOf } from './booking/checkout.ts'
import { methodName } from './booking/methods.ts'
import { itemsOf, paymentDetail } from './booking/prices.ts'
import type { Booking } from './booking/types.ts'
import { findBankAccount } from './business/banks.ts'
import { pdf, workbook } from './documents.ts'
import { findOrganiser } from './experience/organisers.ts'
import { dateText, type Lang, pageOf, rupiah, say, type Words } from './format.ts'
import { type Entry, entriesOf, type Transfer, withdraw, withdrawalFee } from './ledger.ts'
import { refuse } from './refusal.ts'
import { keepFile } from './uploads.ts'

interface Range {
  /** "YYYY-MM-DD", both days included. */
  from_date: string
  to_date: string
}

const names: Record<BalanceType, Words> = {
  withdraw: ['Withdrawal', 'Penarikan'],
  withdrawal_fee: ['Withdrawal fee', 'Biaya penarikan'],
  purchase: ['Payment', 'Pembayaran'],
  refund: ['Refund', 'Pengembalian dana'],
  income: ['Income', 'Pendapatan'],
}
/** Titles of single entries; % is the amount that has moved, which can differ from the total of the order. */
const statusNames: Record<BalanceType, Words> = {
  withdraw: ['Withdrawal Successful', 'Penarikan Berhasil'],
  withdrawal_fee: ['Withdrawal Fee Successful', 'Biaya Penarikan Berhasil'],
  purchase: ['Payment of %', 'Pembayaran %'],
  refund: ['Refund of %', 'Pengembalian Dana %'],
  income: ['Income of %', 'Pendapatan %'],
}
const failed: Words = ['Not withdrawn', 'Gagal ditarik']

const inRange = (user: Account, { from_date, to_date }: Range) =>
  entriesOf(user.user_id).filter(({ created }) => {
    const day = dateText(created, 'en', 'YYYY-MM-DD')
    return day >= from_date && day <= to_date
  })

const bookingOf = ({ booking_id }: Entry): Booking | undefined =>
  bookings().find((each) => each.booking_id === booking_id)
const accountText = ({ bank_name, account_no }: Transfer) => `${bank_name} • ${account_no}`

function rowOf(entry: Entry, lang: Lang) {
  const { balance_id, balance_type, amount, created, hasFailed, to } = entry
  const booking = bookingOf(entry)
  const name = say(lang, names[balance_type])
  return {
    balance_id,
    balance_type,
    thumbnail: booking ? (offerOf(booking).picture ?? '') : 'payments/credit_card.webp',
    title: booking ? say(lang, offerOf(booking).name) : name,
    subtitle: booking ? numberOf(booking) : to ? accountText(to) : '',
    transaction_date: dateText(created, lang, 'D MMM YYYY, HH:mm'),
    sign: hasFailed ? '' : amount < 0 ? '-' : '+',
    nominal_format: rupiah(Math.abs(amount)),
    balance_name: hasFailed ? say(lang, failed) : name,
  }
}

on<Range & { page?: number; limit?: number }>(
  'GetBalanceList',
  'member',
  ({ data, user, lang }): BalanceHistoryPage => {
    const { items, paging } = pageOf(inRange(user, data), data)
    return { ...paging, balances: items.map((entry) => rowOf(entry, lang)) }
  },
)

on<{ balance_id: number }>('GetBalanceDetail', 'member', ({ data, user, lang }): BalanceDetail => {
  const entry = entriesOf(user.user_id).find((each) => each.balance_id === Number(data.balance_id))
  if (!entry) return refuse(['This entry is not known', 'Transaksi ini tidak dikenal'])
  const { balance_type, amount, created, hasFailed, to } = entry
  const booking = bookingOf(entry)
  const common = {
    status: hasFailed ? ('Failed' as const) : ('Success' as const),
    status_name: hasFailed
      ? say(lang, ['Withdrawal Failed', 'Penarikan Gagal'])
      : say(lang, statusNames[balance_type]).replace('%', rupiah(Math.abs(amount))),
    created_at_format: dateText(created, lang, 'dddd, D MMMM YYYY, HH:mm'),
  }
  if (balance_type === 'withdraw' || balance_type === 'withdrawal_fee')
    return {
      ...common,
      balance_type,
      amount_format: rupiah(Math.abs(amount)),
      account_name: to!.account_name,
      destination_account: accountText(to!),
    }
  const offer = offerOf(booking!)
  return {
    ...common,
    balance_type,
    experience: experienceOf(offer, lang),
    booking_number: numberOf(booking!),
    customer: { name: booking!.customer.name },
    merchant: { name: findOrganiser(offer.bussiness_id).name },
    booking_items: itemsOf(booking!.price, lang),
    payment_detail: paymentDetail(booking!.price, methodName(booking!.payment_code, lang)),
    total_income_format: balance_type === 'income' ? rupiah(amount) : '',
  }
})

on<Range & { file_type: 'pdf' | 'excel' }>(
  'DownloadBalanceHistory',
  'member',
  ({ data, user, lang, address }) => {
    const head = say(lang, ['Date|Entry|About|Amount (Rp)', 'Tanggal|Transaksi|Tentang|Jumlah (Rp)'])
    const rows = inRange(user, data).map((entry) => {
      const { transaction_date, balance_name, title } = rowOf(entry, lang)
      return [transaction_date, balance_name, title, entry.hasFailed ? 0 : entry.amount]
    })
    const table = [head.split('|'), ...rows]
    const title = `Kelvaro, ${data.from_date} - ${data.to_date}`
    return { s3_url: address(keepFile(data.file_type === 'pdf' ? pdf(title, table) : workbook(table))) }
  },
)

on(
  'GetTotalBalance',
  'member',
  ({ user: { total_balance, total_balance_format } }): TotalBalance => ({
    total_balance,
    total_balance_format,
  }),
)

/** Withdrawals to shorter account numbers fail. */
const minAccountDigits = 8

const bankRefuses: Words = ['The bank does not know this account', 'Bank tidak mengenal rekening ini']

on<WithdrawPayload>('WithdrawAccountBalance', 'member', (ask): Withdrawal => {
  const { data, user, session } = ask
  const { bank_name, account_name, account_no } = findBankAccount(user, data.account_id)
  const amount = Number(data.amount)
  if (!Number.isInteger(amount) || amount < 10_000) refuse(['The minimum is Rp 10.000', 'Minimal Rp 10.000'])
  if (amount + withdrawalFee > user.total_balance)
    refuse([
      'Your balance does not cover the amount and its fee',
      'Saldomu tidak cukup untuk jumlah ini dan biayanya',
    ])
  if (session.confirmedAction !== 'withdraw')
    refuse(['Confirm with a code to withdraw', 'Konfirmasi dengan kode untuk menarik saldo'])
  endSpending('withdraw', ask)
  const to = { account_name, bank_name, account_no }
  const hasFailed = account_no.length < minAccountDigits
  withdraw({ user_id: user.user_id, amount, to, hasFailed })
  if (hasFailed) refuse(bankRefuses, [{ code: 'withdrawal_failed', message: bankRefuses }])
  return { balance: { ...to, amount: rupiah(amount) } }
})
