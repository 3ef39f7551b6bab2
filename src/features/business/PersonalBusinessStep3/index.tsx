import { View } from 'react-native'
import { useDispatch } from 'react-redux'
import { profile } from '@/features/profile/user/actions'
import { translator } from '@/i18n'
import { name } from '@/navigation/name'
import { service } from '@/navigation/service'
import { colors, tw } from '@/theme'
import { Glyph } from '@/widgets/base/Glyph'
import { Button } from '@/widgets/buttons/Button'
import { InputTextNew } from '@/widgets/inputs/InputTextNew'
import { wholePhoto } from '@/widgets/inputs/imagePickerOpt'
import type { BusinessProfile } from '../account/forms'
import { BusinessPicture } from '../documents/BusinessPicture'
import { CertificatesInput } from '../documents/CertificatesInput'
import { type Contact, contacts } from '../documents/contacts'
import { NameFields } from '../documents/NameFields'
import { PhotosInput } from '../documents/PhotosInput'
import { Section } from '../documents/Section'
import { useBusinessForm } from '../documents/useBusinessForm'
import { RegistrationPage } from '../registration/RegistrationPage'

const empty: BusinessProfile = {
  bussiness_name: '',
  bussiness_profile: '',
  description: '',
  file: [],
  certificate: [],
  facebook: '',
  instagram: '',
  website: '',
}
const order: Contact[] = ['instagram', 'facebook', 'website']

/** The last step of a business's registration: what travellers will read about it. */
export default function PersonalBusinessStep3() {
  const dispatch = useDispatch()
  const { form, field, setForm, ...business } = useBusinessForm(empty, () => {
    service.replace(name.MANAGE_BUSINESS)
    // Loads the profile again, since only users with a business can withdraw their balance.
    dispatch(profile.getProfile())
  })
  const { t } = translator
  return (
    <RegistrationPage
      step={3}
      intro={t('tip_provide_some_documentations')}
      footer={
        <Button
          text={t('send_business_information')}
          disabled={!business.isComplete}
          isLoading={business.isBusy}
          onPress={business.save}
        />
      }
    >
      <BusinessPicture
        source={form.bussiness_profile ? { uri: form.bussiness_profile } : undefined}
        picker={wholePhoto}
        onPicked={(path) => setForm('bussiness_profile', path)}
      />
      <NameFields field={field} />
      <Section title={t('business_contact')} isOptional>
        {order.map((contact) => (
          <InputTextNew<string>
            key={contact}
            {...field(contact)}
            placeholder={contacts[contact].label}
            leftIcon={() => (
              <View style={tw`mr-3`}>
                <Glyph name={contacts[contact].icon} size={20} color={colors.black40} />
              </View>
            )}
          />
        ))}
      </Section>
      <Section
        title={t('show_some_photos_of_your_business')}
        text={t('show_some_photos_of_your_business_description')}
      >
        <PhotosInput {...business.photos} picker={wholePhoto} />
      </Section>
      <Section title={t('organizer_certification')} isOptional text={t('organizer_certification_desc')}>
        <CertificatesInput {...business.certificates} />
      </Section>
    </RegistrationPage>
  )
}
