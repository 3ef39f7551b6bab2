import { useRef } from 'react'
import { useDispatch, useSelector, useStore } from 'react-redux'
import { isLive } from '@/api/AppConfig'
import { unwrapped } from '@/api/reply'
import type { BankAccount } from '@/features/business/records'
import { translator } from '@/i18n'
import type { name, ScreenProps } from '@/navigation/name'
import { selectors } from '@/state/selectors'
import type { RootState } from '@/state/slices'
import { paymentSent, unsettledId } from '@/state/unsettled'
import { CodeScreen } from '@/widgets/inputs/CodeScreen'
import type { Sending } from '@/widgets/inputs/useSending'
import { accountBalance } from '../actions'
import type { WithdrawPayload } from '../records'

declare module '@/navigation/name' {
  interface RouteParams {
    [name.OTP_WITHDRAW]: { withdrawPayload: WithdrawPayload; bankAccount: BankAccount }
  }
}

/** The code without which no money leaves. */
export default function OTPWithdraw({ route }: ScreenProps<typeof name.OTP_WITHDRAW>) {
  const { withdrawPayload, bankAccount } = route.params
  const dispatch = useDispatch()
  const phone_number = useSelector(selectors.profilePhone)
  const { otp_code: sentCode } = useSelector(selectors.dataOTPWithdraw)
  const { getState } = useStore<RootState>()
  const hasSent = useRef(false)
  const { t } = translator

  function withdraw(sending: Partial<Sending>) {
    hasSent.current = true
    const { request_id } = dispatch(paymentSent(getState(), 'withdrawal')).payload
    dispatch(
      accountBalance.withdrawBalance({
        withdrawPayload: { ...withdrawPayload, request_id },
        bankAccount,
        ...sending,
      }),
    )
  }

  return (
    <CodeScreen
      title={t('otp_sent')}
      description={`${t('enter_OTP')} +${phone_number}`}
      sentCode={sentCode}
      ask={({ cb, ...answer }) =>
        dispatch(
          accountBalance.generateOTP({
            data: { is_live: isLive(), action: 'withdraw' },
            ...answer,
            cb: (reply) => cb(unwrapped(reply)),
          }),
        )
      }
      check={(otp_code, { cb, ...sending }) => {
        // Its answer was lost: the money may have left, and the code with it.
        if (hasSent.current && unsettledId(getState(), 'withdrawal')) return withdraw(sending)
        dispatch(
          accountBalance.verifyOTP({
            data: { phone_number, otp_code, action: 'withdraw' },
            ...sending,
            cb: (reply) => cb(unwrapped(reply)),
          }),
        )
      }}
      onAccepted={withdraw}
    />
  )
}
