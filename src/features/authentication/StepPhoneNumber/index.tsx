import { translator } from '@/i18n'
import { name, type ScreenProps } from '@/navigation/name'
import { FormScreen } from '@/widgets/inputs/FormScreen'
import { PhoneInput } from '@/widgets/inputs/PhoneInput'
import { type PhoneParams, useStepPhoneNumber } from './useStepPhoneNumber'

declare module '@/navigation/name' {
  interface RouteParams {
    [name.REGISTER_STEP_2]: PhoneParams
    [name.FORGOT_PASSWORD_STEP_1]: PhoneParams
    [name.UPDATE_PHONE_STEP_II]: PhoneParams
  }
}

/** The title and the description, which say what the number is for. */
function words(from: PhoneParams['from']) {
  const { t, tCA } = translator
  if (from === 'register') return [tCA('verif_your_account'), t('input_phone_number_to_verif')] as const
  if (from === 'changeNumber_2')
    return [tCA('input_your_number'), t('we_send_otp_to_your_new_number')] as const
  return [t('forgot_your_password'), t('enter_registered_number')] as const
}

export default function StepPhoneNumber({ route }: ScreenProps<typeof name.REGISTER_STEP_2>) {
  const { field, isBusy, submit } = useStepPhoneNumber(route.params)
  const [title, description] = words(route.params.from)
  return (
    <FormScreen
      title={title}
      description={description}
      button={{ text: translator.t('next'), isLoading: isBusy, onPress: submit }}
    >
      <PhoneInput {...field('phone_number')} textInputProps={{ onSubmitEditing: submit }} />
    </FormScreen>
  )
}
