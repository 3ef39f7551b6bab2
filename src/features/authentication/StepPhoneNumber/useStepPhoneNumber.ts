import { useDispatch } from 'react-redux'
import { isLive } from '@/api/AppConfig'
import { isAccepted } from '@/api/reply'
import { useForm } from '@/widgets/inputs/useForm'
import { authentication, type Credentials } from '../actions'

export interface PhoneParams {
  from: 'register' | 'resetPassword' | 'resetPassword_profile' | 'changeNumber_2'
  dataLogin?: Credentials
  /** The present number, when a new one is asked for. */
  phone_number?: string
}

export function useStepPhoneNumber({ from, dataLogin, phone_number = '' }: PhoneParams) {
  const dispatch = useDispatch()
  const { field, submit, refuse, isBusy, sending } = useForm({ phone_number: '' })

  const next = () =>
    submit((form) =>
      dispatch(
        authentication.getOTP({
          dataLogin,
          from,
          is_live: isLive(),
          phone_number: `62${form.phone_number}`,
          old_phone_number: from === 'changeNumber_2' ? phone_number : undefined,
          ...sending,
          cb: (reply) => isAccepted(reply) || refuse(reply),
        }),
      ),
    )

  return { field, isBusy, submit: next }
}
