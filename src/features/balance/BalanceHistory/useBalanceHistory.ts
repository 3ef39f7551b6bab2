import { useNavigation } from '@react-navigation/native'
import dayjs from 'dayjs'
import { useState } from 'react'
import { useDispatch, useSelector } from 'react-redux'
import { useReturn } from '@/navigation/useRefocus'
import type { HeldList } from '@/state/heldList'
import { main } from '@/state/main'
import { selectors } from '@/state/selectors'
import { useLoadState } from '@/state/useLoadState'
import { useDidMount } from '@/utilities/hooks'
import { today } from '@/utilities/time'
import { accountBalance } from '../actions'
import type { BalanceHistoryItem } from '../records'
import { canWithdraw, from, monthOf, periodOf, type Range, until } from './range'

export function useBalanceHistory() {
  const dispatch = useDispatch()
  const { data }: HeldList<BalanceHistoryItem> = useSelector(selectors.balanceList)
  const [range, setRange] = useState(() => monthOf(new Date()))
  const [firstRange] = useState(range)
  const [loadedRange, setLoadedRange] = useState<Range>()
  const [days, setDays] = useState<unknown>()
  const [isLoadingDays, setLoadingDays] = useState(false)

  const { isFocused } = useNavigation()

  const loadRows = (next = range, isSilent?: boolean) =>
    dispatch(
      accountBalance.getBalanceList({ filter: periodOf(next), isSilent, cb: () => setLoadedRange(next) }),
    )
  function refresh() {
    // Behind the success screen of a withdrawal, nobody is told that the history could not be loaded.
    const isSilent = !isFocused()
    dispatch(
      main.getConfig({
        key: 'withdrawal_day',
        isSilent,
        onStart: () => setLoadingDays(true),
        onDone: () => setLoadingDays(false),
        cb: ({ data }) => setDays(data),
      }),
    )
    loadRows(range, isSilent)
    dispatch(accountBalance.getTotalBalance({ isSilent }))
  }
  const load = useLoadState((root) => root.account_balance.statusGetBalanceList, refresh)
  // Until the rows of newly chosen days have arrived, the list still has those of the days before.
  const isCurrent = load.isLoaded || loadedRange === range
  // Until the first response, the rows of the last visit show, whatever their days.
  const isLastVisit = !loadedRange && range === firstRange
  function more() {
    if (isCurrent) dispatch(accountBalance.getBalanceListMore({ filter: periodOf(range) }))
  }
  useDidMount(refresh)
  // The balance may have changed meanwhile, for example on another phone.
  useReturn(() => dispatch(accountBalance.getTotalBalance({ isSilent: true })))

  function show(next: Range) {
    setRange(next)
    loadRows(next)
  }

  return {
    rows: isCurrent || isLastVisit ? data : [],
    range,
    setStart: (date: Date) => show(from(range, date)),
    setEnd: (date: Date) => show(until(range, date)),
    load,
    nextPage: useLoadState((root) => root.account_balance.statusGetBalanceListMore, more),
    more,
    refresh,
    isLoadingDays,
    canWithdraw: canWithdraw(days, dayjs(today()).day()),
    download: (fileType: 'pdf' | 'excel') =>
      dispatch(accountBalance.downloadBalanceHistory({ ...periodOf(range), fileType })),
  }
}
