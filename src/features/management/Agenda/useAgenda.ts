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

/** The days on which guests come. An experience or a date filters them: choosing one clears the other. */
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
  // The screens opened from here can move guests to another day.
  useReturn(months.refresh)

  return {
    /** The name of each month, a heading in the list, followed by the days of the month. */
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
