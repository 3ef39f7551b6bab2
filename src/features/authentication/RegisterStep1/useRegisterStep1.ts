import { useDispatch, useSelector } from 'react-redux'
import { name } from '../../../navigation/name'
import { service } from '../../../navigation/service'
import { selectors } from '../../../state/selectors'
import { authentication } from '../actions'
import { passwordsDiffer, useFields } from '../useFields'

const keys = ['name', 'username', 'password', 'confirm_password', 'referral_code'] as const

export function useRegisterStep1() {
  const dispatch = useDispatch()
  const { field, collect, refuse, tell } = useFields<(typeof keys)[number]>()

  const submit = () =>
    collect((form) => {
      if (form.password !== form.confirm_password)
        return tell(passwordsDiffer(), 'password', 'confirm_password')
      const referral_code = form.referral_code ?? ''
      dispatch(authentication.register({ ...form, referral_code, cb: (reply) => refuse(reply, ...keys) }))
    })

  return {
    field,
    submit,
    isLoading: useSelector(selectors.isLoadingRegister),
    toLogin: () => service.push(name.LOGIN),
  }
}
