import { useEffect, useState } from 'react'
import { useDispatch, useSelector } from 'react-redux'
import { hasError, type Reply } from '@/api/reply'
import { name } from '@/navigation/name'
import { service } from '@/navigation/service'
import type { RootState } from '@/state/slices'
import { useForm } from '@/widgets/inputs/useForm'
import { authentication } from '../actions'
import { passwordsDiffer } from '../passwordsDiffer'

export function useRegisterStep1(followed = '') {
  const dispatch = useDispatch()
  const earlier = useSelector((root: RootState) => root.authentication.invitation)
  const [invitation] = useState(followed || earlier)
  // The invitation that somebody came by stays, unless it bars the way: links are cut and friends leave.
  const [isFixed, setFixed] = useState(!!followed)
  // Who looks around first registers later, and not by the link.
  useEffect(() => {
    if (followed) dispatch(authentication.set({ invitation: followed }))
  }, [followed])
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
    isInvited: !!invitation,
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
