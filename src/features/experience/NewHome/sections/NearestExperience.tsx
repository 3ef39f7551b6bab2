import { memo } from 'react'
import { useExperienceList } from '@/features/experience/useExperienceList'
import { translator } from '@/i18n'
import { paginationLimit } from '@/state/heldList'
import { ExperienceRow } from './ExperienceRow'
import { useReload } from './useReload'

const nearby = { type: 'offline', order: 'nearby' } as const

export const NearestExperience = memo(({ isLocationSaved }: { isLocationSaved: boolean }) => {
  const list = useExperienceList()
  // Without a position nothing is near.
  useReload(() => list.load({ limit: paginationLimit, ...nearby }), isLocationSaved, isLocationSaved)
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
