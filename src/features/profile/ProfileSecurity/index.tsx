import { View } from 'react-native'
import { useDispatch } from 'react-redux'
import { authentication } from '@/features/authentication/actions'
import { translator } from '@/i18n'
import { name } from '@/navigation/name'
import { service } from '@/navigation/service'
import { tw } from '@/theme'
import { FormScreen } from '@/widgets/inputs/FormScreen'
import { PasswordInput } from '@/widgets/inputs/PasswordInput'
import { useForm } from '@/widgets/inputs/useForm'
import { Typography } from '@/widgets/text/Typography'

export default function ProfileSecurity() {
  const dispatch = useDispatch()
  const { field, submit, tell, refuse, isBusy, sending } = useForm({
    existing_password: '',
    new_password: '',
    confirm_password: '',
  })
  const { t, tCA } = translator

  const save = () =>
    submit((data) => {
      const message = t('password_not_match')
      if (data.new_password !== data.confirm_password)
        tell({ new_password: message, confirm_password: message })
      else dispatch(authentication.changePassword({ data, ...sending, cb: refuse }))
    })

  return (
    <FormScreen scrollViewStyle={tw`py-5`} button={{ text: tCA('save'), isLoading: isBusy, onPress: save }}>
      <Typography type="Small-Regular" color="black50" containerStyle="mb-6">
        {t('password_must_combination')}
      </Typography>
      <PasswordInput
        {...field('existing_password')}
        required
        label={t('current_password')}
        textInputProps={{ placeholder: t('enter_password'), autoComplete: 'current-password' }}
      />
      <Typography
        type="Small-Semibold"
        color="blue50"
        containerStyle="self-end mt-3 mb-6"
        onPress={() => service.push(name.FORGOT_PASSWORD_STEP_1, { from: 'resetPassword_profile' })}
      >
        {tCA('forgot_password')}
      </Typography>
      <View style={tw`gap-5`}>
        <PasswordInput
          {...field('new_password')}
          required
          label={tCA('new_password')}
          textInputProps={{ placeholder: t('enter_new_password') }}
        />
        <PasswordInput
          {...field('confirm_password')}
          required
          label={tCA('confirm_password')}
          textInputProps={{ placeholder: t('confirm_password'), onSubmitEditing: save }}
        />
      </View>
    </FormScreen>
  )
}
