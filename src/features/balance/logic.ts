import { firstError, mayHaveArrived } from '@/api/reply'
import { dashboardBusiness } from '@/features/business/dashboard/actions'
import { profile } from '@/features/profile/user/actions'
import { name } from '@/navigation/name'
import { reset, service } from '@/navigation/service'
import { system } from '@/platform/system'
import { types } from '@/state/types'
import { tellUncertain } from '@/widgets/overlays/tellUncertain'
import { accountBalance, registerBalance } from './actions'

/** Closes the steps of a withdrawal, so that "back" leads to the balance history, not to the used code. */
const historyAbove = (...screens: Parameters<typeof reset>) =>
  service.dispatch(reset([name.MYPROFILE], [name.BALANCE_HISTORY], ...screens))
const tellWithdrawalLost = () => tellUncertain('transaction_history', historyAbove)

export const accountBalanceSlice = registerBalance(
  {
    verifyOTP: { refused: () => ({ noRetry: true }) },
    withdrawBalance: {
      done(_reply, { payload: { withdrawPayload } }, { dispatch }) {
        const { withdrawal_fee } = withdrawPayload
        historyAbove([name.SUCCESS_WITHDRAW, { withdrawal_fee }])
        dispatch(dashboardBusiness.getDashboardData({ isSilent: true }))
        dispatch(profile.getProfile({ isSilent: true }))
      },
      refused(reply, { payload: { withdrawPayload, bankAccount } }) {
        if (mayHaveArrived(reply)) {
          tellWithdrawalLost()
          return { isSilent: true }
        }
        // No retry: the same withdrawal would be refused again.
        if (firstError(reply) !== 'withdrawal_failed') return { noRetry: true }
        service.replace(name.FAILED_WITHDRAW, { withdrawData: { ...withdrawPayload, ...bankAccount } })
        return { type: types.WITHDRAW_BALANCE_IRIS_FAIL }
      },
    },
    downloadBalanceHistory: {
      async done({ data }, _action, { dispatch }) {
        if (!data?.s3_url) return
        dispatch(accountBalance.setDownloadLoading({ isLoading: true }))
        await system.open(data.s3_url).catch(() => undefined)
        dispatch(accountBalance.setDownloadLoading({ isLoading: false }))
      },
    },
  },
  { types: types.WITHDRAW_BALANCE_ERROR, work: tellWithdrawalLost },
)
