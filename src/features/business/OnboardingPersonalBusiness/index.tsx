import { Text, View } from 'react-native'
import { IcInfoOctagon } from '@/asset/icons/states'
import { ImgDocumentBlue } from '@/asset/images'
import { translator } from '@/i18n'
import { name } from '@/navigation/name'
import { service } from '@/navigation/service'
import { fonts, tw } from '@/theme'
import { Image } from '@/widgets/base/Image'
import { Button } from '@/widgets/buttons/Button'
import { Typography } from '@/widgets/text/Typography'
import { RegistrationPage } from '../registration/RegistrationPage'

const documents = [
  ['name_email_handphone', ' ', 'business_owner'],
  ['id_card', ' ', 'business_owner'],
  ['bank_account_number', ' ', 'for_transaction'],
  ['supporting_documents', '\n', 'supporting_documents_desc'],
] as const

/** Lists the data and documents that the registration of a business asks for. */
export default function OnboardingPersonalBusiness() {
  const { t } = translator
  return (
    <RegistrationPage
      intro={t('complete_the_required_data_and_document')}
      footer={
        <Button text={t('go_on')} onPress={() => service.navigate(name.PERSONAL_BUSINESS_ACCOUNT_STEP_1)} />
      }
    >
      <Typography type="Body-Semibold" role="heading">
        {t('here_are_the_data_and_documents_you_need')}
      </Typography>
      {documents.map(([what, space, more]) => (
        <View key={what} style={tw`flex-row gap-3`}>
          <Image source={ImgDocumentBlue} style={tw`h-6 w-6`} aria-hidden />
          <Typography type="Small-Regular" containerStyle="flex-1 pt-0.5">
            <Text style={{ fontFamily: fonts.poppinsSemibold }}>{t(what)}</Text>
            {space}
            {t(more)}
          </Typography>
        </View>
      ))}
      <View style={tw`mt-auto flex-row gap-2 rounded-3 bg-blue10 p-4`}>
        <IcInfoOctagon width={16} height={16} />
        <Typography type="xSmall-Regular" containerStyle="flex-1">
          {t('register_business_account_onboarding_disclaimer')}
        </Typography>
      </View>
    </RegistrationPage>
  )
}
