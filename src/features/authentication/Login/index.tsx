import { View } from 'react-native'
import { translator } from '@/i18n'
import { tw } from '@/theme'
import { TouchableOpacity } from '@/widgets/base/TouchableOpacity'
import { Button } from '@/widgets/buttons/Button'
import { ContainerScrollViewWrap } from '@/widgets/containers/ContainerScrollViewWrap'
import { FormFooter } from '@/widgets/inputs/FormScreen'
import { PasswordInput } from '@/widgets/inputs/PasswordInput'
import { Typography } from '@/widgets/text/Typography'
import { AccountInput } from '../signIn/AccountInput'
import { Heading } from '../signIn/Heading'
import { OtherIdentities } from '../signIn/OtherIdentities'
import { useLogin } from './useLogin'

export default function Login() {
  const { field, isBusy, sending, submit, toRegister, toForgotPassword } = useLogin()
  const { t, tCA } = translator
  return (
    <ContainerScrollViewWrap
      ListFooterComponent={
        <FormFooter>
          <Button text={t('sign_in')} isLoading={isBusy} onPress={submit} />
          <OtherIdentities isBusy={isBusy} sending={sending} />
        </FormFooter>
      }
    >
      <Heading
        title={t('let_adventure_begin')}
        question={t('not_have_account')}
        link={t('sign_up')}
        onPress={toRegister}
      />
      <View style={tw`mt-10 gap-5`}>
        <AccountInput {...field('username')} />
        <PasswordInput
          {...field('password')}
          required
          loginPage
          label={tCA('password')}
          textInputProps={{ onSubmitEditing: submit }}
        />
      </View>
      <TouchableOpacity style={tw`self-end mt-3`} hitSlop={14} onPress={toForgotPassword}>
        <Typography type="Small-Regular" color="blue">
          {t('forgot_password')}
        </Typography>
      </TouchableOpacity>
    </ContainerScrollViewWrap>
  )
}
