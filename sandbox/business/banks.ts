import type { Bank, BankAccount } from '../../src/features/business/records.ts'
import type { Account } from '../accounts.ts'
import { on } from '../api.ts'
import { refuse } from '../refusal.ts'
import { seeded } from '../world.ts'

const names = [
  'Bank Central Asia (BCA)',
  'Bank Mandiri',
  'Bank Negara Indonesia (BNI)',
  'Bank Rakyat Indonesia (BRI)',
  'Bank Syariah Indonesia (BSI)',
  'Bank Tabungan Negara (BTN)',
  'CIMB Niaga',
  'Bank Danamon',
  'Bank Permata',
  'Bank Maybank Indonesia',
  'Bank OCBC Indonesia',
  'Bank Mega',
  'Bank Jago',
  'Bank BJB',
  'Bank BPD Bali',
  'Bank Jatim',
  'Bank Pembangunan Daerah Daerah Istimewa Yogyakarta',
]
const banks = names.map((bank_name, i): Bank => ({ bank_id: i + 1, bank_name }))

interface Held extends Omit<BankAccount, 'bank_name'> {
  user_id: number
}

const state = seeded(() => ({
  last: 2,
  accounts: [
    { account_id: 1, user_id: 2, account_name: 'Bima Pratama', account_no: '7310245581', bank_id: 1 },
    {
      account_id: 2,
      user_id: 2,
      account_name: 'Kelompok Tani Kopi Lereng Manglayang',
      account_no: '1300014587721',
      bank_id: 14,
    },
  ] as Held[],
}))

const recordOf = ({ user_id: _, ...account }: Held): BankAccount => ({
  ...account,
  bank_name: names[account.bank_id - 1]!,
})

const heldBy = ({ user_id }: Account) => state.accounts.filter((each) => each.user_id === user_id)
const findHeld = (user: Account, id: unknown) =>
  heldBy(user).find((each) => each.account_id === Number(id)) ??
  refuse(['This bank account is not known', 'Rekening ini tidak dikenal'])

export const findBankAccount = (user: Account, id: unknown) => recordOf(findHeld(user, id))

on('GetBankList', 'member', () => banks)
on('GetMerchantBankAccountList', 'member', ({ user }) => heldBy(user).map(recordOf))
on<{ account_id: string }>('GetBankAccount', 'member', ({ data, user }) => {
  const { bank_name: _, ...account } = findBankAccount(user, data.account_id)
  return account
})

interface Form {
  /** Only sent to change an account that exists. */
  account_id?: string
  account_name: string
  account_no: string
  bank_id: string
}

on<Form>('AddMerchantBankAccount', 'member', ({ data, user }) => {
  const { account_id, account_name, account_no } = data
  const bank_id = Number(data.bank_id)
  if (!names[bank_id - 1]) refuse(['Please choose a bank', 'Pilih bank dulu'])
  if (!account_name?.trim() || !/^\d{5,20}$/.test(account_no ?? ''))
    refuse(['This account number does not exist', 'Nomor rekening ini tidak ada'])
  const fields = { account_name, account_no, bank_id }
  if (account_id) return recordOf(Object.assign(findHeld(user, account_id), fields))
  const added = { ...fields, account_id: ++state.last, user_id: user.user_id }
  state.accounts.push(added)
  return recordOf(added)
})

on<{ account_id: string }>('DeleteMerchantBankAccount', 'member', ({ data, user }) => {
  const gone = findHeld(user, data.account_id)
  state.accounts = state.accounts.filter((each) => each !== gone)
})
