import { View } from 'react-native'
import { translator } from '@/i18n'
import { name, type ScreenProps } from '@/navigation/name'
import { tw } from '@/theme'
import { ContainerScrollViewWrap } from '@/widgets/containers/ContainerScrollViewWrap'
import { Loaded } from '@/widgets/empty/Loaded'
import { Typography } from '@/widgets/text/Typography'
import type { InsiderTipRecord } from '../records'
import { ReportSheet } from '../report/ReportSheet'
import { MediaTile } from '../review/MediaTile'
import { ReviewInfoCell } from '../review/ReviewInfoCell'
import { ReviewPlaceholder } from '../review/ReviewPlaceholder'
import { ReviewReportCell } from '../review/ReviewReportCell'
import { LikeButton } from '../tips/LikeButton'
import { useDetailTips } from './useDetailTips'

declare module '@/navigation/name' {
  interface RouteParams {
    [name.DETAIL_INSIDER_TIPS]: { review_id: number | string }
  }
}

/** One tip with all its pictures. */
export default function DetailTips({ route }: ScreenProps<typeof name.DETAIL_INSIDER_TIPS>) {
  const { tip, tipLoad, _onOpenSheet, reportSheet } = useDetailTips(route.params.review_id)
  return (
    <>
      <ContainerScrollViewWrap scrollViewStyle={tw`p-5`}>
        {tip ? (
          <Tip {...tip} onPressReport={_onOpenSheet} />
        ) : (
          <Loaded of={tipLoad} placeholder={<ReviewPlaceholder cards={1} />} />
        )}
      </ContainerScrollViewWrap>
      <ReportSheet {...reportSheet} />
    </>
  )
}

function Tip({ onPressReport, ...tip }: InsiderTipRecord & { onPressReport(id: number): void }) {
  const { review_id, files = [], place_name } = tip
  return (
    <View style={tw`gap-4`}>
      <Typography type="Heading2" role="heading">
        {tip.title}
      </Typography>
      <ReviewInfoCell
        photo={tip.user_avatar}
        name={tip.user_name}
        rate_date={`${tip.created_at_formatted} • ${translator.count(tip.user_contribution ?? 0, 'contribution')}`}
      />
      <View style={tw`-my-2 flex-row items-center gap-2`}>
        <LikeButton tip={tip} />
        {tip.is_enable_report === 1 && <ReviewReportCell onPressReport={() => onPressReport(review_id)} />}
      </View>
      <Typography type="Small-Regular" color="black50" style="leading-5">
        {tip.content}
      </Typography>
      {files.map((file, i) => (
        <MediaTile key={i} {...file} title={place_name} />
      ))}
    </View>
  )
}
