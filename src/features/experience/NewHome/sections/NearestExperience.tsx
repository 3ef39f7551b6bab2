import { memo } from 'react'
import { translator } from '../../../../i18n'
import { paginationLimit } from '../../slice'
import { useExperienceList } from '../../useExperienceList'
import { ExperienceRow } from './ExperienceRow'
import { useReload } from './useReload'

const nearby = { type: 'offline', order: 'nearby' } as const

export const NearestExperience = memo(({ isLocationSaved }: { isLocationSaved: boolean }) => {
  const { items, isLoading, load } = useExperienceList()
  // Without a position nothing is near.
  useReload(() => load({ limit: paginationLimit, ...nearby }), isLocationSaved, isLocationSaved)
  return (
    <ExperienceRow
      title={translator.tCA('nearby_experience')}
      items={items}
      isLoading={isLoading}
      isLocationSaved={isLocationSaved}
      more={nearby}
    />
  )
})
