import { View } from 'react-native'
import { translator } from '@/i18n'
import { name, type ScreenProps } from '@/navigation/name'
import { tw } from '@/theme'
import { Button } from '@/widgets/buttons/Button'
import { ContainerScrollViewWrap } from '@/widgets/containers/ContainerScrollViewWrap'
import { DefaultTextInput } from '@/widgets/inputs/DefaultTextInput'
import { FormFooter } from '@/widgets/inputs/FormScreen'
import { PasswordInput } from '@/widgets/inputs/PasswordInput'
import { Typography } from '@/widgets/text/Typography'
import { Heading } from '../signIn/Heading'
import { OtherIdentities } from '../signIn/OtherIdentities'
import { useRegisterStep1 } from './useRegisterStep1'

declare module '@/navigation/name' {
  interface RouteParams {
    [name.REGISTER_STEP_1]: { from?: 'login' | 'register'; referralCode?: string }
  }
}

type Props = ScreenProps<typeof name.REGISTER_STEP_1>

export default function RegisterStep1({ route }: Props) {
  const { field, isFixed, isBusy, sending, submit, toLogin } = useRegisterStep1(route.params?.referralCode)
  const { t, tCA } = translator
  return (
    <ContainerScrollViewWrap
      ListFooterComponent={
        <FormFooter>
          <Button text={t('sign_up')} isLoading={isBusy} onPress={submit} />
          <OtherIdentities isRegisterPage isBusy={isBusy} sending={sending} />
        </FormFooter>
      }
    >
      <Heading
        title={t('register_your_account')}
        question={t('already_have_an_account')}
        link={t('sign_in')}
        onPress={toLogin}
      />
      <View style={tw`mt-10 gap-5 pb-6`}>
        <DefaultTextInput
          {...field('name')}
          required
          maxLength={30}
          label={tCA('name')}
          textInputProps={{ placeholder: tCA('name'), autoComplete: 'name' }}
        />
        <DefaultTextInput
          {...field('username')}
          required
          lowercase
          maxLength={25}
          label={tCA('username')}
          textInputProps={{
            placeholder: tCA('username'),
            autoCapitalize: 'none',
            autoComplete: 'username',
          }}
        />
        <PasswordInput {...field('password')} required label={tCA('password')} />
        <PasswordInput {...field('confirm_password')} required label={tCA('confirm_password_register')} />
        <Typography type="Small-Semibold" containerStyle="mt-3">
          {t('have_an_invitation_code')}
        </Typography>
        <DefaultTextInput
          {...field('referral_code')}
          maxLength={30}
          label={tCA('invitation_code')}
          textInputProps={{
            placeholder: tCA('invitation_code_optional'),
            editable: !isFixed,
            onSubmitEditing: submit,
          }}
        />
      </View>
    </ContainerScrollViewWrap>
  )
}
