import { useDispatch } from 'react-redux'
import { translator } from '@/i18n'
import { name, type ScreenProps } from '@/navigation/name'
import { service } from '@/navigation/service'
import { CodeScreen } from '@/widgets/inputs/CodeScreen'
import { tellSuccess } from '@/widgets/overlays/tellSuccess'
import { type EmailCodeRequest, profile } from '../user/actions'

declare module '@/navigation/name' {
  interface RouteParams {
    [name.OTP_EMAIL_VERIFICATION]: EmailCodeRequest
  }
}

type Props = ScreenProps<typeof name.OTP_EMAIL_VERIFICATION>

/** Asks for the code that was sent to an email address, the present one or a new one. */
export default function StepOTPEmailVerification({ route }: Props) {
  const dispatch = useDispatch()
  const { from, email, callback } = route.params
  const { t, tCA } = translator

  function goOn() {
    service.pop()
    if (from === 'personal_info') callback?.()
    else tellSuccess(tCA('yeay_your_email_is_verified'))
  }

  return (
    <CodeScreen
      title={t('verification_code_sent')}
      description={`${t('enter_verification_code_sent_to').trim()} ${email}`}
      next={t('verification')}
      ask={(answer) =>
        dispatch(
          profile.sendEmailVerification({
            email,
            from: from === 'personal_info' ? from : 'step_otp',
            callback,
            ...answer,
          }),
        )
      }
      check={(otp_code, answer) => dispatch(profile.verifyOTPEmail({ otp_code, ...answer }))}
      onAccepted={goOn}
    />
  )
}
