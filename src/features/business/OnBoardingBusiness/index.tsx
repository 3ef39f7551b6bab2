import { type ImageSourcePropType, StyleSheet, Text, View } from 'react-native'
import {
  ImgCarbonDashboard,
  ImgCaringPlants,
  ImgCharts,
  ImgChats,
  ImgCreditCard,
  ImgDocumentBulletin,
  ImgHorseRiding,
  ImgInsights,
  ImgMoneyBag,
  ImgOnboardingBussiness,
  ImgQuadbike,
  ImgSurfing,
  ImgYoga,
} from '@/asset/images'
import { translator } from '@/i18n'
import { name } from '@/navigation/name'
import { service } from '@/navigation/service'
import { colors, tw } from '@/theme'
import { keepTogether } from '@/utilities/keepTogether'
import { Image } from '@/widgets/base/Image'
import { Button } from '@/widgets/buttons/Button'
import { ContainerScrollViewWrap } from '@/widgets/containers/ContainerScrollViewWrap'
import { ImageBackgroundAlt } from '@/widgets/images/ImageBackgroundAlt'
import { Carousel } from '@/widgets/media/Carousel'
import { Typography } from '@/widgets/text/Typography'

const benefits = [
  [ImgCharts, 'new_media_to_grow_your_business', 'new_media_to_grow_your_business_desc'],
  [ImgChats, 'build_community', 'build_community_desc'],
  [ImgMoneyBag, 'simplify_operations', 'simplify_operations_desc'],
] as const
const examples = [
  [ImgSurfing, 'stay_and_surf_at_the_most_famous_spot_in_bali'],
  [ImgYoga, 'korean_artist_style_yoga_class'],
  [ImgQuadbike, 'jungle_river_waterfall_tour_in_bali'],
  [ImgCaringPlants, 'class_for_caring_for_ornamental_plants'],
] as const
const tools = [
  [ImgCarbonDashboard, 'business_account_dashboard'],
  [ImgInsights, 'view_your_business_exposure'],
  [ImgDocumentBulletin, 'order_recording'],
  [ImgCreditCard, 'payment_recording'],
] as const
const steps = [
  ['start_by_registering_your_business', 'start_by_registering_your_business_desc'],
  ['create_your_first_experience_activity', 'create_your_first_experience_activity_desc'],
  [
    'wait_for_your_account_and_event_activation_period',
    'wait_for_your_account_and_event_activation_period_desc',
  ],
] as const

