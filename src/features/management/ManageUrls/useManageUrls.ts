import { useEffect, useRef, useState } from 'react'
import { useDispatch, useSelector } from 'react-redux'
import { dashboardBusiness } from '@/features/business/dashboard/actions'
import type { AgendaEntry } from '@/features/business/dashboard/records'
import { name, type ScreenProps } from '@/navigation/name'
import { selectors } from '@/state/selectors'
import { useLoadState } from '@/state/useLoadState'

declare module '@/navigation/name' {
  interface RouteParams {
    [name.MANAGE_URL]: { data: AgendaEntry }
  }
}

/** Where the guests of one experience meet, day by day. */
export function useManageUrls({ data }: ScreenProps<typeof name.MANAGE_URL>['route']['params']) {
  const { experience_id } = data.experience
  const dispatch = useDispatch()
  const dates = useSelector(selectors.getListDateAgenda)
  const places = useSelector(selectors.getListLinkAgenda)
  // The day whose links are shown, whatever became of the list of days.
  const [book_date, setDate] = useState('')
  // What another visit has left is shown meanwhile, but must not be changed.
  const [isReady, setReady] = useState(false)
  const asked = useRef(data.book_date)

  function ask(day: string, limit: number) {
    asked.current = day
    setReady(false)
    const question = { book_date: day, experience_id }
    dispatch(dashboardBusiness.getListDateAgenda({ data: { ...question, limit } }))
    const show = () => {
      setDate(day)
      setReady(true)
    }
    dispatch(dashboardBusiness.getLinkUrl({ data: question, cb: show }))
  }
  const load = () => ask(data.book_date, 100)
  // A change that is accepted late must not fill the page of another day, which has been opened since.
  const isOpen = useRef(false)
  useEffect(() => {
    isOpen.current = true
    load()
    return () => {
      isOpen.current = false
    }
  }, [])

  return {
    dates,
    places,
    book_date,
    isReady,
    load: useLoadState(
      (root) => root.dashboardBusiness.statusLinkAgenda,
      () => ask(asked.current, 100),
    ),
    refresh: load,
    choose: (day: string) => ask(day, 10),
    save: (agenda_id: number, location: string) =>
      dispatch(
        dashboardBusiness.editLinkUrl({ data: { agenda_id, location }, cb: () => isOpen.current && load() }),
      ),
  }
}
