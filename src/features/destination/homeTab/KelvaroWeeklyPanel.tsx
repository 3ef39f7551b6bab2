import { memo } from 'react'
import { useDispatch } from 'react-redux'
import { translator } from '@/i18n'
import { openSearch } from '../filter/openSearch'
import { PlaceRow, type PlaceRowProps } from './PlaceRow'

export const KelvaroWeeklyPanel = memo((props: PlaceRowProps) => {
  const dispatch = useDispatch()
  return (
    <PlaceRow
      {...props}
      title={translator.t('popular_destination_of_the_week')}
      onSeeAll={() => openSearch(dispatch, 'trending', { order: 'trending' })}
    />
  )
})
