import { useNavigation } from '@react-navigation/native'
import { useState } from 'react'
import { useDispatch } from 'react-redux'
import { name } from '@/navigation/name'
import { service } from '@/navigation/service'
import { experience } from '../actions'

/** Loads the weekdays on which an experience does not take place, then opens the calendar with them. */
export function useDayPicker(experienceId: number) {
  const dispatch = useDispatch()
  const navigation = useNavigation()
  const [isLoadingGetCalendar, setLoading] = useState(false)

  const pickDay = (selectedFilterDate: string) =>
    dispatch(
      experience.getExperienceCalendar({
        experienceId,
        onStart: () => setLoading(true),
        onDone: () => setLoading(false),
        cb({ data }) {
          if (!navigation.isFocused()) return
          const { disabled_days: disabledDays } = data ?? {}
          service.push(name.CALENDAR_LIST, { disabledDays, from: 'detail', experienceId, selectedFilterDate })
        },
      }),
    )
  return [isLoadingGetCalendar, pickDay] as const
}
