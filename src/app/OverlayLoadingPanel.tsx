import { useEffect } from 'react'
import { useSelector } from 'react-redux'
import { service } from '@/navigation/service'
import { statusbar } from '@/navigation/statusbar'
import { isLoadingGlobal } from '@/state/globalSelectors'
import { Blocker } from '@/widgets/overlays/Blocker'

/** Covers the whole app while one of the operations runs that nothing may interrupt. */
export function OverlayLoadingPanel() {
  const isLoading = useSelector(isLoadingGlobal)
  useEffect(() => statusbar(isLoading ? 'modal' : service.getCurrentRoute()), [isLoading])
  return isLoading && <Blocker />
}
