import { IcGoogle } from '@/asset/icons/services'
import { translator } from '@/i18n'
import { google } from '@/platform/google'
import { IdentityButton, type IdentityProps } from './IdentityButton'

/** Signs out of Google first, so that it asks which account to use instead of taking the last one. */
const identify = async () => ({ token: (await google.signIn(true)).accessToken })

export const GoogleLoginButton = (props: IdentityProps) => (
  <IdentityButton
    provider="google"
    identify={identify}
    {...props}
    ground="blackNew"
    color="black40"
    icon={<IcGoogle />}
    text={translator.t('continue_with_google')}
  />
)
