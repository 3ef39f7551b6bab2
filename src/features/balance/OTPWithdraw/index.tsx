import { useDispatch, useSelector } from 'react-redux'
import { isLive } from '@/api/AppConfig'
import type { BankAccount } from '@/features/business/records'
import { translator } from '@/i18n'
import type { name, ScreenProps } from '@/navigation/name'
import { selectors } from '@/state/selectors'
import { CodeScreen } from '@/widgets/inputs/CodeScreen'
import { accountBalance } from '../actions'
import type { WithdrawPayload } from '../records'

declare module '@/navigation/name' {
  interface RouteParams {
    [name.OTP_WITHDRAW]: { withdrawPayload: WithdrawPayload; bankAccount: BankAccount }
  }
}

/** Asks for the one-time code that a withdrawal needs. */
export default function OTPWithdraw({ route }: ScreenProps<typeof name.OTP_WITHDRAW>) {
  const { withdrawPayload, bankAccount } = route.params
  const dispatch = useDispatch()
  const phone_number = useSelector(selectors.profilePhone)
  const { otp_code: sentCode } = useSelector(selectors.dataOTPWithdraw)
  const { t } = translator
  return (
    <CodeScreen
      title={t('otp_sent')}
      description={`${t('enter_OTP')} +${phone_number}`}
      sentCode={sentCode}
      ask={(answer) =>
        dispatch(accountBalance.generateOTP({ data: { is_live: isLive(), action: 'withdraw' }, ...answer }))
      }
      check={(otp_code, answer) =>
        dispatch(
          accountBalance.verifyOTP({ data: { phone_number, otp_code, action: 'withdraw' }, ...answer }),
        )
      }
      onAccepted={(sending) =>
        dispatch(accountBalance.withdrawBalance({ withdrawPayload, bankAccount, ...sending }))
      }
    />
  )
}
