import { useState } from 'react'
import { useDispatch } from 'react-redux'
import { hasError, type Reply } from '@/api/reply'
import { name } from '@/navigation/name'
import { service } from '@/navigation/service'
import { useForm } from '@/widgets/inputs/useForm'
import { authentication } from '../actions'
import { passwordsDiffer } from '../signIn/passwordsDiffer'

export function useRegisterStep1(invitation = '') {
  const dispatch = useDispatch()
  // The invitation code of a link can't be edited until the server refuses it.
  const [isFixed, setFixed] = useState(!!invitation)
  const { field, submit, tell, refuse, isBusy, sending } = useForm({
    name: '',
    username: '',
    password: '',
    confirm_password: '',
    referral_code: invitation,
  })

  function refused(reply: Reply) {
    if (hasError(reply, 'referral_code')) setFixed(false)
    refuse(reply)
  }

  return {
    isFixed,
    field,
    isBusy,
    sending,
    submit: () =>
      submit((form) => {
        if (passwordsDiffer(form, tell)) return
        dispatch(authentication.register({ ...form, ...sending, cb: refused }))
      }),
    toLogin: () => service.push(name.LOGIN),
  }
}
