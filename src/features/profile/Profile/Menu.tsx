import type { ComponentProps, ReactNode } from 'react'
import { View } from 'react-native'
import { useSelector } from 'react-redux'
import {
  IcBusiness,
  IcBusinessSetting,
  IcFAQ,
  IcFeedback,
  IcHelp,
  IcOrderComplaint,
  IcOrderList2,
  IcPadLock,
  IcPersonalInfo,
  IcProfileBell,
} from '@/asset/icons/menus'
import { IcVoucher } from '@/asset/icons/orders'
import { IcIndonesianFlag } from '@/asset/icons/places'
import { translator } from '@/i18n'
import { name } from '@/navigation/name'
import { service } from '@/navigation/service'
import { selectors } from '@/state/selectors'
import type { LoadState } from '@/state/useLoadState'
import { tw } from '@/theme'
import { Grey, Shimmer } from '@/widgets/base/Shimmer'
import { MenuRow } from '@/widgets/cells/MenuRow'
import { Loaded } from '@/widgets/empty/Loaded'
import { Typography } from '@/widgets/text/Typography'

const { t, tCA } = translator

/** A menu row without an arrow: in a list this long, arrows would only distract. */
const ProfileMenuCell = (props: Omit<ComponentProps<typeof MenuRow>, 'end'>) => (
  <MenuRow {...props} end={null} />
)

interface SectionProps {
  title?: string
  /** Leaves out the line below the section. */
  isLast?: boolean
  children: ReactNode
}

const Section = ({ title, isLast, children }: SectionProps) => (
  <View style={[tw`py-4`, !isLast && tw`border-b border-black20`]}>
    {title && (
      <Typography type="Body-Semibold" role="heading" containerStyle="mb-2">
        {title}
      </Typography>
    )}
    {children}
  </View>
)

export const ProfileMyOrder = () => (
  <Section title={t('my_order')}>
    <ProfileMenuCell
      icon={<IcOrderList2 />}
      title={t('order_list')}
      desc={t('order_list_desc')}
      onPress={() => service.navigate(name.MYTICKET_DASHBOARD)}
    />
    <ProfileMenuCell
      icon={<IcOrderComplaint />}
      title={t('order_complaint')}
      desc={t('order_complaint_desc')}
      onPress={() => service.navigate(name.COMPLAINT_LIST)}
    />
  </Section>
)

export const ProfileVoucherPanel = () => (
  <Section>
    <ProfileMenuCell
      icon={<IcVoucher />}
      title={tCA('voucher')}
      desc={t('my_voucher_list')}
      onPress={() => service.navigate(name.MY_VOUCHER)}
    />
  </Section>
)

export const ProfileMenuPanel = () => (
  <Section title={tCA('account_settings')}>
    <ProfileMenuCell
      icon={<IcPersonalInfo />}
      title={tCA('personal_information')}
      desc={tCA('name_username_email')}
      onPress={() => service.push(name.PERSONAL_INFO, { from: 'profile' })}
    />
    <ProfileMenuCell
      icon={<IcPadLock />}
      title={tCA('security')}
      desc={tCA('manage_password')}
      onPress={() => service.push(name.PROFILE_SECURITY)}
    />
    <ProfileMenuCell
      icon={<IcProfileBell />}
      title={tCA('notification')}
      desc={tCA('set_notification_preferences')}
      onPress={() => service.push(name.PROFILE_NOTIFICATION)}
    />
    <ProfileMenuCell
      icon={<IcIndonesianFlag width={20} height={20} />}
      title={tCA('language')}
      desc={t('indonesia_or_english')}
      onPress={() => service.push(name.PROFILE_LANGUAGES)}
    />
  </Section>
)

/** A grey row, shown until the profile has loaded and says which rows the user gets. */
const WaitingCell = () => (
  <Shimmer style="min-h-11 justify-center py-2">
    <Grey style="h-5 w-40 rounded-1" />
  </Shimmer>
)

interface BusinessProps {
  /** The state of loading the profile, which says whether the user has a business. */
  of: LoadState
  isBusiness: boolean
  /** Opens the user's business, or the registration of one. */
  onPress(): void
}

export const ProfileBusinessPanel = ({ of, isBusiness, onPress }: BusinessProps) => (
  <Section title={t('manage_my_place')}>
    <Loaded of={of} placeholder={<WaitingCell />}>
      <ProfileMenuCell
        icon={<IcBusiness />}
        title={t(isBusiness ? 'manage_business' : 'move_to_business_account')}
        desc={t(isBusiness ? 'monitor_your_business_performance' : 'manage_business_insight')}
        onPress={onPress}
      />
      {isBusiness && (
        <ProfileMenuCell
          icon={<IcBusinessSetting />}
          title={t('business_setting')}
          desc={t('setting_your_business_account')}
          onPress={() => service.navigate(name.BUSINESS_SETTING)}
        />
      )}
    </Loaded>
  </Section>
)

export const ProfileHelpCenter = ({ faqUrl }: { faqUrl: string }) => (
  <Section title={t('help_center')}>
    <ProfileMenuCell
      icon={<IcFAQ />}
      title={t('faq')}
      onPress={() => service.navigate(name.FAQ, { url: faqUrl })}
    />
    <ProfileMenuCell
      icon={<IcHelp />}
      title={t('contactUs')}
      onPress={() => service.navigate(name.CONTACT_US)}
    />
    <ProfileMenuCell
      icon={<IcFeedback />}
      title={t('give_us_feedback')}
      onPress={() => service.navigate(name.GIVE_US_FEEDBACK)}
    />
  </Section>
)

interface InfoProps {
  of: LoadState
  /** Users who have a business can't delete their account here. */
  isBusiness: boolean
  onDelete(): void
  onLogout(): void
}

export function ProfileInfoPanel({ of, isBusiness, onDelete, onLogout }: InfoProps) {
  const terms = useSelector(selectors.tncLink)
  const privacy = useSelector(selectors.privacyPolicyLink)
  return (
    <Section isLast>
      <ProfileMenuCell title={t('tnc')} onPress={() => service.push(name.TNC, { url: terms })} />
      <ProfileMenuCell
        title={t('privacy_policy')}
        onPress={() => service.push(name.PRIVACYPOLICY, { url: privacy })}
      />
      {of.isLoaded && !isBusiness && <ProfileMenuCell title={t('delete_acc')} onPress={onDelete} />}
      {/* Keeps a row free, so that "Log out" doesn't move when the profile has loaded. */}
      {of.isLoading && !of.isLoaded && <WaitingCell />}
      <ProfileMenuCell title={tCA('logout')} color="red" onPress={onLogout} />
    </Section>
  )
}
