import { useRef } from 'react'
import { useSelector } from 'react-redux'
import {
  IcBusiness,
  IcBusinessSetting,
  IcFAQ,
  IcFeedback,
  IcHelp,
  IcIndonesianFlag,
  IcOrderComplaint,
  IcOrderList2,
  IcPadLock,
  IcPersonalInfo,
  IcProfileBell,
  IcVoucher,
} from '../../../asset/icons'
import { translator } from '../../../i18n'
import { name } from '../../../navigation/name'
import { service } from '../../../navigation/service'
import { selectors } from '../../../state/selectors'
import { tw } from '../../../theme'
import { ContainerScrollViewWrap, type SheetHandle } from '../../../widgets'
import { ConfirmationLogoutSheet } from './ConfirmationLogoutSheet'
import { MenuSection, ProfileMenuCell } from './Menu'
import {
  ProfileActivityPanel,
  ProfileBalancePanel,
  ProfilePreviewPanel,
  ProfileReferralPanel,
  VerifyEmailPanel,
} from './Preview'
import { useProfile } from './useProfile'

export default function Profile() {
  const { isBusiness, mustVerify, faqUrl, ...on } = useProfile()
  const terms = useSelector(selectors.tncLink)
  const privacy = useSelector(selectors.privacyPolicyLink)
  const logoutSheet = useRef<SheetHandle>(null)
  const { t, tCA } = translator
  return (
    <ContainerScrollViewWrap scrollViewStyle={tw`p-5`} onRefresh={on.refresh}>
      {mustVerify && <VerifyEmailPanel onPress={on.verifyEmail} />}
      <ProfilePreviewPanel />
      <ProfileBalancePanel />
      <ProfileActivityPanel />
      <MenuSection title={t('my_order')}>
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
      </MenuSection>
      <ProfileReferralPanel />
      <MenuSection>
        <ProfileMenuCell
          icon={<IcVoucher />}
          title={tCA('voucher')}
          desc={t('my_voucher_list')}
          onPress={() => service.navigate(name.MY_VOUCHER)}
        />
      </MenuSection>
      <MenuSection title={tCA('account_settings')}>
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
      </MenuSection>
      <MenuSection title={t('manage_my_place')}>
        <ProfileMenuCell
          icon={<IcBusiness />}
          title={t(isBusiness ? 'manage_business' : 'move_to_business_account')}
          desc={t(isBusiness ? 'monitor_your_business_performance' : 'manage_business_insight')}
          onPress={on._gotoBusiness}
        />
        {isBusiness && (
          <ProfileMenuCell
            icon={<IcBusinessSetting />}
            title={t('business_setting')}
            desc={t('setting_your_business_account')}
            onPress={() => service.navigate(name.BUSINESS_SETTING)}
          />
        )}
      </MenuSection>
      <MenuSection title={t('help_center')}>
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
      </MenuSection>
      <MenuSection isLast>
        <ProfileMenuCell title={t('tnc')} onPress={() => service.push(name.TNC, { url: terms })} />
        <ProfileMenuCell
          title={t('privacy_policy')}
          onPress={() => service.push(name.PRIVACYPOLICY, { url: privacy })}
        />
        {!isBusiness && <ProfileMenuCell title={t('delete_acc')} onPress={on.askToDelete} />}
        <ProfileMenuCell title={tCA('logout')} color="red" onPress={() => logoutSheet.current?._onOpen()} />
      </MenuSection>
      <ConfirmationLogoutSheet ref={logoutSheet} onContinue={on.logout} />
    </ContainerScrollViewWrap>
  )
}
