import { useDispatch } from 'react-redux'
import type { Reply } from '@/api/reply'
import { name } from '@/navigation/name'
import { service } from '@/navigation/service'
import { useForm } from '@/widgets/inputs/useForm'
import { authentication } from '../actions'
import { tellSuspended } from './tellSuspended'

export function useLogin() {
  const dispatch = useDispatch()
  const { field, submit, refuse, isBusy, sending } = useForm({ username: '', password: '' })

  const refused = (reply: Reply) => refuse(reply, tellSuspended(reply))

  return {
    field,
    isBusy,
    sending,
    submit: () =>
      submit((form) => dispatch(authentication.login({ ...form, from: 'login', ...sending, cb: refused }))),
    toRegister: () => service.push(name.REGISTER_STEP_1, { from: 'login' }),
    toForgotPassword: () => service.push(name.FORGOT_PASSWORD_STEP_1, { from: 'resetPassword' }),
  }
}
