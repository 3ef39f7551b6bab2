import { useIsFocused, useNavigation } from '@react-navigation/native'
import { useEffect, useState } from 'react'
import { useDispatch, useSelector } from 'react-redux'
import { selectors } from '@/state/selectors'
import { useLoadState } from '@/state/useLoadState'
import { useUserChange } from '@/state/useUserChange'
import { useReportSheet } from '../sheets/useReportSheet'
import { tips } from '../tips/actions'

export function useDetailTips(review_id: number | string) {
  const dispatch = useDispatch()
  const navigation = useNavigation()
  const { _onOpenSheet, loadReasons, reportSheet } = useReportSheet()
  const held = useSelector(selectors.tipsDetail)
  const [hasAnswer, setAnswer] = useState(false)
  const isOurs = String(held?.review_id) === String(review_id)
  const tip = isOurs && hasAnswer ? held : undefined
  const isFocused = useIsFocused()

  const load = () =>
    dispatch(
      tips.getTipsDetail({
        review_id: Number(review_id),
        cb({ data }) {
          setAnswer(true)
          navigation.setParams({ title: data?.place_name } as object)
          loadReasons()
        },
      }),
    )
  // Another tip may have been read above this screen.
  useEffect(() => {
    if (isFocused && !tip) load()
  }, [isFocused])
  // Whether it is liked, and may be reported.
  useUserChange(load)

  return {
    tip,
    tipLoad: useLoadState((root) => root.tips.statusGetTipsDetail, load),
    _onOpenSheet,
    reportSheet,
  }
}
