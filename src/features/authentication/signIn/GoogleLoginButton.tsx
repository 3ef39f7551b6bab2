import { IcGoogle } from '@/asset/icons/services'
import { translator } from '@/i18n'
import { google } from '@/platform/google'
import { IdentityButton, type IdentityProps } from './IdentityButton'

/** Google would take the account of the last time without asking, whoever holds the phone now. */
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
