import { useState } from 'react'
import { View } from 'react-native'
import { useDispatch } from 'react-redux'
import { isLive } from '@/api/AppConfig'
import { businessAccount } from '@/features/business/account/actions'
import type { MerchantBusiness } from '@/features/business/records'
import { CardListExperienceCell } from '@/features/experience/offer/CardListExperienceCell'
import { translator } from '@/i18n'
import { name, type ScreenProps } from '@/navigation/name'
import { service } from '@/navigation/service'
import { useAnswer } from '@/state/useAnswer'
import { tw } from '@/theme'
import { useDidMount } from '@/utilities/hooks'
import { useStoredFile } from '@/widgets/images/files'
import { FormScreen } from '@/widgets/inputs/FormScreen'
import { useSending } from '@/widgets/inputs/useSending'
import { ownExperience } from '../experience/actions'
import { type ExperienceForm, isNewPhoto } from '../experience/form'
import { Agreement } from '../terms/Agreement'

declare module '@/navigation/name' {
  interface RouteParams {
    [name.SUMMARY_EXPERIENCE]: {
      data: ExperienceForm
      location?: string
      screen?: 'edit'
      status?: string
    }
  }
}

/** Shows the experience once more before it is submitted, with the terms that the business has to accept. */
export default function SummaryExperience({ route }: ScreenProps<typeof name.SUMMARY_EXPERIENCE>) {
  const { data, screen } = route.params
  const dispatch = useDispatch()
  const stored = useStoredFile()
  const [isAgreeTnC, setAgreeTnC] = useState(false)
  const { isBusy, sending } = useSending()
  const business = useAnswer<MerchantBusiness>((callbacks) => businessAccount.getMerchantBusiness(callbacks))
  useDidMount(business.load)
  const [photo] = data.images ?? data.file
  const source = photo && (isNewPhoto(photo) ? { uri: photo.path } : stored(photo.file))
  const { t } = translator

  function onNext() {
    dispatch(
      ownExperience.getOTP({
        data: { is_live: isLive(), action: 'add_experience' },
        ...sending,
        cb: () => service.push(name.OTP_EXPERIENCE, { screen, data }),
      }),
    )
  }

  return (
    <FormScreen button={{ text: t('go_on'), disabled: !isAgreeTnC, isLoading: isBusy, onPress: onNext }}>
      <View style={tw`items-center rounded-4 bg-yellow10 p-5`}>
        <CardListExperienceCell
          summary
          withoutContainerPadding
          id={data.experience_id}
          title={data.name}
          type={data.type}
          online={data.type === 'online'}
          source={source}
          price={data.reguler_price_adult ? Number(data.reguler_price_adult) : undefined}
          powerby={business.data?.bussiness?.bussiness_name}
        />
      </View>
      <View style={tw`my-6 h-px bg-outline`} />
      <Agreement
        lead={t(
          translator.locale === 'id' ? 'by_checking_this_box_i_agree_2' : 'by_checking_this_box_i_agree',
        )}
        terms={t('kelvaro_standard_tnc')}
        tail={t('i_certify_that_my_activity_complies')}
        isAgreed={isAgreeTnC}
        onChange={setAgreeTnC}
      />
    </FormScreen>
  )
}
