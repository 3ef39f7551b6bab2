import { View } from 'react-native'
import { useDispatch, useSelector } from 'react-redux'
import { translator } from '@/i18n'
import { service } from '@/navigation/service'
import { selectors } from '@/state/selectors'
import { tw } from '@/theme'
import { DefaultTextInput } from '@/widgets/inputs/DefaultTextInput'
import { FormScreen } from '@/widgets/inputs/FormScreen'
import { PhoneInput } from '@/widgets/inputs/PhoneInput'
import { useForm } from '@/widgets/inputs/useForm'
import { booking } from '../order/actions'

/** The form for a booking's contact data; it starts with the account's own. */
export default function EditCustomerData() {
  const dispatch = useDispatch()
  const kept = useSelector(selectors.customerBookingData)
  const ownName = useSelector(selectors.profileName)
  const ownEmail = useSelector(selectors.profileEmail)
  const ownPhone = useSelector(selectors.profilePhone)
  const { field, submit } = useForm({
    name: kept.name || ownName,
    email: kept.email || ownEmail,
    // The account's phone number begins with the country code, which the input shows by itself.
    phone_number: kept.phoneNumber || String(ownPhone ?? '').slice(2),
  })
  const { t, tCA } = translator

  const save = () =>
    submit((contact) => {
      dispatch(booking.setCustomerDataBooking(contact))
      service.goBack()
    })

  return (
    <FormScreen button={{ text: tCA('save'), onPress: save }}>
      <View style={tw`gap-5`}>
        <DefaultTextInput
          {...field('name')}
          required
          alphabet
          maxLength={30}
          label={tCA('name')}
          textInputProps={{ placeholder: tCA('please_input_customer_name') }}
        />
        <DefaultTextInput
          {...field('email')}
          required
          label={t('email')}
          title={t('emailTitle')}
          textInputProps={{ placeholder: tCA('please_input_customer_email'), keyboardType: 'email-address' }}
        />
        <PhoneInput
          {...field('phone_number')}
          label={t('phone_number')}
          textInputProps={{ onSubmitEditing: save }}
        />
      </View>
    </FormScreen>
  )
}
