import { View } from 'react-native'
import { useDispatch, useSelector } from 'react-redux'
import { translator } from '@/i18n'
import { selectors } from '@/state/selectors'
import { tw } from '@/theme'
import { SwitchNew } from '@/widgets/choices/SwitchNew'
import { ContainerScrollViewWrap } from '@/widgets/containers/ContainerScrollViewWrap'
import { Typography } from '@/widgets/text/Typography'
import { profile } from '../user/actions'
import { KnownProfile } from '../user/KnownProfile'

export default function ProfileNotification() {
  return (
    <KnownProfile>
      <Preferences />
    </KnownProfile>
  )
}

function Preferences() {
  const dispatch = useDispatch()
  const content = useSelector(selectors.notifContent) === 1
  const live = useSelector(selectors.notifLive) === 1
  const { t } = translator
  return (
    <ContainerScrollViewWrap scrollViewStyle={tw`p-5 gap-6`}>
      <Typography type="Small-Regular" color="black50">
        {t('please_specify_type_notification_would_you_like')}
      </Typography>
      <Preference
        title={t('content_activity')}
        desc={t('get_notified_when_dovuzezez_interacts_with_your_content')}
        isOn={content}
        onPress={() => dispatch(profile.updateProfile({ data: { send_content_notif: content ? 0 : 1 } }))}
      />
      <Preference
        title={t('live_moment_request')}
        desc={t('get_notified_when_dovuzezez_request_live_moment')}
        isOn={live}
        onPress={() => dispatch(profile.updateProfile({ data: { send_live_moment_notif: live ? 0 : 1 } }))}
      />
    </ContainerScrollViewWrap>
  )
}

interface Props {
  title: string
  desc: string
  isOn: boolean
  onPress(): void
}

/** A setting with a switch, which moves once the server has accepted the change. */
const Preference = ({ title, desc, isOn, onPress }: Props) => (
  <View style={tw`gap-1`}>
    <View style={tw`flex-row items-center justify-between gap-4`}>
      <Typography type="Body-Semibold" containerStyle="shrink">
        {title}
      </Typography>
      <SwitchNew value={isOn} accessibilityLabel={title} onChange={onPress} />
    </View>
    <Typography type="Small-Regular" color="black40" containerStyle="pr-14">
      {desc}
    </Typography>
  </View>
)
