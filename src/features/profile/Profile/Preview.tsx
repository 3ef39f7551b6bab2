import type { ReactNode } from 'react'
import { View } from 'react-native'
import { useSelector } from 'react-redux'
import { IcChevronRight } from '@/asset/icons/actions'
import { IcReferral } from '@/asset/icons/orders'
import { IcInfoOctagon } from '@/asset/icons/states'
import { ImgNoProfilePict } from '@/asset/images'
import { translator } from '@/i18n'
import { name } from '@/navigation/name'
import { service } from '@/navigation/service'
import { selectors } from '@/state/selectors'
import { tw } from '@/theme'
import { Grey } from '@/widgets/base/Shimmer'
import { TouchableOpacity } from '@/widgets/base/TouchableOpacity'
import { BalanceCell } from '@/widgets/cells/BalanceCell'
import { ImageAlt } from '@/widgets/images/ImageAlt'
import { Typography } from '@/widgets/text/Typography'
import { earnedBadge, shownBadge } from './badges'

const { t, tCA } = translator

export const VerifyEmailPanel = ({ onPress }: { onPress(): void }) => (
  <TouchableOpacity
    style={tw`mb-5`}
    boxProps={{ style: tw`flex-row items-center gap-3 rounded-3 bg-yellow10 p-4` }}
    onPress={onPress}
  >
    <IcInfoOctagon />
    <Typography type="Small-Semibold" containerStyle="flex-1">
      {t('verify_your_email_now')}
    </Typography>
    <IcChevronRight />
  </TouchableOpacity>
)

export function ProfilePreviewPanel() {
  const picture = useSelector(selectors.profilePicture)
  const Badge = earnedBadge(useSelector(selectors.totalBadge))
  return (
    <View style={tw`mb-5 flex-row items-center gap-4`}>
      <ImageAlt
        source={picture || ImgNoProfilePict}
        sourceAlt={ImgNoProfilePict}
        style={tw`h-[60px] w-[60px] rounded-4`}
      />
      <View style={tw`flex-1 gap-0.5`}>
        <View style={tw`flex-row items-center gap-2`}>
          {Badge && <Badge width={28} height={28} />}
          <Typography type="Heading3" role="heading" numberOfLines={1} containerStyle="shrink">
            {useSelector(selectors.profileName)}
          </Typography>
        </View>
        <Typography type="Small-Regular" color="black40" numberOfLines={1}>
          {useSelector(selectors.profileUsername)}
        </Typography>
      </View>
    </View>
  )
}

export const ProfileBalancePanel = () => (
  <View style={tw`mb-5`}>
    <BalanceCell amount={useSelector(selectors.profileBalance).amountFormat} style={tw`py-1.5`} />
  </View>
)

export function ProfileActivityPanel() {
  const Badge = shownBadge(useSelector(selectors.totalBadge))
  const contributions = useSelector(selectors.totalContribution)
  const photos = useSelector(selectors.totalFile)
  // Until the summary has loaded, a placeholder shows instead of "0".
  const isSummaryKnown = useSelector(selectors.isSummaryKnown)
  const counting = <Grey style="h-4 w-6 rounded-1" />
  return (
    <View style={tw`mb-2 flex-row`}>
      <ProfileActivityCell
        label={tCA('contribution')}
        onPress={() => service.navigate(name.PROFILE_CONTRIBUTION)}
      >
        {isSummaryKnown ? contributions : counting}
      </ProfileActivityCell>
      <View style={tw`w-px bg-black20`} />
      <ProfileActivityCell
        label={tCA('photo')}
        onPress={() => service.navigate(name.PROFILE_PHOTO_COLLECTION)}
      >
        {isSummaryKnown ? photos : counting}
      </ProfileActivityCell>
      <View style={tw`w-px bg-black20`} />
      <ProfileActivityCell label={tCA('badge')} onPress={() => service.navigate(name.PROFILE_BADGE)}>
        <Badge width={20} height={20} />
      </ProfileActivityCell>
    </View>
  )
}

interface ActivityProps {
  label: string
  onPress(): void
  /** A number, or an icon. */
  children: ReactNode
}

const ProfileActivityCell = ({ label, onPress, children }: ActivityProps) => (
  <TouchableOpacity
    style={tw`flex-1`}
    boxProps={{ style: tw`min-h-11 items-center gap-1 py-1` }}
    onPress={onPress}
  >
    <View style={tw`min-h-6 justify-center`}>
      {typeof children === 'number' ? (
        <Typography type="Heading3" color="blue50">
          {children}
        </Typography>
      ) : (
        children
      )}
    </View>
    <Typography type="xSmall-Regular" style="text-center">
      {label}
    </Typography>
  </TouchableOpacity>
)

export const ProfileReferralPanel = () => (
  <TouchableOpacity
    style={tw`mt-5`}
    boxProps={{ style: tw`flex-row items-center gap-4 rounded-3 bg-blue10 p-4` }}
    onPress={() => service.navigate(name.INVITE_FRIENDS)}
  >
    <View style={tw`flex-1 gap-0.5`}>
      <Typography type="Small-Semibold">{tCA('invite_friends')}</Typography>
      <Typography type="xSmall-Regular" color="black50">
        {t('invite_friends_get_rewards')}
      </Typography>
    </View>
    <IcReferral width={40} height={40} />
  </TouchableOpacity>
)
