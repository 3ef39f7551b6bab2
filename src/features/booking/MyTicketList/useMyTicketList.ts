import { useIsFocused } from '@react-navigation/native'
import { useEffect, useRef, useState } from 'react'
import { useDispatch, useSelector } from 'react-redux'
import { type TextKey, translator } from '../../../i18n'
import type { name, ScreenProps } from '../../../navigation/name'
import { selectors } from '../../../state/selectors'
import { useLoadState } from '../../../state/useLoadState'
import { useDidMount } from '../../../utilities/hooks'
import type { BookedExperienceOption } from '../records'
import { myTicket } from '../ticket/actions'
import { useRefocus } from '../useRefocus'

declare module '../../../navigation/name' {
  interface RouteParams {
    [name.MYTICKET_LIST]: { statusCode?: string; statusText?: string }
  }
}

/** The texts with capitals, apart from the first. */
const statuses: [status: string, text: TextKey][] = [
  ['all', 'all_order_states'],
  ['confirmed', 'purchase_success'],
  ['pending_payment', 'waiting_for_payment'],
  ['complete_payment', 'waiting_for_confirmation'],
  ['complete', 'order_completed'],
  ['cancel', 'order_cancelled'],
  ['reschedule', 'reschedule'],
  ['complain', 'order_complained'],
]

export const ticketStatusFilter = () =>
  statuses.map(([status, text], i) => ({ status, text: i ? translator.tCA(text) : translator.t(text) }))

export function useMyTicketList({ params = {} }: ScreenProps<typeof name.MYTICKET_LIST>['route']) {
  const dispatch = useDispatch()
  const { data: months, meta } = useSelector(selectors.myTicketList)
  const booked: BookedExperienceOption[] = useSelector(selectors.dovuzezezExperienceListMaster)
  const { tCA } = translator
  const [filter, setFilter] = useState({
    status: params.statusCode,
    experienceId: 'all' as BookedExperienceOption['experience_id'],
  })
  const [labels, setLabels] = useState({ status: params.statusText, experience: tCA('all_experience') })
  // The slice may still hold what was asked for with another filter.
  const [answered, setAnswered] = useState<typeof filter>()

  function refresh(asked = filter) {
    dispatch(myTicket.getMyTicketList({ filter: asked, cb: () => setAnswered(asked) }))
    dispatch(myTicket.getDovuzezezExperienceMaster())
  }
  function choose(change: Partial<typeof filter>, label: Partial<typeof labels>) {
    const next = { ...filter, ...change }
    setFilter(next)
    setLabels({ ...labels, ...label })
    refresh(next)
  }
  const more = () => void dispatch(myTicket.getMyTicketListMore())
  useDidMount(() => refresh())

  // A push message may open the list once more above this one.
  const isFocused = useIsFocused()
  const own = useRef(meta)
  useRefocus(() => {
    if (own.current !== meta) refresh()
  })
  useEffect(() => {
    if (isFocused) own.current = meta
  }, [meta])

  const load = useLoadState(
    (root) => root.my_ticket.statusGetMyTicketList,
    () => refresh(),
  )
  return {
    filter,
    labels,
    rows: answered === filter ? months.flatMap((month) => [month.month_name, ...month.data]) : [],
    load,
    nextPage: useLoadState((root) => root.my_ticket.statusGetMyTicketListMore, more),
    isRefreshing: load.isLoading && answered === filter,
    refresh: () => refresh(),
    more,
    experiences: [{ experience_id: 'all' as const, name: tCA('all_business') }, ...booked],
    setStatus: ({ status, text }: { status: string; text: string }) => choose({ status }, { status: text }),
    setExperience: ({ experience_id, name: experience }: BookedExperienceOption) =>
      choose({ experienceId: experience_id }, { experience }),
  }
}
