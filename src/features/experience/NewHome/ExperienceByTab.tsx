import { memo, useCallback } from 'react'
import { CardListExperienceCell } from '../offer/CardListExperienceCell'
import { cellProps } from '../offer/cellProps'
import { openDetail } from '../openDetail'
import type { ExperienceListItem } from '../records'

interface Props {
  item: ExperienceListItem
  isLocationSaved: boolean
}

/** An experience in the long list at the end of the home. */
export const ExperienceByTab = memo(({ item, isLocationSaved }: Props) => {
  const open = useCallback(() => openDetail(item), [item])
  return <CardListExperienceCell {...cellProps(item)} isLocationSaved={isLocationSaved} onPress={open} />
})
