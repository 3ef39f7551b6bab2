import { useEffect } from 'react'
import { useSelector } from 'react-redux'
import { service } from '@/navigation/service'
import { statusbar } from '@/navigation/statusbar'
import { isLoadingGlobal } from '@/state/globalSelectors'
import { useIsAppCovered } from '@/state/running'
import { Blocker } from '@/widgets/overlays/Blocker'

/** Covers the whole app while an operation runs that nothing may interrupt. */
export function OverlayLoadingPanel() {
  const isLoading = useSelector(isLoadingGlobal)
  const isAppCovered = useIsAppCovered()
  useEffect(() => statusbar(isLoading ? 'modal' : service.getCurrentRoute()), [isLoading])
  return (isLoading || isAppCovered) && <Blocker />
}
