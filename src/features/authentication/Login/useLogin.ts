import { useNavigation, useRoute } from '@react-navigation/native'
import { useEffect } from 'react'
import { useDispatch, useStore } from 'react-redux'
import type { Reply } from '@/api/reply'
import { name } from '@/navigation/name'
import { service } from '@/navigation/service'
import { main } from '@/state/main'
import { selectors } from '@/state/selectors'
import type { RootState } from '@/state/slices'
import { useForm } from '@/widgets/inputs/useForm'
import { authentication } from '../actions'
import { tellSuspended } from '../parts/tellSuspended'

export function useLogin() {
  const dispatch = useDispatch()
  const navigation = useNavigation()
  const { key } = useRoute()
  const { getState } = useStore<RootState>()
  const { field, setForm, submit, refuse, isBusy, sending } = useForm({ username: '', password: '' })

  const refused = (reply: Reply) => refuse(reply, tellSuspended(reply))

  // Who leaves without signing in gives up the link that has led here: the next one may be somebody else. A form that only
  // begins anew, because its texts have arrived in another language, is not left. Nor is the sign-in while another one is
  // open below, from which people went to register and back.
  useEffect(
    () =>
      navigation.addListener('beforeRemove', () => {
        const lowest = navigation.getState()?.routes.find((route) => route.name === name.LOGIN)
        if (lowest?.key === key && !selectors.isLogin(getState())) dispatch(main.clearDeeplinkData())
      }),
    [],
  )

  return {
    field,
    isBusy,
    sending,
    submit: () =>
      submit((form) => dispatch(authentication.login({ ...form, from: 'login', ...sending, cb: refused }))),
    toRegister: () => service.push(name.REGISTER_STEP_1, { from: 'login' }),
    toForgotPassword() {
      // Whoever comes back with a new one would take the dots for it.
      setForm('password', '')
      service.push(name.FORGOT_PASSWORD_STEP_1, { from: 'resetPassword' })
    },
  }
}
