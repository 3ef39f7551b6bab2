import { useEffect, useRef } from 'react'
import { View } from 'react-native'
import { IcInfoOctagon } from '@/asset/icons/states'
import { translator } from '@/i18n'
import { service } from '@/navigation/service'
import { useAnswer } from '@/state/useAnswer'
import { tw } from '@/theme'
import { TouchableOpacity } from '@/widgets/base/TouchableOpacity'
import { ContainerScrollViewWrap } from '@/widgets/containers/ContainerScrollViewWrap'
import { Loaded } from '@/widgets/empty/Loaded'
import { FormScreen } from '@/widgets/inputs/FormScreen'
import { imagePickerOpt } from '@/widgets/inputs/imagePickerOpt'
import { Sheet, type SheetHandle } from '@/widgets/sheets/Sheet'
import { SheetTitle } from '@/widgets/sheets/SheetTitle'
import { Typography } from '@/widgets/text/Typography'
import { businessAccount } from '../account/actions'
import { FieldsPlaceholder } from '../account/FieldsPlaceholder'
import type { BusinessProfile } from '../account/forms'
import { CertificatesInput } from '../documents/CertificatesInput'
import { NameFields } from '../documents/NameFields'
import { PhotosInput } from '../documents/PhotosInput'
import { Section } from '../documents/Section'
import { useBusinessForm } from '../documents/useBusinessForm'
import type { MerchantBusiness } from '../records'
import { ContactsInput } from './ContactsInput'

const profileOf = ({ bussiness, files, certificates }: MerchantBusiness): BusinessProfile => ({
  bussiness_name: bussiness.bussiness_name,
  description: bussiness.description,
  file: files.map(({ file_id, file, caption = '' }) => ({ id: file_id, file, caption })),
  certificate: certificates.map(({ certificate_id, file, name, organization }) => ({
    id: certificate_id,
    file,
    name,
    organization,
  })),
  website: bussiness.website ?? '',
  facebook: bussiness.facebook ?? '',
  instagram: bussiness.instagram ?? '',
  deleted_file_id: [],
  deleted_certificate_id: [],
})

/** The form to edit what travellers can read about a business. */
export default function EditBusinessInformation() {
  const business = useAnswer<MerchantBusiness>(businessAccount.getMerchantBusiness)
  useEffect(business.load, [])
  if (business.data) return <Form {...profileOf(business.data)} />
  return (
    <ContainerScrollViewWrap scrollViewStyle={tw`py-5`}>
      <Loaded of={business} placeholder={<FieldsPlaceholder count={5} />} />
    </ContainerScrollViewWrap>
  )
}

const Line = () => <View style={tw`h-px bg-black20`} />

function Form(known: BusinessProfile) {
  const infoSheet = useRef<SheetHandle>(null)
  const { form, field, setForm, ...business } = useBusinessForm(known, () => service.pop())
  const { t } = translator
  return (
    <>
      <FormScreen
        scrollViewStyle={tw`gap-6 py-5`}
        button={{
          text: t('save_changes'),
          disabled: !business.isComplete,
          isLoading: business.isBusy,
          onPress: business.save,
        }}
      >
        <NameFields field={field} />
        <Line />
        <View>
          <TouchableOpacity
            accessibilityLabel={t('business_contact_data_desc')}
            hitSlop={14}
            style={tw`absolute right-0 top-0 z-10`}
            onPress={() => infoSheet.current?._onOpen()}
          >
            <IcInfoOctagon width={16} height={16} />
          </TouchableOpacity>
          <Section title={t('business_contact_data')}>
            <ContactsInput values={form} onChange={setForm} />
          </Section>
        </View>
        <Line />
        <Typography type="Body-Semibold" role="heading">
          {t('business_documentation')}
        </Typography>
        <Section title={t('show_photos_of_your_business')} text={t('show_photos_of_your_business_desc')}>
          <PhotosInput {...business.photos} picker={{ ...imagePickerOpt, cropping: true }} />
        </Section>
        <Section title={t('organizer_certification')} isOptional text={t('organizer_certification_desc')}>
          <CertificatesInput {...business.certificates} />
        </Section>
      </FormScreen>
      <Sheet
        ref={infoSheet}
        withCloseButton
        closeOnBack={false}
        margin={50}
        label={t('business_contact_data')}
      >
        <SheetTitle containerStyle={tw`mb-4`}>{t('business_contact_data')}</SheetTitle>
        <Typography type="Small-Regular" style="text-center">
          {t('business_contact_data_desc')}
        </Typography>
      </Sheet>
    </>
  )
}
