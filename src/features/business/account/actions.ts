import { feature, sendData, type With } from '@/state/feature'
import { buildRequestHeadersImage } from '@/state/headers'
import { only } from '@/state/persistence'
import { types } from '@/state/types'
import { formOf } from '@/utilities/forms'
import type { Bank, BankAccount, BusinessHoliday, Merchant, MerchantBusiness } from '../records'
import { type Closing, closingForm, profileForm } from './forms'
import { initial } from './slice'

type Owner = Pick<Merchant, 'name' | 'email' | 'phone_number' | 'id_card'>

/** A new phone number takes two codes: one sent to the old number, one to the new. */
export type PhoneStep = 'bussiness_old' | 'bussiness_new'

/** Only the newest request gets its answer, so this is not for requests that several screens send at once. */
const latest = { latest: true }

const { creators, register } = feature({
  key: 'business_account',
  initial,
  stored: only('merchantStatus'),
  rows: (request, setter) => ({
    // The owner of the business
    createMerchant: request<Owner & { refresh_token?: string }>({
      type: types.CREATE_MERCHANT,
      endpoint: 'AddMerchant',
      status: 'statusAddMerchant',
      cb: 'both',
      coversApp: true,
      send: ({ name, email, phone_number, id_card, refresh_token }) =>
        formOf({ name, email, phone_number, id_card, refresh_token }),
    }),
    getMerchant: request<never, Merchant>({
      type: types.GET_MERCHANT,
      endpoint: 'GetMerchant',
      status: 'statusGetMerchant',
      cb: 'both',
      keep: ({ data }) => ({ dataMerchant: data ?? {} }),
    }),
    /** Stores the status that the dashboard saw last, to notice the end of a suspension. */
    updateMerchantStatus: setter<Merchant['status'] | ''>(
      types.UPDATE_MERCHANT_STATUS,
      (_, merchantStatus) => ({ merchantStatus }),
    ),
    generateMerchantOTP: request<
      With<{ phone_number: string; is_live: string; action: PhoneStep }>,
      { otp_code?: string }
    >({
      type: types.GENERATE_MERCHANT_OTP,
      endpoint: 'GenerateWithdrawOTP',
      status: 'statusOTP',
      cb: 'both',
      coversApp: true,
      send: sendData,
      keep: ({ data }) => ({ dataOTP: data ?? {} }),
    }),
    verifyMerchantOTP: request<With<{ phone_number: string; otp_code: string; action: PhoneStep }>>({
      type: types.VERIFY_MERCHANT_OTP,
      endpoint: 'VerifyWithdrawOTP',
      status: 'statusVerifyOTP',
      cb: 'both',
      coversApp: true,
      send: ({ data }) => formOf(data),
    }),
    editMerchantPhoneNumber: request<{ phone_number: string }>({
      type: types.EDIT_MERCHANT_PHONE_NUMBER,
      endpoint: 'EditMerchantPhoneNumber',
      status: 'statusEditMerchantPhoneNumber',
      coversApp: true,
      send: ({ phone_number }) => ({ phone_number, action: 'merchant_new' }),
    }),

    // The business's bank accounts
    bankList: request<never, Bank[]>({
      type: types.GET_BANK_LIST,
      endpoint: 'GetBankList',
      status: 'statusBankList',
      timing: latest,
      keep: ({ data }) => ({ banks: data ?? [] }),
    }),
    getMerchantBankAccountList: request<never, BankAccount[]>({
      type: types.GET_MERCHANT_BANK_ACCOUNT_LIST,
      endpoint: 'GetMerchantBankAccountList',
      status: 'statusGetMerchantBankAccountList',
      timing: latest,
      keep: ({ data }) => ({ dataMerchantBankAccountList: data ?? [] }),
    }),
    getBankAccountByID: request<{ account_id: number }, BankAccount>({
      type: types.GET_BANK_ACCOUNT_BY_ID,
      endpoint: 'GetBankAccount',
      status: 'statusGetBankAccountByID',
      cb: 'both',
      timing: latest,
      send: ({ account_id }) => formOf({ account_id }),
      keep: ({ data }) => ({ dataBankAccount: data ?? {} }),
    }),
    /** Changes the account that `account_id` names; without it, adds a new one. */
    createMerchantBankAccount: request<
      Omit<BankAccount, 'account_id' | 'bank_name'> & { account_id?: number },
      Partial<BankAccount>
    >({
      type: types.CREATE_MERCHANT_BANK_ACCOUNT,
      endpoint: 'AddMerchantBankAccount',
      status: 'statusAddMerchantBankAccount',
      coversApp: true,
      addsOne: true,
      send: ({ account_name, account_no, bank_id, account_id }) =>
        formOf({ account_name, account_no, bank_id, account_id }),
    }),
    deleteBankAccount: request<{ account_id: number }>({
      type: types.DELETE_BANK_ACCOUNT,
      endpoint: 'DeleteMerchantBankAccount',
      status: 'statusDeleteBankAccount',
      coversApp: true,
      send: ({ account_id }) => formOf({ account_id }),
    }),

    // The business's public profile
    getMerchantBusiness: request<never, MerchantBusiness>({
      type: types.GET_MERCHANT_BUSINESS,
      endpoint: 'GetMerchantBusiness',
      status: 'statusGetMerchantBusiness',
      cb: 'both',
      keep: ({ data }) => ({ dataMerchantBusiness: data ?? {} }),
    }),
    createMerchantBusiness: request<{ body: Parameters<typeof profileForm>[0] }>({
      type: types.CREATE_MERCHANT_BUSINESS,
      endpoint: 'AddMerchantBusiness',
      status: 'statusAddMerchantBusiness',
      coversApp: true,
      send: ({ body }, root) => profileForm(body, buildRequestHeadersImage(root)),
    }),

    // The business's closing times
    getBusinessHoliday: request<never, BusinessHoliday[]>({
      type: types.GET_BUSINESS_HOLIDAY,
      endpoint: 'GetBusinessHoliday',
      status: 'statusGetBusinessHoliday',
      timing: latest,
      keep: ({ data }) => ({ dataGetBusinessHoliday: data ?? [] }),
    }),
    /** Replaces all closing times of the business. */
    createBusinessHoliday: request<Closing>({
      type: types.CREATE_BUSINESS_HOLIDAY,
      endpoint: 'AddBusinessHoliday',
      status: 'statusAddBusinessHoliday',
      coversApp: true,
      send: closingForm,
    }),
  }),
})

export const businessAccount = creators
export const businessAccountSlice = register({
  createMerchantBankAccount: {
    // The same account would be refused again.
    refused: () => ({ noRetry: true }),
  },
})
