import { useRef } from 'react'
import { tw } from '@/theme'
import { ContainerScrollViewWrap } from '@/widgets/containers/ContainerScrollViewWrap'
import type { SheetHandle } from '@/widgets/sheets/Sheet'
import { ConfirmationLogoutSheet } from './ConfirmationLogoutSheet'
import {
  ProfileBusinessPanel,
  ProfileHelpCenter,
  ProfileInfoPanel,
  ProfileMenuPanel,
  ProfileMyOrder,
  ProfileVoucherPanel,
} from './Menu'
import {
  ProfileActivityPanel,
  ProfileBalancePanel,
  ProfilePreviewPanel,
  ProfileReferralPanel,
  VerifyEmailPanel,
} from './Preview'
import { useProfile } from './useProfile'

export default function Profile() {
  const { load, isBusiness, mustVerify, faqUrl, ...on } = useProfile()
  const logoutSheet = useRef<SheetHandle>(null)
  return (
    <ContainerScrollViewWrap scrollViewStyle={tw`p-5`} onRefresh={on.refresh}>
      {mustVerify && <VerifyEmailPanel onPress={on.verifyEmail} />}
      <ProfilePreviewPanel />
      <ProfileBalancePanel />
      <ProfileActivityPanel />
      <ProfileMyOrder />
      <ProfileReferralPanel />
      <ProfileVoucherPanel />
      <ProfileMenuPanel />
      <ProfileBusinessPanel of={load} isBusiness={isBusiness} onPress={on.gotoBusiness} />
      <ProfileHelpCenter faqUrl={faqUrl} />
      <ProfileInfoPanel
        of={load}
        isBusiness={isBusiness}
        onDelete={on.askToDelete}
        onLogout={() => logoutSheet.current?._onOpen()}
      />
      <ConfirmationLogoutSheet ref={logoutSheet} onContinue={on.logout} />
    </ContainerScrollViewWrap>
  )
}
