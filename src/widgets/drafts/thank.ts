import { tellSuccess } from '../overlays/tellSuccess'
import { SheetInfo } from '../sheets/SheetInfo'

/** Thanks those who have waited in full; the others read it in passing. */
export const thank = (title: string, inFull: () => void) => (hasWaited: boolean) =>
  hasWaited ? inFull() : tellSuccess(title)

type Thanks = Parameters<typeof SheetInfo.open>[0] & { title: string }

export const thankOnSheet = (thanks: Thanks) =>
  thank(thanks.title, () => SheetInfo.open({ closeButton: true, ...thanks }))
