import { useDispatch } from 'react-redux'
import { useForm } from '@/widgets/inputs/useForm'
import { authentication } from '../actions'
import { passwordsDiffer } from '../signIn/passwordsDiffer'

export interface ResetParams {
  from: 'resetPassword' | 'resetPassword_profile' | 'deeplink'
}

export function useStepNewPassword(from: ResetParams['from']) {
  const dispatch = useDispatch()
  const { field, submit, tell, refuse, isBusy, sending } = useForm({
    username: '',
    password: '',
    confirm_password: '',
  })

  return {
    field,
    isBusy,
    submit: () =>
      submit((form) => {
        if (passwordsDiffer(form, tell)) return
        dispatch(
          authentication.resetPassword({
            from,
            new_password: form.password,
            confirm_password: form.confirm_password,
            // Only the form that a link opens has to ask whose password it is.
            username: from === 'deeplink' ? form.username : undefined,
            ...sending,
            cb(reply) {
              const message = reply.error?.message
              if (!reply.error?.errors?.length || !message) return refuse(reply)
              const all = { password: message, confirm_password: message }
              tell(from === 'deeplink' ? { username: message, ...all } : all)
            },
          }),
        )
      }),
  }
}
