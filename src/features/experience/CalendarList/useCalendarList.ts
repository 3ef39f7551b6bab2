import { useCallback, useMemo, useState } from 'react'
import { useDispatch } from 'react-redux'
import { name, type ScreenProps } from '@/navigation/name'
import { service } from '@/navigation/service'
import { AppEvent } from '@/widgets/events'
import { experience } from '../actions'
import type { ListBookingParams } from '../ListBookingExperience/useListBookingExperience'
import type { BookedSlot, MovedExperience } from '../records'
import { monthsFrom, startDate } from './days'

declare module '@/navigation/name' {
  interface RouteParams {
    [name.CALENDAR_LIST]: CalendarListParams
  }
}

interface CalendarListParams {
  from?: 'filter' | 'detail' | 'reschedule' | 'agenda'
  /** Weekdays on which the experience does not take place, 0 for Sunday. */
  disabledDays?: number[]
  /** "YYYY-MM-DD" */
  selectedFilterDate?: string
  experienceId?: number
  oldBookingId?: number
  /** The slot whose guests a business moves, on `oldBookDate`. */
  oldSlotId?: number
  oldBookDate?: string
  slotList?: BookedSlot[]
  experienceData?: MovedExperience
  adult_participant?: number
  child_participant?: number
}

export type CalendarListProps = ScreenProps<typeof name.CALENDAR_LIST>

export function useCalendarList({ route: { params = {} } }: CalendarListProps) {
  const { from, disabledDays, selectedFilterDate, experienceId } = params
  const dispatch = useDispatch()
  const start = useMemo(() => startDate(disabledDays, from === 'filter' ? undefined : selectedFilterDate), [])
  const [date, setDate] = useState(start)

  function answer() {
    dispatch(experience.setSelectedCalendar(date))
    service.goBack()
  }

  const toTickets = (more: Omit<ListBookingParams, 'from'>) =>
    service.push(name.LIST_BOOKING_EXPERIENCE, {
      date,
      from: from === 'filter' ? 'detail' : (from ?? 'detail'),
      ...more,
    })

  const next = {
    filter() {
      AppEvent.send('EXPERIENCE_FILTER_BY_DATE', date)
      answer()
    },
    detail() {
      AppEvent.send('EXPERIENCE_DETAIL_SELECT_DATE', { experienceId, day: date })
      answer()
    },
    reschedule() {
      const { oldBookingId, adult_participant, child_participant } = params
      toTickets({ experience_id: experienceId!, oldBookingId, adult_participant, child_participant })
    },
    agenda: () => toTickets({ ...params, experience_id: experienceId! }),
  }

  return {
    date,
    months: useMemo(() => monthsFrom(start, disabledDays), []),
    choose: useCallback(setDate, []),
    goOn: () => from && next[from]?.(),
  }
}
