import { View } from 'react-native'
import { IcLiveLevel, IcReviewLevel, IcTipsLevel } from '@/asset/icons/people'
import { translator } from '@/i18n'
import { tw } from '@/theme'
import { Typography } from '@/widgets/text/Typography'

interface Props {
  totalDestinationReview: number
  totalExperienceReview: number
  totalLive: number
  totalTips: number
}

export function BadgeContributionPanel(props: Props) {
  const rows = [
    [IcReviewLevel, 'destination_review', props.totalDestinationReview],
    [IcReviewLevel, 'experience_review', props.totalExperienceReview],
    [IcLiveLevel, 'live_moment', props.totalLive],
    [IcTipsLevel, 'insider_tips', props.totalTips],
  ] as const
  const { t, tCA } = translator
  return (
    <View style={tw`gap-4`}>
      <Typography type="Body-Semibold" role="heading">
        {t('amount_of_contribution')}
      </Typography>
      {rows.map(([Icon, name, count]) => (
        <View key={name} style={tw`flex-row items-center gap-3`}>
          <Icon />
          <Typography type="Small-Regular" containerStyle="flex-1">
            {tCA(name)}
          </Typography>
          <Typography type="Small-Semibold">{count}</Typography>
        </View>
      ))}
    </View>
  )
}
