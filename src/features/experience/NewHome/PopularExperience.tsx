import { memo } from 'react'
import { translator } from '@/i18n'
import { paginationLimit } from '@/state/heldList'
import { useAppEvent } from '@/widgets/events'
import { useExperienceList } from '../useExperienceList'
import { ExperienceRow } from './ExperienceRow'

const popular = { order: 'rating', popular: 1 } as const

export const PopularExperience = memo(({ isLocationSaved }: { isLocationSaved: boolean }) => {
  const list = useExperienceList()
  useAppEvent('REFRESH_HOME', () => list.load({ limit: paginationLimit, ...popular }))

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
