import { useDispatch, useSelector } from 'react-redux'
import { isLive } from '@/api/AppConfig'
import { translator } from '@/i18n'
import { name, type ScreenProps } from '@/navigation/name'
import { service } from '@/navigation/service'
import { selectors } from '@/state/selectors'
import { CodeScreen } from '@/widgets/inputs/CodeScreen'
import { authentication, type Credentials, type NewPassword } from '../actions'
import { type From, goesOnByCallback } from '../otpFlow'

interface CodeParams {
  from: From
  phone_number: string
  dataLogin?: Credentials
  password?: NewPassword
  callback?(): void
}

declare module '@/navigation/name' {
  interface RouteParams {
    [name.REGISTER_STEP_3]: CodeParams
    [name.FORGOT_PASSWORD_STEP_2]: CodeParams
    [name.UPDATE_PHONE_STEP_I]: CodeParams
    [name.UPDATE_PHONE_STEP_III]: CodeParams
    [name.OTP_CONFIRM_BOOKING]: CodeParams
  }
}

/** The screen to type a one-time code, for every flow that verifies a phone number. */
export default function StepOTP({ route }: ScreenProps<typeof name.REGISTER_STEP_3>) {
  const { from, phone_number, callback, ...flowData } = route.params
  const dispatch = useDispatch()
  const profilePhone = useSelector(selectors.profilePhone)
  const numbers = { phone_number, old_phone_number: from === 'changeNumber_2' ? profilePhone : undefined }
  const { t } = translator
  return (
    <CodeScreen
      title={t('help_us_confirm_your_account')}
      description={`${t('to_continue_must_confirm_your_account')} +${phone_number}`}
      sentCode={useSelector(selectors.dataOTP).otp_code}
      ask={(answer) =>
        dispatch(
          authentication.getOTP({
            ...flowData,
            ...numbers,
            is_live: isLive(),
            from: goesOnByCallback(from) ? from : `resend_${from}`,
            isResend: true,
            ...answer,
          }),
        )
      }
      check={(otp_code, answer) =>
        dispatch(authentication.checkOTP({ ...flowData, from, data: { ...numbers, otp_code }, ...answer }))
      }
      onAccepted={() => {
        service.pop()
        callback?.()
      }}
    />
  )
}
