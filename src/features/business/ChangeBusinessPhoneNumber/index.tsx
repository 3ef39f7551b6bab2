import { useDispatch } from 'react-redux'
import { isLive } from '@/api/AppConfig'
import { isAccepted } from '@/api/reply'
import { translator } from '@/i18n'
import { name } from '@/navigation/name'
import { service } from '@/navigation/service'
import { FormScreen } from '@/widgets/inputs/FormScreen'
import { PhoneInput } from '@/widgets/inputs/PhoneInput'
import { useForm } from '@/widgets/inputs/useForm'
import { businessAccount } from '../account/actions'
import { withCountryCode } from '../owner/phone'

/** Asks for the new phone number of a business. */
export default function ChangeBusinessPhoneNumber() {
  const dispatch = useDispatch()
  const { field, submit, refuse, isBusy, sending } = useForm({ phone_number: '' })
  const { t, tCA } = translator

  const next = () =>
    submit((form) => {
      const ownerPhone = withCountryCode(form.phone_number)
      const action = 'bussiness_new'
      dispatch(
        businessAccount.generateMerchantOTP({
          data: { phone_number: ownerPhone, is_live: isLive(), action },
          ...sending,
          cb(reply) {
            if (!isAccepted(reply)) refuse(reply)
            else service.push(name.OTP_BUSINESS_MERCHANT, { ownerPhone, action })
          },
        }),
      )
    })

  return (
    <FormScreen
      title={tCA('input_your_number')}
      description={t('we_send_otp_to_your_new_number')}
      button={{ text: t('next'), isLoading: isBusy, onPress: next }}
    >
      <PhoneInput {...field('phone_number')} textInputProps={{ onSubmitEditing: next }} />
    </FormScreen>
  )
}
