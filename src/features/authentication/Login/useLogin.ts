import { useDispatch } from 'react-redux'
import type { Reply } from '@/api/reply'
import { IcChatCS } from '@/asset/icons/menus'
import { ImgSedihNoBg } from '@/asset/images'
import { translator } from '@/i18n'
import { name } from '@/navigation/name'
import { service } from '@/navigation/service'
import { useForm } from '@/widgets/inputs/useForm'
import { SheetInfo } from '@/widgets/sheets/SheetInfo'
import { authentication } from '../actions'

export function useLogin() {
  const dispatch = useDispatch()
  const { field, submit, refuse, isBusy, sending } = useForm({ username: '', password: '' })

  function refused(reply: Reply) {
    const isSuspended = !!reply.error?.errors?.some(({ code }) => code === 'request_delete')
    refuse(reply, isSuspended)
    if (isSuspended) showSuspended()
  }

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

/** The account is no longer active: support can bring it back. */
function showSuspended() {
  const { t } = translator
  SheetInfo.open({
    title: t('suspend_title'),
    description: t('suspend_description'),
    image: ImgSedihNoBg,
    buttonPrimary: {
      label: t('contact_kelvaro_cs'),
      leftIcon: <IcChatCS />,
      onPress({ close }) {
        close()
        service.navigate(name.USER_CONTACT_US)
      },
    },
    buttonSecondary: { label: t('cancel2'), onPress: ({ close }) => close() },
  })
}
