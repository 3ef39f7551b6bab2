import type { Status } from '@/state/slices'
import type { Bank, BankAccount, BusinessHoliday, Merchant, MerchantBusiness } from '../records'

export const initial = {
  message: '' as unknown,
  statusBankList: '' as Status,
  statusAddMerchant: '' as Status,
  statusAddMerchantBankAccount: '' as Status,
  statusAddMerchantBusiness: '' as Status,
  statusGetMerchant: '' as Status,
  statusGetMerchantBankAccountList: '' as Status,
  statusGetBankAccountByID: '' as Status,
  statusDeleteBankAccount: '' as Status,
  statusGetMerchantBusiness: '' as Status,
  statusAddBusinessHoliday: '' as Status,
  statusGetBusinessHoliday: '' as Status,
  statusOTP: '' as Status,
  statusVerifyOTP: '' as Status,
  statusEditMerchantPhoneNumber: '' as Status,
  banks: [] as Bank[],
  dataMerchant: {} as Partial<Merchant>,
  dataMerchantBankAccountList: [] as BankAccount[],
  dataBankAccount: {} as Partial<BankAccount>,
  dataMerchantBusiness: {} as Partial<MerchantBusiness>,
  dataGetBusinessHoliday: [] as BusinessHoliday[],
  dataOTP: {} as { otp_code?: string },
  /** The status that the dashboard saw last, stored to announce the end of a suspension once. */
  merchantStatus: '' as Merchant['status'] | '',
}

declare module '@/state/slices' {
  interface Slices {
    business_account: typeof initial
  }
}
