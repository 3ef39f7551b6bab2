import { memo } from 'react'
import { translator } from '../../../../i18n'
import { paginationLimit } from '../../slice'
import { useExperienceList } from '../../useExperienceList'
import { ExperienceRow } from './ExperienceRow'
import { useReload } from './useReload'

const popular = { order: 'rating', popular: 1 } as const

export const PopularExperience = memo(({ isLocationSaved }: { isLocationSaved: boolean }) => {
  const { items, isLoading, isAnswered, load } = useExperienceList()
  useReload(() => load({ limit: paginationLimit, ...popular }), isLocationSaved)

  const isWaiting = isLoading || !isAnswered
  if (!items.length && !isWaiting) return null
  return (
    <ExperienceRow
      title={items.length ? translator.tCA('popular_experience') : undefined}
      items={items}
      isLoading={isWaiting}
      isLocationSaved={isLocationSaved}
      more={popular}
    />
  )
})
