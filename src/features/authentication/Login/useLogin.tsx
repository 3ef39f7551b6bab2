import { useDispatch, useSelector } from 'react-redux'
import type { Reply } from '../../../api/reply'
import { IcChatCS } from '../../../asset/icons'
import { ImgSedihNoBg } from '../../../asset/images'
import { translator } from '../../../i18n'
import { name } from '../../../navigation/name'
import { service } from '../../../navigation/service'
import { selectors } from '../../../state/selectors'
import { SheetInfo } from '../../../widgets'
import { authentication, type Credentials } from '../actions'
import { useFields } from '../useFields'

export function useLogin() {
  const dispatch = useDispatch()
  const { field, collect, refuse } = useFields<keyof Credentials>()

  function refused(reply: Reply) {
    if (reply.error?.errors?.some(({ code }) => code === 'request_delete')) showSuspended()
    else refuse(reply, 'username', 'password')
  }

  return {
    field,
    isLoading: useSelector(selectors.isLoadingLogin),
    submit: () => collect((form) => dispatch(authentication.login({ ...form, from: 'login', cb: refused }))),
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
