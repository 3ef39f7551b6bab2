import { View } from 'react-native'
import { translator } from '../../../i18n'
import { tw } from '../../../theme'
import { DefaultTextInput, PasswordInput } from '../../../widgets'
import { Step } from '../parts/Step'
import { type ResetParams, useStepNewPassword } from './useStepNewPassword'

export default function StepNewPassword({ route }: { route: { params: ResetParams } }) {
  const { from } = route.params
  const { field, isLoading, submit } = useStepNewPassword(from)
  const { t, tCA } = translator
  return (
    <Step
      title={tCA('reset_password')}
      description={t('create_new_password')}
      next={tCA(from === 'resetPassword' ? 'sign_in' : 'continue')}
      isLoading={isLoading}
      onNext={submit}
    >
      <View style={tw`gap-5`}>
        {from === 'deeplink' && (
          <DefaultTextInput
            {...field('username')}
            required
            lowercase
            label={tCA('login_placeholder')}
            textInputProps={{
              placeholder: tCA('login_placeholder'),
              autoCapitalize: 'none',
              autoComplete: 'username',
            }}
          />
        )}
        <PasswordInput
          {...field('password')}
          required
          label={tCA('password')}
          textInputProps={{ placeholder: tCA('password') }}
        />
        <PasswordInput
          {...field('confirm_password')}
          required
          label={tCA('confirm_password')}
          textInputProps={{
            placeholder: tCA('confirm_password'),
            returnKeyType: 'done',
            onSubmitEditing: submit,
          }}
        />
      </View>
    </Step>
  )
}
