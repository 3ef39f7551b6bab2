import { useDispatch, useSelector } from 'react-redux'
import { dashboardBusiness } from '@/features/business/dashboard/actions'
import type { AgendaDateList, AgendaEntry, MeetingPlaces } from '@/features/business/dashboard/records'
import { name, type ScreenProps } from '@/navigation/name'
import { selectors } from '@/state/selectors'
import { useAnswer } from '@/state/useAnswer'
import { useDidMount } from '@/utilities/hooks'

declare module '@/navigation/name' {
  interface RouteParams {
    [name.MANAGE_URL]: { data: AgendaEntry }
  }
}

/** Where the guests of one experience meet, day by day. */
export function useManageUrls({ data }: ScreenProps<typeof name.MANAGE_URL>['route']['params']) {
  const { experience_id } = data.experience
  const dispatch = useDispatch()
  // Until the answers come, the screen shows the days and links that were loaded last.
  const lastDates = useSelector(selectors.getListDateAgenda)
  const lastPlaces = useSelector(selectors.getListLinkAgenda)
  const days = useAnswer<AgendaDateList, { book_date: string; limit: number }>((callbacks, question) =>
    dashboardBusiness.getListDateAgenda({ data: { ...question, experience_id }, ...callbacks }),
  )
  const places = useAnswer<MeetingPlaces, string>((callbacks, book_date) =>
    dashboardBusiness.getLinkUrl({ data: { book_date, experience_id }, ...callbacks }),
  )

  function ask(book_date: string, limit: number) {
    days.load({ book_date, limit })
    places.load(book_date)
  }
  const refresh = () => ask(data.book_date, 100)
  useDidMount(refresh)

  return {
    dates: days.data?.agendas ?? lastDates,
    places: places.data ?? lastPlaces,
    /** The day whose links are shown. */
    book_date: places.question,
    // While another day is loading, the screen still shows the previous one's links: they must not be edited.
    isReady: places.isLoaded && !places.isLoading && !places.hasFailed,
    load: places,
    refresh,
    choose: (day: string) => ask(day, 10),
    save: (agenda_id: number, location: string) =>
      dispatch(dashboardBusiness.editLinkUrl({ data: { agenda_id, location }, cb: refresh })),
  }
}
