import { useState } from 'react'
import { useDispatch, useSelector } from 'react-redux'
import { withoutRepeated } from '@/features/booking/cards/BookingList'
import { dashboardBusiness } from '@/features/business/dashboard/actions'
import type { AgendaEntry, AgendaList, AgendaMonth } from '@/features/business/dashboard/records'
import { experience } from '@/features/experience/actions'
import { translator } from '@/i18n'
import { useReturn } from '@/navigation/useRefocus'
import { selectors } from '@/state/selectors'
import { usePagedList } from '@/state/usePagedList'
import { useDidMount } from '@/utilities/hooks'

type Filter = Parameters<typeof dashboardBusiness.getListAgenda>[0]['data']

/** The months as headings between their days. */
const linesOf = (months: AgendaMonth[]): (AgendaEntry | string)[] =>
  withoutRepeated(months.flatMap(({ month_name, datas }) => [month_name, ...datas]))

/** The days on which guests come. The last choice alone narrows them: an experience, or a day. */
export function useAgenda() {
  const dispatch = useDispatch()
  const own = useSelector(selectors.experienceListMaster)
  const [shown, setShown] = useState<{ name?: string; date?: Date }>({})
  const months = usePagedList<AgendaMonth, AgendaList, Filter>(
    (data, callbacks, isMore) =>
      (isMore ? dashboardBusiness.getListAgendaMore : dashboardBusiness.getListAgenda)({
        data,
        ...callbacks,
      }),
    ({ agendas }) => agendas,
  )

  function ask(data: Filter, filter: typeof shown = {}) {
    // Days of another choice would stand under this one if its own did not come.
    if (Object.keys({ ...shown, ...filter }).length) months.clear()
    setShown(filter)
    months.load(data)
  }
  function refresh() {
    ask({})
    dispatch(experience.getExperienceListMaster())
  }
  useDidMount(refresh)
  // Guests cancel, and orders are confirmed, while other screens lie above.
  useReturn(months.refresh)

  return {
    lines: linesOf(months.items),
    months,
    refresh,
    ...shown,
    experiences: [{ experience_id: 'all', name: translator.tCA('all_business') }, ...own],
    chooseExperience: ({ experience_id, name }: { experience_id: number | string; name: string }) =>
      ask({ experience_id }, { name }),
    chooseDate: (date: Date, text: string) => ask({ date: text }, { date }),
  }
}
