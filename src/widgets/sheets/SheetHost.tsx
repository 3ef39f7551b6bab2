import { type ComponentType, useEffect, useState, useSyncExternalStore } from 'react'
import { container } from '@/navigation/service'
import { loadAfterFirstScreen } from '@/platform/firstScreen'
import { type OpenSheet, openSheets } from './openSheets'

const stage = loadAfterFirstScreen(async () => (await import('./SheetStage')).SheetStage)

/**
 * Draws the open sheets above all screens. The library that animates them is large, so it is loaded after the
 * first screen.
 */
export function SheetHost() {
  const sheets = useSyncExternalStore(openSheets.subscribe, openSheets.all)
  const [Stage, setStage] = useState<ComponentType<{ sheets: readonly OpenSheet[] }>>()
  useEffect(() => {
    if (!Stage) stage((loaded) => setStage(() => loaded), sheets.length > 0)
  }, [Stage, sheets])
  useEffect(
    () => container.addListener('state', () => openSheets.setFront(container.getCurrentRoute()?.key)),
    [],
  )
  return Stage && sheets.length > 0 ? <Stage sheets={sheets} /> : null
}
