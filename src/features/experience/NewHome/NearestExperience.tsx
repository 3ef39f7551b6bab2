import { memo } from 'react'
import { translator } from '@/i18n'
import { paginationLimit } from '@/state/heldList'
import { useDidMount } from '@/utilities/hooks'
import { useAppEvent } from '@/widgets/events'
import { useExperienceList } from '../useExperienceList'
import { ExperienceRow } from './ExperienceRow'

const nearby = { type: 'offline', order: 'nearby' } as const

export const NearestExperience = memo(({ isLocationSaved }: { isLocationSaved: boolean }) => {
  const list = useExperienceList()
  const load = () => list.load({ limit: paginationLimit, ...nearby })
  useAppEvent('REFRESH_HOME', load)
  // The server needs the traveller's position first. If it comes later, `REFRESH_HOME` loads the list.
  useDidMount(() => isLocationSaved && load())
  if (!list.items.length && list.isLoaded) return null
  return (
    <ExperienceRow
      title={translator.tCA('nearby_experience')}
      list={list}
      isLocationSaved={isLocationSaved}
      more={nearby}
    />
  )
})
