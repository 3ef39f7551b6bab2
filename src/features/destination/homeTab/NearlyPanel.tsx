import { memo } from 'react'
import { useDispatch } from 'react-redux'
import { translator } from '@/i18n'
import { openSearch } from '../filter/openSearch'
import { PlaceRow, type PlaceRowProps } from './PlaceRow'

export const NearlyPanel = memo((props: PlaceRowProps) => {
  const dispatch = useDispatch()
  return (
    <PlaceRow
      {...props}
      title={translator.tCA('nearby_destination')}
      onSeeAll={() => openSearch(dispatch, 'nearby', { order: 'nearby' })}
    />
  )
})
