import { useRef, useState } from 'react'
import { useDispatch, useSelector } from 'react-redux'
import { dashboardBusiness } from '@/features/business/dashboard/actions'
import type { AgendaEntry, AgendaMonth } from '@/features/business/dashboard/records'
import { experience } from '@/features/experience/actions'
import { translator } from '@/i18n'
import { useRefocus } from '@/navigation/useRefocus'
import { selectors } from '@/state/selectors'
import { useLoadState } from '@/state/useLoadState'
import { useDidMount } from '@/utilities/hooks'

type Filter = Parameters<typeof dashboardBusiness.getListAgenda>[0]['data']

/** The months as headings between their days. */
const linesOf = (months: AgendaMonth[]): (AgendaEntry | string)[] =>
  months.flatMap(({ month_name, datas }) => [month_name, ...datas])

/** The days on which guests come. The last choice alone narrows them: an experience, or a day. */
export function useAgenda() {
  const dispatch = useDispatch()
  const months = useSelector(selectors.getListAgenda)
  const own = useSelector(selectors.experienceListMaster)
  const [shown, setShown] = useState<{ name?: string; date?: Date }>({})
  const asked = useRef<Filter>({})

  function ask(data: Filter, filter: typeof shown = {}) {
    asked.current = data
    setShown(filter)
    dispatch(dashboardBusiness.getListAgenda({ data }))
  }
  function refresh() {
    ask({})
    dispatch(experience.getExperienceListMaster())
  }
  useDidMount(refresh)
  const load = useLoadState(
    (root) => root.dashboardBusiness.statusListAgenda,
    () => ask(asked.current, shown),
  )
  // Guests cancel, and orders are confirmed, while other screens lie above.
  useRefocus(load.retry)

  return {
    lines: linesOf(months),
    load,
    refresh,
    ...shown,
    experiences: [{ experience_id: 'all', name: translator.tCA('all_business') }, ...own],
    chooseExperience: ({ experience_id, name }: { experience_id: number | string; name: string }) =>
      ask({ experience_id }, { name }),
    chooseDate: (date: Date, text: string) => ask({ date: text }, { date }),
  }
}
