import { useState } from 'react'
import { useDispatch, useSelector } from 'react-redux'
import { dashboardBusiness } from '@/features/business/dashboard/actions'
import type { AgendaEntry, AgendaList } from '@/features/business/dashboard/records'
import { experience } from '@/features/experience/actions'
import { translator } from '@/i18n'
import { useReturn } from '@/navigation/useRefocus'
import { selectors } from '@/state/selectors'
import { useAnswer } from '@/state/useAnswer'
import { useDidMount } from '@/utilities/hooks'

type Filter = Parameters<typeof dashboardBusiness.getListAgenda>[0]['data']

/** The days on which guests come. The last choice alone narrows them: an experience, or a day. */
export function useAgenda() {
  const dispatch = useDispatch()
  const own = useSelector(selectors.experienceListMaster)
  const [shown, setShown] = useState<{ name?: string; date?: Date }>({})
  const months = useAnswer<AgendaList, Filter>((callbacks, data) =>
    dashboardBusiness.getListAgenda({ data, ...callbacks }),
  )

  function ask(data: Filter, filter: typeof shown = {}) {
    setShown(filter)
    months.load(data)
  }
  function refresh() {
    ask({})
    dispatch(experience.getExperienceListMaster())
  }
  useDidMount(refresh)
  // Guests may have been moved to another day.
  useReturn(months.refresh)

  return {
    /** The months as headings between their days. */
    lines: (months.data?.agendas ?? []).flatMap(({ month_name, datas }): (AgendaEntry | string)[] => [
      month_name,
      ...datas,
    ]),
    months,
    refresh,
    ...shown,
    experiences: [{ experience_id: 'all', name: translator.tCA('all_business') }, ...own],
    chooseExperience: ({ experience_id, name }: { experience_id: number | string; name: string }) =>
      ask({ experience_id }, { name }),
    chooseDate: (date: Date, text: string) => ask({ date: text }, { date }),
  }
}
