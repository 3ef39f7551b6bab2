import { useRef, useState } from 'react'
import { useDispatch, useSelector } from 'react-redux'
import { translator } from '../../../i18n'
import { selectors } from '../../../state/selectors'
import { useLoadState } from '../../../state/useLoadState'
import { useDidMount } from '../../../utilities/hooks'
import { dashboardBusiness } from '../../business/dashboard/actions'
import { experience } from '../../experience/actions'
import type { AgendaEntry, AgendaMonth } from '../records'

type Filter = Parameters<typeof dashboardBusiness.getListAgenda>[0]['data']

/** The months as headings between their days. */
const linesOf = (months: AgendaMonth[]): (AgendaEntry | string)[] =>
  months.flatMap(({ month_name, datas }) => [month_name, ...datas])

/** The days on which guests come. The last choice alone narrows them: an experience, or a day. */
export function useAgenda() {
  const dispatch = useDispatch()
  const months: AgendaMonth[] = useSelector(selectors.getListAgenda)
  const own: { experience_id: number | string; name: string }[] = useSelector(selectors.experienceListMaster)
  const [name, setName] = useState<string>()
  const [date, setDate] = useState<Date>()
  const asked = useRef<Filter>({})

  function ask(data: Filter) {
    asked.current = data
    dispatch(dashboardBusiness.getListAgenda({ data }))
  }
  function refresh() {
    ask({})
    dispatch(experience.getExperienceListMaster())
  }
  useDidMount(refresh)
  const load = useLoadState(
    (root) => root.dashboardBusiness.statusListAgenda,
    () => ask(asked.current),
  )

  return {
    lines: linesOf(months),
    load,
    refresh,
    name,
    date,
    experiences: [{ experience_id: 'all', name: translator.tCA('all_business') }, ...own],
    chooseExperience(entry: { experience_id: number | string; name: string }) {
      setName(entry.name)
      ask({ experience_id: entry.experience_id })
    },
    chooseDate(day: Date, text: string) {
      setDate(day)
      ask({ date: text })
    },
  }
}
