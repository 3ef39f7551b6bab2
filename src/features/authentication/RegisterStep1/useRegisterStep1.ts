import { useDispatch } from 'react-redux'
import { name } from '@/navigation/name'
import { service } from '@/navigation/service'
import { useForm } from '@/widgets/inputs/useForm'
import { authentication } from '../actions'
import { passwordsDiffer } from '../passwordsDiffer'

export function useRegisterStep1(referral_code = '') {
  const dispatch = useDispatch()
  const { field, submit, tell, refuse, isBusy, sending } = useForm({
    name: '',
    username: '',
    password: '',
    confirm_password: '',
    referral_code,
  })

  return {
    field,
    isBusy,
    sending,
    submit: () =>
      submit((form) => {
        if (passwordsDiffer(form, tell)) return
        dispatch(authentication.register({ ...form, ...sending, cb: refuse }))
      }),
    toLogin: () => service.push(name.LOGIN),
  }
}
