import { noList } from '@/state/heldList'
import type { Status } from '@/state/slices'
import type { BalanceDetail, BalanceHistoryItem, Withdrawal } from './records'

export const initial = {
  message: '' as unknown,
  statusWithdrawBalance: '' as Status,
  dataWithdraw: {} as Partial<Withdrawal>,
  statusGetBalanceList: '' as Status,
  statusGetBalanceListMore: '' as Status,
  balanceList: noList<BalanceHistoryItem>(),
  statusGetBalanceDetail: '' as Status,
  /** The entry that was loaded last, with its id. */
  balanceDetail: {} as Partial<BalanceDetail> & { balanceId?: number | string },
  statusDownloadBalanceHistory: '' as Status,
  downloadBalanceHistory: null as { s3_url: string } | null,
  /** The system is opening a downloaded file. */
  statusDownload: false,
  statusOTP: '' as Status,
  statusVerifyOTP: '' as Status,
  /** Holds the code only in test builds, where it is not sent to the phone. */
  dataOTP: {} as { otp_code?: string },
  statusGetTotalBalance: '' as Status,
  totalBalance: 0,
  totalBalanceFormat: '',
}

declare module '@/state/slices' {
  interface Slices {
    account_balance: typeof initial
  }
}
