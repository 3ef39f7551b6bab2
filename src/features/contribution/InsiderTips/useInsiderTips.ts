import { useIsFocused } from '@react-navigation/native'
import { useEffect, useRef } from 'react'
import { useDispatch, useSelector } from 'react-redux'
import { selectors } from '@/state/selectors'
import { useLoadState } from '@/state/useLoadState'
import { useUserChange } from '@/state/useUserChange'
import { usePlaceInFront } from '../rating/usePlaceInFront'
import { useReportSheet } from '../sheets/useReportSheet'
import { tips } from '../tips/actions'

export function useInsiderTips(placeId: number | string) {
  const dispatch = useDispatch()
  const { meta, data } = useSelector(selectors.listTips)
  const isOurs = String(meta.placeId) === String(placeId)
  const { _onOpenSheet, loadReasons, reportSheet } = useReportSheet()
  const hasAsked = useRef(false)
  const isFocused = useIsFocused()
  usePlaceInFront(placeId)

  function onRefresh() {
    hasAsked.current = true
    dispatch(tips.getListTips({ placeId }))
    loadReasons()
  }
  // Another place's tips may have been read above this screen.
  useEffect(() => {
    if (isFocused && !(isOurs && hasAsked.current)) onRefresh()
  }, [isFocused])
  // Which of them are liked, and may be reported.
  useUserChange(onRefresh)

  const onMore = () => void dispatch(tips.getListTipsMore())
  return {
    list: isOurs ? data : [],
    tipsLoad: useLoadState((root) => root.tips.statusGetListTips, onRefresh),
    nextPage: useLoadState((root) => root.tips.statusGetListTipsMore, onMore),
    ...{ onRefresh, onMore, _onOpenSheet, reportSheet },
  }
}
