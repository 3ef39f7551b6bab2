import { View } from 'react-native'
import { translator } from '@/i18n'
import { tw } from '@/theme'
import { Typography } from '@/widgets/text/Typography'
import { AppleLoginButton } from './AppleLoginButton'
import { GoogleLoginButton } from './GoogleLoginButton'
import type { IdentityProps } from './IdentityButton'

/** The line with "or" on it, and below it the sign-in with other services. */
export const OtherIdentities = (props: IdentityProps) => (
  <View style={tw`gap-5 mt-5`}>
    <View style={tw`items-center justify-center min-h-5`}>
      <View style={tw`absolute left-0 right-0 h-px bg-black20`} />
      <Typography type="Small-Regular" color="black40" containerStyle="bg-white px-3">
        {translator.t('or2')}
      </Typography>
    </View>
    <GoogleLoginButton {...props} />
    <AppleLoginButton {...props} />
  </View>
)
