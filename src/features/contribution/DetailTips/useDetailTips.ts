import { useNavigation } from '@react-navigation/native'
import { isAccepted } from '@/api/reply'
import { useAnswer } from '@/state/useAnswer'
import { useUserChange } from '@/state/useUserChange'
import { useDidMount } from '@/utilities/hooks'
import { useAppEvent } from '@/widgets/events'
import type { InsiderTipRecord } from '../records'
import { useReportSheet } from '../report/useReportSheet'
import { markReported, toggleLike } from '../review/marks'
import { tips } from '../tips/actions'

export function useDetailTips(review_id: number | string) {
  const navigation = useNavigation()
  const { _onOpenSheet, loadReasons, reportSheet } = useReportSheet()
  const answer = useAnswer<InsiderTipRecord>(
    (callbacks) => tips.getTipsDetail({ review_id: Number(review_id), ...callbacks }),
    (reply) => {
      if (!isAccepted(reply)) return
      navigation.setParams({ title: reply.data?.place_name } as object)
      loadReasons()
    },
  )
  useDidMount(answer.load)
  // Whether the tip is liked, and can be reported, depends on who is signed in.
  useUserChange(answer.load)
  useAppEvent('TIP_LIKED', (about) => answer.setData((tip) => toggleLike(tip, about)))
  useAppEvent('REVIEW_REPORTED', (about) => answer.setData((tip) => markReported(tip, about)))

  return { tip: answer.data, tipLoad: answer, _onOpenSheet, reportSheet }
}
