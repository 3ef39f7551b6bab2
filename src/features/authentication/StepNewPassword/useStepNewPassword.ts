import { useDispatch, useSelector } from 'react-redux'
import { selectors } from '../../../state/selectors'
import { authentication } from '../actions'
import { passwordsDiffer, useFields } from '../useFields'

export interface ResetParams {
  from: 'resetPassword' | 'resetPassword_profile' | 'deeplink'
}

export function useStepNewPassword(from: ResetParams['from']) {
  const dispatch = useDispatch()
  const { field, collect, tell } = useFields<'username' | 'password' | 'confirm_password'>()

  const submit = () =>
    collect(({ username = '', password, confirm_password }) => {
      if (password !== confirm_password) return tell(passwordsDiffer(), 'password', 'confirm_password')
      dispatch(
        authentication.resetPassword({
          from,
          new_password: password,
          confirm_password,
          // Only somebody who comes by a link has to say whose password it is.
          username: from === 'deeplink' ? username : undefined,
          cb: ({ error }) => tell(error?.message, 'username', 'password', 'confirm_password'),
        }),
      )
    })

  return { field, submit, isLoading: useSelector(selectors.isLoadingResetPassword) }
}
