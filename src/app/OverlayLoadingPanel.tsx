import { useEffect } from 'react'
import { useSelector } from 'react-redux'
import { translator } from '@/i18n'
import { service } from '@/navigation/service'
import { statusbar } from '@/navigation/statusbar'
import { isLoadingGlobal } from '@/state/globalSelectors'
import { useIsHeld } from '@/state/running'
import { Blocker } from '@/widgets/overlays/Blocker'
import { Layer } from '@/widgets/overlays/Layer'

/** Covers the whole app while an operation runs that nothing may interrupt; where a button turns, without a look of its own. */
export function OverlayLoadingPanel() {
  const isLoading = useSelector(isLoadingGlobal)
  const isHeld = useIsHeld()
  useEffect(() => statusbar(isLoading ? 'modal' : service.getCurrentRoute()), [isLoading])
  if (isLoading) return <Blocker />
  return isHeld && <Layer kind="blocker" label={translator.t('please_wait')} />
}
