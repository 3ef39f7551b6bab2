import { memo, useCallback } from 'react'
import { CardListExperienceCell } from '../offer/CardListExperienceCell'
import { cellProps } from '../offer/cellProps'
import { openDetail } from '../openDetail'
import type { ExperienceListItem } from '../records'

interface Props {
  item: ExperienceListItem
  isLocationSaved: boolean
}

/** One experience of the home's long list. */
export const ExperienceByTab = memo(({ item, isLocationSaved }: Props) => {
  const open = useCallback(() => openDetail(item), [item])
  return <CardListExperienceCell {...cellProps(item)} isLocationSaved={isLocationSaved} onPress={open} />
})
