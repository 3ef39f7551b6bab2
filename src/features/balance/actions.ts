import type { Refusal } from '@/api/reply'
import type { BankAccount } from '@/features/business/records'
import { feature, sendData, type With } from '@/state/feature'
import { hasNext, heldList, paginationLimit } from '@/state/heldList'
import { everything } from '@/state/persistence'
import { RequestStatus } from '@/state/slices'
import { types } from '@/state/types'
import type { BalanceDetail, BalanceHistoryPage, TotalBalance, Withdrawal, WithdrawPayload } from './records'
import { initial } from './slice'

/** Two days in the phone's time zone, as "YYYY-MM-DD"; both are included. */
export interface Period {
  fromDate: string
  toDate: string
}

const sendPeriod = ({ fromDate, toDate }: Period, page: number) => ({
  page,
  limit: paginationLimit,
  from_date: fromDate,
  to_date: toDate,
})

const { creators, register } = feature({
  key: 'account_balance',
  initial,
  stored: everything,
  rows: (request, setter) => ({
    getBalanceList: request<{ filter: Period }, BalanceHistoryPage>({
      type: types.GET_BALANCE_LIST,
      endpoint: 'GetBalanceList',
      status: 'statusGetBalanceList',
      resets: { statusGetBalanceListMore: '' },
      // An answer for an older range must not replace that for the newer one.
      timing: { latest: true },
      send: ({ filter }) => sendPeriod(filter, 1),
      keep: ({ data }) => ({ balanceList: heldList(data, data?.balances) }),
    }),
    getBalanceListMore: request<{ filter: Period }, BalanceHistoryPage>({
      type: types.GET_BALANCE_LIST_MORE,
      endpoint: 'GetBalanceList',
      status: 'statusGetBalanceListMore',
      timing: { cancelTypes: [types.GET_BALANCE_LIST] },
      guard: (_, { account_balance: { balanceList, statusGetBalanceList, statusGetBalanceListMore } }) =>
        hasNext(balanceList, statusGetBalanceList, statusGetBalanceListMore),
      send: ({ filter }, { account_balance }) =>
        sendPeriod(filter, account_balance.balanceList.meta.nextPage),
      keep: ({ data }, { balanceList }) => ({
        balanceList: heldList(data, [...balanceList.data, ...(data?.balances ?? [])]),
      }),
    }),
    getBalanceDetail: request<{ balanceId: number | string }, BalanceDetail>({
      type: types.GET_BALANCE_DETAIL,
      endpoint: 'GetBalanceDetail',
      status: 'statusGetBalanceDetail',
      // An answer for an entry that was closed must not replace the one that is open now.
      timing: { latest: true },
      send: ({ balanceId }) => ({ balance_id: balanceId }),
      keep: ({ data }, _, { balanceId }) => ({ balanceDetail: { ...data, balanceId } }),
    }),
    getTotalBalance: request<never, TotalBalance>({
      type: types.GET_TOTAL_BALANCE,
      endpoint: 'GetTotalBalance',
      status: 'statusGetTotalBalance',
      keep: ({ data }) => ({
        totalBalance: data?.total_balance ?? 0,
        totalBalanceFormat: data?.total_balance_format ?? '',
      }),
    }),
    downloadBalanceHistory: request<Period & { fileType: 'pdf' | 'excel' }, { s3_url: string }>({
      type: types.DOWNLOAD_BALANCE_HISTORY,
      endpoint: 'DownloadBalanceHistory',
      status: 'statusDownloadBalanceHistory',
      send: ({ fromDate, toDate, fileType }) => ({
        from_date: fromDate,
        to_date: toDate,
        file_type: fileType,
      }),
      keep: ({ data }) => ({ downloadBalanceHistory: data ?? null }),
    }),
    setDownloadLoading: setter<{ isLoading: boolean }>(types.SET_DOWNLOAD_LOADING, (_, { isLoading }) => ({
      statusDownload: isLoading,
    })),

    // Withdrawals need a one-time code
    generateOTP: request<
      With<{ phone_number?: string; is_live: string; action: 'withdraw' }>,
      { otp_code?: string; error?: Refusal['error'] }
    >({
      type: types.GENERATE_WITHDRAW_OTP,
      endpoint: 'GenerateWithdrawOTP',
      status: 'statusOTP',
      coversApp: true,
      send: sendData,
      keep: ({ data }) => ({ dataOTP: data ?? {} }),
    }),
    verifyOTP: request<With<{ phone_number: string; otp_code: string; action: 'withdraw' }>>({
      type: types.CHECK_WITHDRAW_OTP,
      endpoint: 'VerifyWithdrawOTP',
      status: 'statusVerifyOTP',
      coversApp: true,
      send: sendData,
    }),
    withdrawBalance: request<{ withdrawPayload: WithdrawPayload; bankAccount: BankAccount }, Withdrawal>({
      type: types.WITHDRAW_BALANCE,
      endpoint: 'WithdrawAccountBalance',
      status: 'statusWithdrawBalance',
      coversApp: true,
      send: ({ withdrawPayload }) => withdrawPayload,
      keep: ({ data }) => ({ dataWithdraw: data ?? {} }),
    }),
  }),
  handlers: {
    // The bank has refused the withdrawal, which `FailedWithdraw` shows instead of the error panel.
    [types.WITHDRAW_BALANCE_IRIS_FAIL]: (slice, action) => ({
      ...slice,
      statusWithdrawBalance: RequestStatus.FAIL,
      message: action,
    }),
  },
})

export const accountBalance = creators
export const registerBalance = register
