import type { ReactNode } from 'react'
import type { ColorName } from '@/theme'

export interface SheetLook {
  withCloseButton?: boolean
  handle?: 'slim' | 'wide' | 'none'
  handleColor?: ColorName
  backdrop?: ColorName
  /** How much higher than its content the sheet is, handle included. */
  margin?: number
  /** At both sides of the content. */
  padding?: number
  /** Without it the sheet follows its content. */
  height?: number | 'full'
  closeOnDrag?: boolean
  /** By the back key and by a tap beside the sheet. */
  closeOnBack?: boolean
  /** The content fills the sheet's `height` and scrolls itself, with a `SheetList`. */
  isList?: boolean
  /** What screen readers call the sheet. */
  label?: string
}

export interface OpenSheet extends SheetLook {
  id: number
  isOpen: boolean
  /** The key of the route that it stands on; some belong to the whole app. */
  screen?: unknown
  content: ReactNode
  onClosed(): void
}

let sheets: readonly OpenSheet[] = []
const listeners = new Set<() => void>()

function change(next: readonly OpenSheet[]) {
  sheets = next
  for (const listener of listeners) listener()
}

let front: unknown

/** A link or a push message may have opened another screen: the sheet waits until its own is in front again. */
const isWaiting = ({ isOpen, screen }: OpenSheet) => isOpen && !!front && !!screen && screen !== front

const find = (id?: number) => sheets.find((sheet) => sheet.id === id)

const replace = (next: OpenSheet) => change(sheets.map((sheet) => (sheet.id === next.id ? next : sheet)))

/** What the sheets among the screens hand to the host that draws them, the topmost last. */
export const openSheets = {
  all: () => sheets,
  isWaiting,
  find,

  /** Told which route is in front. */
  setFront(key: unknown) {
    if (key === front) return
    front = key
    if (sheets.length) change([...sheets])
  },

  subscribe(listener: () => void) {
    listeners.add(listener)
    return () => {
      listeners.delete(listener)
      // Nobody is left to see the others out.
      if (!listeners.size) sheets = sheets.filter((sheet) => sheet.isOpen)
    }
  },

  /** Opens a sheet, or draws it anew. One that is on its way out keeps what it shows. */
  draw(sheet: OpenSheet) {
    const old = find(sheet.id)
    if (old) replace(old.isOpen ? sheet : { ...old, onClosed: sheet.onClosed })
    else change([...sheets, sheet])
  },

  close(id?: number) {
    const sheet = find(id)
    if (sheet && isWaiting(sheet)) openSheets.closed(sheet.id)
    else if (sheet?.isOpen) replace({ ...sheet, isOpen: false })
  },

  /** The sheet has left the screen. */
  closed(id: number) {
    const sheet = find(id)
    if (!sheet) return
    change(sheets.filter((each) => each !== sheet))
    sheet.onClosed()
  },
}
