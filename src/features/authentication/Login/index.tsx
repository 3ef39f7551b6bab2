import { View } from 'react-native'
import { translator } from '../../../i18n'
import { tw } from '../../../theme'
import {
  Button,
  ContainerScrollViewWrap,
  PasswordInput,
  TouchableOpacity,
  Typography,
} from '../../../widgets'
import { AccountInput } from '../parts/AccountInput'
import { Footer } from '../parts/Footer'
import { Heading } from '../parts/Heading'
import { OtherIdentities } from '../parts/OtherIdentities'
import { useLogin } from './useLogin'

export default function Login() {
  const { field, isLoading, submit, toRegister, toForgotPassword } = useLogin()
  const { t, tCA } = translator
  return (
    <ContainerScrollViewWrap
      ListFooterComponent={
        <Footer>
          <Button text={t('sign_in')} isLoading={isLoading} onPress={submit} />
          <OtherIdentities />
        </Footer>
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
          textInputProps={{ returnKeyType: 'done', onSubmitEditing: submit }}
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
