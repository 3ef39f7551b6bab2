import type { ReactNode } from 'react'
import type { ColorName } from '@/theme'

export interface SheetLook {
  withCloseButton?: boolean
  handle?: 'slim' | 'wide' | 'none'
  handleColor?: ColorName
  backdrop?: ColorName
  /** The height of the handle and of the space below the content, together. */
  margin?: number
  /** At both sides of the content. */
  padding?: number
  /** Without it the sheet is as high as its content. */
  height?: number | 'full'
  closeOnDrag?: boolean
  /** Whether the back key and a tap beside the sheet close it. */
  closeOnBack?: boolean
  /** The content fills the sheet's `height` and scrolls itself, with a `SheetList`. */
  isList?: boolean
  /** What screen readers call the sheet. */
  label?: string
}

export interface OpenSheet extends SheetLook {
  id: number
  isOpen: boolean
  /** The key of the route that the sheet belongs to; missing if it belongs to no screen. */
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

/**
 * True while another screen is in front, which a link or a push message may have opened. The sheet is hidden
 * until its own screen is in front again.
 */
const isWaiting = ({ isOpen, screen }: OpenSheet) => isOpen && !!front && !!screen && screen !== front

const find = (id?: number) => sheets.find((sheet) => sheet.id === id)

const replace = (next: OpenSheet) => change(sheets.map((sheet) => (sheet.id === next.id ? next : sheet)))

/** The open sheets, the topmost last. Each `Sheet` adds itself here, and `SheetHost` draws them. */
export const openSheets = {
  all: () => sheets,
  isWaiting,
  find,

  /** Takes the key of the route that is in front. */
  setFront(key: unknown) {
    if (key === front) return
    front = key
    if (sheets.length) change([...sheets])
  },

  subscribe(listener: () => void) {
    listeners.add(listener)
    return () => {
      listeners.delete(listener)
      // Without a host no closing animation can end, so sheets that are closing are removed at once.
      if (!listeners.size) sheets = sheets.filter((sheet) => sheet.isOpen)
    }
  },

  /** Opens a sheet, or updates it. A sheet that is closing keeps its content. */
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

  /** Called when a sheet has slid out: it is removed. */
  closed(id: number) {
    const sheet = find(id)
    if (!sheet) return
    change(sheets.filter((each) => each !== sheet))
    sheet.onClosed()
  },
}
