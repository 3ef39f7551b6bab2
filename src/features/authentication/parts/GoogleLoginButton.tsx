import { useDispatch } from 'react-redux'
import { IcGoogle } from '../../../asset/icons'
import { translator } from '../../../i18n'
import { device } from '../../../platform/device'
import { google } from '../../../platform/google'
import { authentication } from '../actions'
import { IdentityButton } from './IdentityButton'

export function GoogleLoginButton({ isRegisterPage = false }: { isRegisterPage?: boolean }) {
  const dispatch = useDispatch()

  async function press() {
    try {
      const { accessToken: token } = await google.signIn()
      const { os } = device
      dispatch(
        authentication.loginSocial({
          from: 'login',
          token,
          provider: 'google',
          os,
          name: '',
          register: isRegisterPage,
        }),
      )
    } catch {
      // Cancelled, or no account on this device: the screen stays as it was.
    }
  }

  return (
    <IdentityButton
      ground="blackNew"
      color="black40"
      icon={<IcGoogle />}
      text={translator.t('continue_with_google')}
      onPress={press}
    />
  )
}
