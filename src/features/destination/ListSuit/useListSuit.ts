import { useEffect, useState } from 'react'
import { useDispatch, useSelector, useStore } from 'react-redux'
import { name } from '@/navigation/name'
import { service } from '@/navigation/service'
import { selectors } from '@/state/selectors'
import type { RootState } from '@/state/slices'
import { useAnswer } from '@/state/useAnswer'
import type { SuitcaseList } from '../records'
import { suit } from '../suit/actions'
import type { Side } from './SwipeCard'

export interface SuitEntry {
  /** "home" brings the place that was tapped there to the top. */
  screen: 'home' | ''
  place_id?: number
}

const mostPasses = 5
const mostOpenings = 40

export function useListSuit({ screen, place_id }: SuitEntry) {
  const dispatch = useDispatch()
  const { getState } = useStore<RootState>()
  const openings = useSelector(selectors.countListSuit)
  const [passed, setPassed] = useState(0)
  const [isUsedUp, setUsedUp] = useState(false)
  const answer = useAnswer<SuitcaseList>((callbacks) =>
    suit.getListSuit({ data: screen === 'home' ? { is_home: 1 } : {}, ...callbacks }),
  )
  useEffect(() => {
    answer.load()
    if (!selectors.seeGuide(getState())) service.navigate(name.MODAL_GUIDE_SUIT)
  }, [])

  const places = answer.data?.places ?? []
  const isFirst = (place: { place_id: number }) => String(place.place_id) === String(place_id)
  const cards = [...places.filter(isFirst), ...places.filter((place) => !isFirst(place))]

  return {
    answer,
    cards,
    isOver: !cards.length || openings >= mostOpenings || passed >= mostPasses,
    isUsedUp: isUsedUp || cards.length === 1,
    swiped(index: number, side: Side) {
      const data = { place_id: cards[index]!.place_id }
      dispatch(side === 'right' ? suit.likeSuit({ data }) : suit.unlikeSuit({ data }))
      if (side === 'left') setPassed((now) => now + 1)
      if (index === cards.length - 1) setUsedUp(true)
    },
  }
}
