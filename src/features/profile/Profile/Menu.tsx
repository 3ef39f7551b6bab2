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

/** Plain lines: so many arrows would only be noise. */
const ProfileMenuCell = (props: Omit<ComponentProps<typeof MenuRow>, 'end'>) => (
  <MenuRow {...props} end={null} />
)

interface SectionProps {
  title?: string
  /** Without the line that parts it from the next. */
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

/** In the place of a line of which nobody knows yet whether it is offered. */
const WaitingCell = () => (
  <Shimmer style="min-h-11 justify-center py-2">
    <Grey style="h-5 w-40 rounded-1" />
  </Shimmer>
)

interface BusinessProps {
  /** What is offered depends on the member. */
  of: LoadState
  isBusiness: boolean
  /** Leads to the business, or to becoming one. */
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
  /** A business cannot delete its account here. */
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
      {/* Else "Log out" would move under the finger. */}
      {of.isLoading && !of.isLoaded && <WaitingCell />}
      <ProfileMenuCell title={tCA('logout')} color="red" onPress={onLogout} />
    </Section>
  )
}
