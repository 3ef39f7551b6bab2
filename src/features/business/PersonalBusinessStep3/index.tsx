import { useEffect } from 'react'
import { View } from 'react-native'
import { useDispatch, useSelector } from 'react-redux'
import { profile } from '@/features/profile/user/actions'
import { translator } from '@/i18n'
import { name } from '@/navigation/name'
import { service } from '@/navigation/service'
import type { RootState } from '@/state/slices'
import { colors, tw } from '@/theme'
import { Glyph } from '@/widgets/base/Glyph'
import { Button } from '@/widgets/buttons/Button'
import { InputTextNew } from '@/widgets/inputs/InputTextNew'
import { wholePhoto } from '@/widgets/inputs/imagePickerOpt'
import { UploadProgress } from '@/widgets/media/UploadProgress'
import { useLostPaths } from '@/widgets/media/useLostFiles'
import { businessAccount } from '../account/actions'
import type { BusinessProfile, OwnFile } from '../account/forms'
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
const steps = [
  name.ONBOARDING_BUSINESS,
  name.ONBOARDING_PERSONAL_BUSINESS,
  name.PERSONAL_BUSINESS_ACCOUNT_STEP_1,
  name.PERSONAL_BUSINESS_ACCOUNT_STEP_2,
]
const order: Contact[] = ['instagram', 'facebook', 'website']

/** The registration's last step: what travellers will read of the business. */
export default function PersonalBusinessStep3() {
  const dispatch = useDispatch()
  const begun = useSelector((root: RootState) => root.business_account.newBusiness)
  const { form, field, setForm, ...business } = useBusinessForm(begun ?? empty, () => {
    service.replace(name.MANAGE_BUSINESS)
    // Nobody goes back to a form that has done its work.
    service.close(...steps)
    // The profile leads to the dashboard from now on.
    dispatch(profile.getProfile())
  })
  useEffect(() => {
    if (form !== empty) dispatch(businessAccount.keepNewBusiness(form))
  }, [form])
  const { bussiness_profile: picture, file, certificate } = form
  useLostPaths(
    [...(picture ? [picture] : []), ...[...file, ...certificate].map((each) => each.file)],
    (lost) => {
      const isThere = (each: OwnFile) => !lost.includes(each.file)
      if (picture && lost.includes(picture)) setForm('bussiness_profile', '')
      setForm('file', file.filter(isThere))
      setForm('certificate', certificate.filter(isThere))
    },
  )
  const { t } = translator
  return (
    <RegistrationPage
      step={3}
      intro={t('tip_provide_some_documentations')}
      footer={
        <>
          {business.isBusy && <UploadProgress {...business.progress} />}
          <Button
            text={t('send_business_information')}
            disabled={!business.isComplete}
            isLoading={business.isBusy}
            onPress={business.save}
          />
        </>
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
