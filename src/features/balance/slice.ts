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
  /** With the id that it was asked for. */
  balanceDetail: {} as Partial<BalanceDetail> & { balanceId?: number | string },
  statusDownloadBalanceHistory: '' as Status,
  downloadBalanceHistory: null as { s3_url: string } | null,
  /** The system is opening a downloaded file. */
  statusDownload: false,
  statusOTP: '' as Status,
  statusVerifyOTP: '' as Status,
  /** The code itself is in it only when a test build has asked for it. */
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
