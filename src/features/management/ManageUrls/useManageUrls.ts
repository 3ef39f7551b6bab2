import { useDispatch } from 'react-redux'
import { dashboardBusiness } from '@/features/business/dashboard/actions'
import type { AgendaDateList, AgendaEntry, MeetingPlaces } from '@/features/business/dashboard/records'
import { translator } from '@/i18n'
import { name, type ScreenProps } from '@/navigation/name'
import { useWhenInFront } from '@/navigation/useWhenInFront'
import { useAnswer } from '@/state/useAnswer'
import { useDidMount } from '@/utilities/hooks'
import { tellSuccess } from '@/widgets/overlays/tellSuccess'

declare module '@/navigation/name' {
  interface RouteParams {
    [name.MANAGE_URL]: {
      data: AgendaEntry
      /** Of the header, where it is not about links. */
      title?: string
    }
  }
}

/** Where the guests of one experience meet, day by day. */
export function useManageUrls({ data }: ScreenProps<typeof name.MANAGE_URL>['route']['params']) {
  const { experience_id } = data.experience
  const dispatch = useDispatch()
  const whenInFront = useWhenInFront()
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
  useDidMount(() => ask(data.book_date, 100))
  /** The chosen day stays: what was just saved for it is looked for there. */
  function refresh() {
    days.retry()
    places.retry()
  }

  return {
    dates: days.data?.agendas ?? [],
    places: places.data,
    /** The day whose links are shown, whatever became of the list of days. */
    book_date: places.question,
    // While another day is on its way, the links of the last one must not be changed.
    isReady: places.isLoaded && !places.isLoading && !places.hasFailed,
    load: {
      ...places,
      retry() {
        places.retry()
        if (days.hasFailed) days.retry()
      },
    },
    refresh,
    choose: (day: string) => ask(day, 10),
    save: (agenda_id: number, location: string) =>
      dispatch(
        dashboardBusiness.editLinkUrl({
          data: { agenda_id, location },
          cb: () => whenInFront(refresh, () => tellSuccess(translator.t('changes_saved'))),
        }),
      ),
  }
}
