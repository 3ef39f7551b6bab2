import { firstError, isOutcome } from '@/api/reply'
import { dashboardBusiness } from '@/features/business/dashboard/actions'
import { profile } from '@/features/profile/user/actions'
import { translator } from '@/i18n'
import { name } from '@/navigation/name'
import { reset, service } from '@/navigation/service'
import { onceInFront } from '@/navigation/useWhenInFront'
import { system } from '@/platform/system'
import { types } from '@/state/types'
import { unsettled } from '@/state/unsettled'
import { tellSuccess } from '@/widgets/overlays/tellSuccess'
import { accountBalance, registerBalance } from './actions'

/** Who has gone back while the money is sent is told as well, before withdrawing it again. */
const onTheWay: (string | undefined)[] = [
  name.OTP_WITHDRAW,
  name.WITHDRAW_BALANCE,
  name.WITHDRAW_BANK_LIST,
  name.BALANCE_HISTORY,
]

export const accountBalanceSlice = registerBalance({
  withdrawBalance: {
    done(_reply, { payload: { withdrawPayload } }, { dispatch, ...screen }) {
      dispatch(unsettled.settle(withdrawPayload))
      const { withdrawal_fee } = withdrawPayload
      // No way back leads to the code that has been used.
      const thank = () =>
        service.dispatch(
          reset([name.MYPROFILE], [name.BALANCE_HISTORY], [name.SUCCESS_WITHDRAW, { withdrawal_fee }]),
        )
      if (onTheWay.includes(service.getCurrentRoute())) thank()
      else onceInFront(screen, thank, () => tellSuccess(translator.tCA('withdraw_pending')))
      dispatch(dashboardBusiness.getDashboardData())
      dispatch(profile.getProfile())
    },
    refused(reply, { payload }, { dispatch, isInFront }) {
      if (!isOutcome(reply)) return
      dispatch(unsettled.settle(payload.withdrawPayload))
      // Who has gone on reads it on the error panel. The same withdrawal can only be refused again.
      if (firstError(reply) !== 'withdrawal_failed' || !isInFront()) return { noRetry: true }
      const { withdrawPayload, bankAccount } = payload
      dispatch(profile.getProfile())
      service.replace(name.FAILED_WITHDRAW, { withdrawData: { ...withdrawPayload, ...bankAccount } })
      return { type: types.WITHDRAW_BALANCE_IRIS_FAIL }
    },
  },
  getBalanceDetail: {
    refused(reply, { payload: { onUnknown } }) {
      if (!onUnknown || !isOutcome(reply)) return
      onUnknown()
      return { isSilent: true }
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
})
