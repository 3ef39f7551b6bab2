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
  // It comes with the position. The home is refreshed once the server has that, too.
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
