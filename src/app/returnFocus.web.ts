import { container } from '@/navigation/service'
import { goOnFrom } from '@/platform/focus'

/** How many screens lie above each other. */
const depth = () => container.getRootState()?.routes.length ?? 0

/** Puts the focus on the heading of a new screen, and on the way back on the button that opened it. */
export function returnFocus() {
  const lastFocused: HTMLElement[] = []
  let route: string | undefined
  addEventListener('focusin', ({ target }) => {
    const now = target as HTMLElement
    // Browsers don't scroll to a focused element that is partly visible.
    if (now.matches(':focus-visible')) now.scrollIntoView({ block: 'nearest', inline: 'nearest' })
    // The focus must not return to fields, which open a phone's keyboard, nor to sheets, which have closed.
    if (!now.matches('input, textarea, [role=dialog], [role=dialog] *')) lastFocused[depth()] = now
  })
  container.addListener('state', () => {
    lastFocused.length = depth() + 1
    if (route === container.getCurrentRoute()?.key) return
    route = container.getCurrentRoute()?.key
    setTimeout(goOnFrom, 0, lastFocused[depth()])
  })
}
