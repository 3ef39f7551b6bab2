import { Image } from 'react-native'
import { useDispatch } from 'react-redux'
import { ImgAppleLogo } from '../../../asset/images'
import { translator } from '../../../i18n'
import { apple } from '../../../platform/apple'
import { authentication } from '../actions'
import { IdentityButton } from './IdentityButton'

/** Only where the system offers it. */
export function AppleLoginButton({ isRegisterPage = false }: { isRegisterPage?: boolean }) {
  const dispatch = useDispatch()
  if (!apple.isAvailable()) return null

  async function press() {
    try {
      const { identityToken: token, givenName, familyName } = await apple.signIn()
      const name = givenName ? `${givenName} ${familyName}` : ''
      dispatch(
        authentication.loginSocial({
          from: 'login',
          token,
          provider: 'apple',
          os: 'ios',
          name,
          register: isRegisterPage,
        }),
      )
    } catch {
      // Cancelled or not authorized: the screen stays as it was.
    }
  }

  return (
    <IdentityButton
      ground="black60"
      color="white"
      icon={<Image source={ImgAppleLogo} style={{ width: 22, height: 24 }} />}
      text={translator.t('continue_with_apple')}
      onPress={press}
    />
  )
}
