import { useEffect, useState } from 'react'
import { useAnswer } from '@/state/useAnswer'
import { useUserChange } from '@/state/useUserChange'
import { useAppReturn } from '@/utilities/hooks'
import { destination } from '../filter/actions'
import { home } from '../homeTab/actions'
import { useBusinessRefresh } from '../homeTab/useBusinessRefresh'
import { useLocation } from '../location/useLocation'

export function useHome() {
  const categories = useAnswer(destination.getCategory)
  const popular = useAnswer(home.getPopular)
  const nearby = useAnswer(home.getNearby)
  const suitcase = useAnswer(home.getSuitLike)
  const { showPermissionBar, checkAgain, askLocationAgain } = useLocation(load)
  const refreshBusiness = useBusinessRefresh()
  const [isPulled, setPulled] = useState(false)

  /** Loads what depends on the traveller's position and on the places they have saved. */
  function load() {
    for (const section of [popular, nearby, suitcase]) section.load()
  }
  function refresh() {
    categories.load()
    load()
    refreshBusiness()
  }
  useEffect(refresh, [])
  useUserChange(refresh)
  // Location may have been allowed in the settings meanwhile.
  useAppReturn(() => checkAgain().catch(() => undefined))
  useEffect(() => {
    if (!popular.isLoading) setPulled(false)
  }, [popular.isLoading])

  return {
    categories,
    popular,
    nearby,
    suitcase,
    isAskingLocation: !!showPermissionBar,
    askLocationAgain,
    isPulled,
    load,
    onRefresh() {
      setPulled(true)
      refresh()
    },
  }
}
