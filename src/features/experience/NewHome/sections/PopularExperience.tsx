import { memo } from 'react'
import { useExperienceList } from '@/features/experience/useExperienceList'
import { translator } from '@/i18n'
import { paginationLimit } from '@/state/heldList'
import { ExperienceRow } from './ExperienceRow'
import { useReload } from './useReload'

const popular = { order: 'rating', popular: 1 } as const

export const PopularExperience = memo(({ isLocationSaved }: { isLocationSaved: boolean }) => {
  const list = useExperienceList()
  useReload(() => list.load({ limit: paginationLimit, ...popular }), isLocationSaved)

  if (!list.items.length && list.isLoaded) return null
  return (
    <ExperienceRow
      title={list.items.length || list.hasFailed ? translator.tCA('popular_experience') : undefined}
      list={list}
      isLocationSaved={isLocationSaved}
      more={popular}
    />
  )
})
