import { useDispatch, useSelector } from 'react-redux'
import { selectors } from '../../../state/selectors'
import { authentication, type Credentials } from '../actions'
import { isLive } from '../isLive'
import { useFields } from '../useFields'

export interface PhoneParams {
  from: 'register' | 'resetPassword' | 'resetPassword_profile' | 'changeNumber_2'
  dataLogin?: Credentials
  /** The present number, when a new one is asked for. */
  phone_number?: string
}

export function useStepPhoneNumber({ from, dataLogin, phone_number = '' }: PhoneParams) {
  const dispatch = useDispatch()
  const { field, collect, refuse } = useFields<'phone_number'>()

  const submit = () =>
    collect((form) =>
      dispatch(
        authentication.getOTP({
          dataLogin,
          from,
          is_live: isLive(),
          phone_number: `62${form.phone_number}`,
          old_phone_number: from === 'changeNumber_2' ? phone_number : undefined,
          cb: (reply) => refuse(reply, 'phone_number'),
        }),
      ),
    )

  return { field, submit, isLoading: useSelector(selectors.isLoadingOTP) }
}
