import { View } from 'react-native'
import { translator } from '@/i18n'
import { name, type ScreenProps } from '@/navigation/name'
import { tw } from '@/theme'
import { FormScreen } from '@/widgets/inputs/FormScreen'
import { PasswordInput } from '@/widgets/inputs/PasswordInput'
import { AccountInput } from '../signIn/AccountInput'
import { type ResetParams, useStepNewPassword } from './useStepNewPassword'

declare module '@/navigation/name' {
  interface RouteParams {
    [name.FORGOT_PASSWORD_STEP_3]: ResetParams
  }
}

export default function StepNewPassword({ route }: ScreenProps<typeof name.FORGOT_PASSWORD_STEP_3>) {
  const { from } = route.params
  const { field, isBusy, submit } = useStepNewPassword(from)
  const { t, tCA } = translator
  return (
    <FormScreen
      title={tCA('reset_password')}
      description={t('create_new_password')}
      button={{
        text: tCA(from === 'resetPassword' ? 'sign_in' : 'continue'),
        isLoading: isBusy,
        onPress: submit,
      }}
    >
      <View style={tw`gap-5`}>
        {from === 'deeplink' && <AccountInput {...field('username')} />}
        <PasswordInput {...field('password')} required label={tCA('password')} />
        <PasswordInput
          {...field('confirm_password')}
          required
          label={tCA('confirm_password')}
          textInputProps={{ onSubmitEditing: submit }}
        />
      </View>
    </FormScreen>
  )
}
