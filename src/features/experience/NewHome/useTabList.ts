import { useEffect, useState } from 'react'
import { useDispatch } from 'react-redux'
import { place } from '@/features/contribution/place/actions'
import { paginationLimit } from '@/state/heldList'
import { useAnswer } from '@/state/useAnswer'
import { useUserChange } from '@/state/useUserChange'
import { today } from '@/utilities/time'
import { useAppEvent } from '@/widgets/events'
import { experience } from '../actions'
import { useExperienceList } from '../useExperienceList'

const typeOfTab = ['online', 'offline'] as const

/** All experiences of the chosen tab and day. `showStart` scrolls back to the first one. */
export function useTabList(isLocationSaved: boolean, showStart: () => void) {
  const dispatch = useDispatch()
  const [tabIndex, setIndex] = useState(0)
  // An object, so that choosing the same day again changes the state and loads the list again.
  const [chosen, setChosen] = useState<{ date: string } | null>(null)
  useAppEvent('EXPERIENCE_FILTER_BY_DATE', (date) => setChosen({ date }))
  const day = () => ({ date: chosen?.date ?? today() })

  const list = useExperienceList(day)
  const [experienceType, setExperienceType] = useState<{ online: string } | null>(null)
  const check = useAnswer<{ online: string }>(
    (callbacks) => experience.checkExperienceType({ data: day(), ...callbacks }),
    ({ data }) => {
      if (data?.online === 'empty') setIndex(1)
      setExperienceType(data ?? null)
    },
  )

  function loadTabExperiences(isAgain?: boolean) {
    check.load()
    dispatch(place.getMoodList())
    if (isAgain && list.isLoaded) list.refresh()
    else list.load({ limit: paginationLimit, type: typeOfTab[tabIndex], order: 'rating,name' })
  }
  useEffect(() => {
    showStart()
    list.clear()
    loadTabExperiences()
  }, [tabIndex, chosen])

  // A new position changes only the distances and a sign-in only the hearts, so the list keeps its place.
  const loadAgain = () => loadTabExperiences(true)
  useEffect(() => {
    if (isLocationSaved) loadAgain()
  }, [isLocationSaved])
  useUserChange(loadAgain)

  return {
    tabIndex,
    setIndex,
    selectedFilterDate: chosen?.date ?? null,
    experienceType,
    list,
  }
}
