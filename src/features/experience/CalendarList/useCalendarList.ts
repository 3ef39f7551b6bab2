import { useCallback, useMemo, useState } from 'react'
import { useDispatch } from 'react-redux'
import { name } from '../../../navigation/name'
import { service } from '../../../navigation/service'
import { AppEvent } from '../../../widgets'
import { experience } from '../actions'
import { monthsFrom, startDate } from './days'

interface CalendarListParams {
  from?: 'filter' | 'detail' | 'reschedule' | 'agenda'
  /** Weekdays without the experience, 0 for Sunday. */
  disabledDays?: number[]
  /** "YYYY-MM-DD" */
  selectedFilterDate?: string
  experienceId?: number
  oldBookingId?: number
  adult_participant?: number
  child_participant?: number
}

export interface CalendarListProps {
  route: { params?: CalendarListParams }
  navigation: { isFocused(): boolean }
}

export function useCalendarList({ route: { params = {} }, navigation }: CalendarListProps) {
  const { from, disabledDays, selectedFilterDate, experienceId } = params
  const dispatch = useDispatch()
  const start = useMemo(() => startDate(disabledDays, from === 'filter' ? undefined : selectedFilterDate), [])
  const [date, setDate] = useState(start)

  function answer(event: 'EXPERIENCE_FILTER_BY_DATE' | 'EXPERIENCE_DETAIL_SELECT_DATE') {
    AppEvent.send(event, date)
    dispatch(experience.setSelectedCalendar(date))
    service.goBack()
  }

  const toTickets = (more: object) =>
    service.push(name.LIST_BOOKING_EXPERIENCE, {
      date,
      isPrivateGroupParam: 1,
      from,
      disabledDays,
      ...more,
    })

  const next = {
    filter: () => answer('EXPERIENCE_FILTER_BY_DATE'),
    detail: () => answer('EXPERIENCE_DETAIL_SELECT_DATE'),
    reschedule() {
      const { oldBookingId, adult_participant, child_participant } = params
      toTickets({ experience_id: experienceId, oldBookingId, adult_participant, child_participant })
    },
    agenda: () => toTickets({ ...params, experience_id: experienceId, reschedule: 1 }),
  }

  return {
    date,
    months: useMemo(() => monthsFrom(start, disabledDays), []),
    choose: useCallback(setDate, []),
    goOn() {
      // A second tap while the screen leaves would close the one below it, too.
      if (from && navigation.isFocused()) next[from]?.()
    },
  }
}
