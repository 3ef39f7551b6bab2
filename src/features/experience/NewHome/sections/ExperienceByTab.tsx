import { memo, useCallback } from 'react'
import { CardListExperienceCell } from '@/features/experience/cards/CardListExperienceCell'
import { cellProps } from '@/features/experience/cards/cellProps'
import { openDetail } from '@/features/experience/openDetail'
import type { ExperienceListItem } from '@/features/experience/records'

interface Props {
  item: ExperienceListItem
  isLocationSaved: boolean
}

/** One experience of the home's long list. */
export const ExperienceByTab = memo(({ item, isLocationSaved }: Props) => {
  const open = useCallback(() => openDetail(item), [item])
  return <CardListExperienceCell {...cellProps(item)} isLocationSaved={isLocationSaved} onPress={open} />
})
