import { useDispatch, useSelector } from 'react-redux'
import { isLive } from '@/api/AppConfig'
import { translator } from '@/i18n'
import type { name, ScreenProps } from '@/navigation/name'
import { selectors } from '@/state/selectors'
import type { RootState } from '@/state/slices'
import { useDidMount } from '@/utilities/hooks'
import { CodeScreen } from '@/widgets/inputs/CodeScreen'
import { cancellableUpload } from '@/widgets/media/useUpload'
import { ownExperience } from '../experience/actions'
import type { ExperienceForm } from '../experience/form'

declare module '@/navigation/name' {
  interface RouteParams {
    [name.OTP_EXPERIENCE]: { screen?: 'edit'; data: ExperienceForm }
  }
}

/** Asks for the code that confirms a new or edited experience. The summary has requested it already. */
export default function OTPExperience({ route }: ScreenProps<typeof name.OTP_EXPERIENCE>) {
  const dispatch = useDispatch()
  const phone = useSelector(selectors.profilePhone)
  useDidMount(() => dispatch(ownExperience.setLoadingExperience()))
  const { screen, data } = route.params
  const send = screen === 'edit' ? ownExperience.editExperience : ownExperience.addExperience
  const { t } = translator
  return (
    <CodeScreen
      title={t('otp_sent')}
      description={`${t('enter_OTP')} +${phone}`}
      sentCode={useSelector((root: RootState) => root.experience.dataOTP.otp_code)}
      ask={(answer) =>
        dispatch(ownExperience.getOTP({ data: { is_live: isLive(), action: 'add_experience' }, ...answer }))
      }
      check={(otp_code, answer) => dispatch(ownExperience.checkOTP({ data: { otp_code }, ...answer }))}
      onAccepted={() => dispatch(send({ data, status: '', ...cancellableUpload() }))}
    />
  )
}