/** Explains what Kelvaro offers to businesses, and how to start one. */
export default function OnBoardingBusiness() {
  const { t } = translator
  return (
    <ContainerScrollViewWrap
      scrollViewStyle={tw`p-0`}
      ListFooterComponent={
        <View style={[tw`bg-yellow10 px-5 py-4`, styles.footer]}>
          <Button
            text={t('start_business_account')}
            onPress={() => service.navigate(name.ONBOARDING_PERSONAL_BUSINESS)}
          />
        </View>
      }
    >
      <View style={tw`gap-2 px-5 pb-6 pt-2`}>
        <Typography type="Heading2" role="heading" style="text-center">
          {keepTogether(t('title_onboarding_business_1'), 2)}
          <Text style={styles.accent}>Kelvaro!</Text>
        </Typography>
        <Typography type="Small-Regular" color="black40" style="text-center">
          {t('desc_title_onboarding_business_1')}
        </Typography>
      </View>
      <View style={tw`mx-5 rounded-5 bg-yellow10 p-5`}>
        <Image source={ImgOnboardingBussiness} style={[tw`-mt-9 self-center`, styles.picture]} aria-hidden />
        <Heading before={t('title_onboarding_business_2')} text={t('desc_title_onboarding_business_2')} />
        {benefits.map(([picture, title, text], i) => (
          <View key={title} style={tw`mt-5 flex-row gap-4`}>
            <Image source={picture} style={tw`h-14 w-14`} aria-hidden />
            <View style={tw`flex-1 gap-1`}>
              <Typography type="Small-Semibold">{`${i + 1}. ${t(title)}`}</Typography>
              <Typography type="xSmall-Regular" color="black50">
                {t(text)}
              </Typography>
            </View>
          </View>
        ))}
      </View>
      <ImageBackgroundAlt url={ImgHorseRiding} style={tw`mt-8 overflow-hidden rounded-b-6 bg-black60`}>
        <View style={[tw`gap-2 px-5 pt-8`, styles.aboveHorse]}>
          <Typography type="xSmall-Semibold" color="white">
            {t('kelvaro_experience')}
          </Typography>
          <Typography type="Heading2" color="white" role="heading">
            {t('what_is_kelvaro').replace(/\n +/, '\n')}
          </Typography>
          <Typography type="Small-Regular" color="white">
            {t('what_is_kelvaro_description')}
          </Typography>
        </View>
      </ImageBackgroundAlt>
      <View style={tw`px-5 pb-5 pt-8`}>
        <Heading
          before={`${t('create')} `}
          accent={t('unique_activity')}
          after={` ${t('what_you_like_and_get_paid')}`}
          text={t('earn_by_showing_what_you_know_and_love')}
        />
      </View>
      <View style={tw`bg-yellow10 py-5`}>
        <Carousel
          loop
          autoplay={1500}
          itemWidth={140}
          height={184}
          data={examples}
          renderItem={([picture, title]) => (
            <View style={tw`w-32 self-center`}>
              <Image source={picture} style={tw`h-32 w-32 rounded-3`} aria-hidden />
              <Typography type="xSmall-Semibold" containerStyle="mt-2" numberOfLines={3}>
                {t(title)}
              </Typography>
            </View>
          )}
        />
      </View>
      <View style={tw`gap-4 px-5 pt-8`}>
        <Heading
          accent="Kelvaro"
          after={t('kelvaro_support_your_business')}
          text={t('kelvaro_support_your_business_desc')}
        />
        <View style={tw`flex-row flex-wrap gap-3`}>
          {tools.map(([picture, title]) => (
            <Tool key={title} picture={picture} title={t(title)} />
          ))}
        </View>
      </View>
      <View style={tw`gap-8 px-5 py-8`}>
        <Heading before={t('how_to_start_a_business_kelvaro')} />
        {steps.map(([title, text], i) => (
          <View key={title} style={tw`gap-1 rounded-4 bg-black10 px-5 pb-5 pt-7`}>
            <View style={[tw`absolute -top-4 left-5 h-8 w-8 rounded-full bg-blue50`, styles.number]}>
              <Typography type="Small-Semibold" color="white">
                {i + 1}
              </Typography>
            </View>
            <Typography type="Small-Semibold">{t(title)}</Typography>
            <Typography type="xSmall-Regular" color="black50">
              {t(text)}
            </Typography>
          </View>
        ))}
      </View>
      <Typography type="Body-Semibold" style="text-center" containerStyle="bg-yellow10 px-8 pb-2 pt-6">
        {t('start_your_business_account_now')}
      </Typography>
    </ContainerScrollViewWrap>
  )
}

interface HeadingProps {
  before?: string
  /** The part of the title that is yellow. */
  accent?: string
  after?: string
  text?: string
}

const Heading = ({ before, accent, after, text }: HeadingProps) => (
  <View style={tw`gap-2`}>
    <Typography type="Heading3" role="heading">
      {before}
      <Text style={styles.accent}>{accent}</Text>
      {after}
    </Typography>
    {text && (
      <Typography type="Small-Regular" color="black50">
        {text}
      </Typography>
    )}
  </View>
)

const Tool = ({ picture, title }: { picture: ImageSourcePropType; title: string }) => (
  <View style={[tw`grow items-center gap-2`, styles.half]}>
    <View style={tw`h-24 w-full items-center justify-center rounded-4 bg-black10`}>
      <Image source={picture} style={tw`h-14 w-14`} aria-hidden />
    </View>
    <Typography type="xSmall-Semibold" style="text-center">
      {title}
    </Typography>
  </View>
)

const styles = StyleSheet.create({
  accent: { color: colors.yellow50 },
  picture: { width: 240, height: 165 },
  // Keeps the text above the rider, who is in the lower half of the picture.
  aboveHorse: { paddingBottom: '62%' },
  number: { alignItems: 'center', justifyContent: 'center' },
  half: { flexBasis: '45%' },
  footer: { boxShadow: '0 -4px 12px rgba(0,0,0,0.08)' },
})
