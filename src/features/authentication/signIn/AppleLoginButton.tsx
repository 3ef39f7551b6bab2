import { Image } from 'react-native'
import { ImgAppleLogo } from '@/asset/images'
import { translator } from '@/i18n'
import { apple } from '@/platform/apple'
import { IdentityButton, type IdentityProps } from './IdentityButton'

async function identify() {
  const { identityToken, givenName, familyName } = await apple.signIn()
  return { token: identityToken, name: givenName && `${givenName} ${familyName}` }
}

export const AppleLoginButton = (props: IdentityProps) =>
  apple.isAvailable() ? (
    <IdentityButton
      provider="apple"
      identify={identify}
      {...props}
      ground="black60"
      color="white"
      icon={<Image source={ImgAppleLogo} style={{ width: 22, height: 24 }} />}
      text={translator.t('continue_with_apple')}
    />
  ) : null
