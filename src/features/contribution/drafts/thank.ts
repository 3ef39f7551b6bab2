import { Toast } from '@/widgets/overlays/Toast'
import { SheetInfo } from '@/widgets/sheets/SheetInfo'

/** Thanks those who have waited in full; the others read it in passing. */
export const thank = (title: string, inFull: () => void) => (hasWaited: boolean) => {
  if (hasWaited) inFull()
  else Toast.show({ type: 'default', props: { type: 'success', icon: true, text: title } })
}

type Thanks = Parameters<typeof SheetInfo.open>[0] & { title: string }

export const thankOnSheet = (thanks: Thanks) =>
  thank(thanks.title, () => SheetInfo.open({ closeButton: true, ...thanks }))
