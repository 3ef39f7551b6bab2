import { usePagedList } from '@/state/usePagedList'
import { useUserChange } from '@/state/useUserChange'
import { useDidMount } from '@/utilities/hooks'
import { useAppEvent } from '@/widgets/events'
import type { InsiderTipList, InsiderTipRecord } from '../records'
import { useReportSheet } from '../report/useReportSheet'
import { markReported, toggleLike } from '../review/marks'
import { withNextPage } from '../review/rows'
import { type PlaceTips, tips } from '../tips/actions'

export function useInsiderTips(place_id: number | string) {
  const { _onOpenSheet, loadReasons, reportSheet } = useReportSheet()
  const list = usePagedList<InsiderTipRecord, InsiderTipList & { next_page?: number }, PlaceTips>(
    (question, callbacks, isMore) =>
      (isMore ? tips.getListTipsMore : tips.getListTips)({
        ...question,
        ...withNextPage<InsiderTipList>(callbacks, question.page, (data) => data.tips_total),
      }),
    (data) => data.suggestion,
  )
  function onRefresh() {
    list.load({ place_id })
    loadReasons()
  }
  useDidMount(onRefresh)
  // Which tips are liked, and can be reported, depends on who is signed in.
  useUserChange(onRefresh)
  useAppEvent('TIP_LIKED', (about) => list.setItems((all) => all.map((each) => toggleLike(each, about))))
  useAppEvent('REVIEW_REPORTED', (about) =>
    list.setItems((all) => all.map((each) => markReported(each, about))),
  )

  return { list, onRefresh, _onOpenSheet, reportSheet }
}
