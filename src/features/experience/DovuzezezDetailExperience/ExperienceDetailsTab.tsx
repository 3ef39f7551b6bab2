import type { ReactNode } from 'react'
import { View } from 'react-native'
import { IcChevronRight } from '@/asset/icons/actions'
import { IcPerson } from '@/asset/icons/people'
import { IcLanguage, IcOnline, IcPinPointExperience, IcTime } from '@/asset/icons/places'
import { IcStars, IcSuccessRounded } from '@/asset/icons/states'
import { Description } from '@/features/contribution/review/Description'
import { translator } from '@/i18n'
import { name } from '@/navigation/name'
import { service } from '@/navigation/service'
import { colors, tw } from '@/theme'
import { Image } from '@/widgets/base/Image'
import { TouchableOpacity } from '@/widgets/base/TouchableOpacity'
import { LabelIconCell } from '@/widgets/cells/LabelIconCell'
import { useStoredFile } from '@/widgets/images/files'
import { RefundNote } from '@/widgets/sheets/RefundNote'
import { Typography } from '@/widgets/text/Typography'
import type { Experience } from '../records'
import { type DetailBookingProps, DetailBookingSection } from './DetailBookingSection'

const Line = ({ icon, text }: { icon: ReactNode; text: string }) => (
  <View style={tw`flex-row gap-3`}>
    <View style={tw`h-5 w-5 items-center justify-center`}>{icon}</View>
    <Typography type="Small-Regular" color="black50" style="leading-5" containerStyle="flex-1">
      {text}
    </Typography>
  </View>
)
const Bullet = () => <View style={tw`h-1.5 w-1.5 rounded-full bg-blue`} />
const Check = () => <IcSuccessRounded width={20} height={20} stroke={colors.blue} />

const _renderInfo = (experience: Experience) => {
  const { city_name, state_name, duration_format = '', language = [] } = experience
  return (
    <View style={tw`gap-3`}>
      <Typography type="Heading2" role="heading" containerStyle="mb-1">
        {experience.name}
      </Typography>
      <Line icon={<IcPinPointExperience />} text={[city_name, state_name].filter(Boolean).join(', ')} />
      <Line icon={<IcTime width={20} height={20} />} text={duration_format} />
      <Line icon={<IcLanguage width={20} height={20} />} text={language.join(', ')} />
    </View>
  )
}

const _renderDesc = ({ description }: Experience) => (
  <View>
    <LabelIconCell title={translator.t('label_what_to_do')} />
    <Description>{description}</Description>
  </View>
)

const checked = (title: string, entries: string[]) => (
  <View style={tw`gap-2`}>
    <LabelIconCell title={title} containerStyle={tw`mb-1`} />
    {entries.map((entry, i) => (
      <Line key={i} icon={<Check />} text={entry.trim()} />
    ))}
  </View>
)
const _renderPreparation = ({ tools }: Experience) =>
  !!tools?.length && checked(translator.t('label_what_to_prepare'), tools)

const _renderFacility = ({ facilities }: Experience) =>
  !!facilities?.length && checked(translator.t('experience_facility'), facilities)

function Organizer({ merchant }: Required<Pick<Experience, 'merchant'>>) {
  const { bussiness_id, joined_since: joined, rating } = merchant
  const stored = useStoredFile()
  const { t, tCA } = translator
  const _onPressMerchantDetail = () => service.push(name.MERCHANT_DETAIL, { merchantInfo: { bussiness_id } })
  return (
    <View>
      <LabelIconCell title={t('label_hosted_by')} />
      <TouchableOpacity
        boxProps={{ style: tw`min-h-14 flex-row items-center gap-3` }}
        onPress={_onPressMerchantDetail}
      >
        <Image source={stored(merchant.thumbnail)} style={tw`h-10 w-10 rounded-3 bg-iceBlue`} />
        <View style={tw`flex-1 gap-0.5`}>
          <View style={tw`flex-row items-center gap-1`}>
            <Typography type="Body-Semibold" numberOfLines={1} containerStyle="shrink">
              {merchant.name}
            </Typography>
            <IcChevronRight width={18} height={18} />
          </View>
          {!!joined && (
            <Typography type="xSmall-Regular" color="black40">
              {`${t('joined_since')} ${joined.month} ${joined.year}`}
            </Typography>
          )}
        </View>
      </TouchableOpacity>
      {!!rating && (
        <View style={tw`mt-1 flex-row items-center gap-2`}>
          <IcStars />
          <Typography
            type="Small-Regular"
            color="black50"
          >{`${rating} ${tCA('business_rating')}`}</Typography>
        </View>
      )}
    </View>
  )
}

const _renderMerchant = ({ merchant }: Experience) => merchant && <Organizer merchant={merchant} />

const _renderTnc = (experience: Experience) => {
  const { requirements = [], cancellation_terms_detail = [], reschedule_policy } = experience
  const { t } = translator
  return (
    <View style={tw`gap-6`}>
      {requirements.some(({ text }) => text) && (
        <View style={tw`gap-2`}>
          {!!requirements[0]?.text && <LabelIconCell title={t('label_guest_requirements')} />}
          {requirements.map(
            ({ icon, text }, i) =>
              !!text && <Line key={i} icon={icon === 'people' ? <IcPerson /> : <IcOnline />} text={text} />,
          )}
        </View>
      )}
      <View style={tw`gap-2`}>
        <LabelIconCell title={t('label_cancellation')} />
        {cancellation_terms_detail.map(({ description }, i) => (
          <Line key={i} icon={<Bullet />} text={description} />
        ))}
        <RefundNote />
      </View>
      {!!reschedule_policy && (
        <View style={tw`gap-2`}>
          <LabelIconCell title={t('reschedule')} />
          <Line icon={<Bullet />} text={reschedule_policy} />
        </View>
      )}
    </View>
  )
}

export function ExperienceDetailsTab(props: DetailBookingProps) {
  const { detailExperience } = props
  const sections = [
    _renderInfo(detailExperience),
    _renderDesc(detailExperience),
    _renderPreparation(detailExperience),
    _renderFacility(detailExperience),
    <DetailBookingSection key="booking" {...props} />,
    _renderMerchant(detailExperience),
    _renderTnc(detailExperience),
  ]
  return sections.map(
    (section, i) =>
      section && (
        <View key={i} style={i > 0 && tw`mt-6 border-t border-outline pt-6`}>
          {section}
        </View>
      ),
  )
}
