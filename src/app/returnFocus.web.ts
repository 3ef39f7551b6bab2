import { container } from '@/navigation/service'
import { goOnFrom } from '@/platform/focus'

/** How many screens lie above each other. */
const depth = () => container.getRootState()?.routes.length ?? 0

/** A new screen begins at its heading, which a screen reader says; the way back leads to the button that had opened it. */
export function returnFocus() {
  const places: HTMLElement[] = []
  let route: string | undefined
  addEventListener('focusin', ({ target }) => {
    const now = target as HTMLElement
    // Browsers leave it where it is as soon as a bit of it shows.
    if (now.matches(':focus-visible')) now.scrollIntoView({ block: 'nearest', inline: 'nearest' })
    // A field would bring up the keyboard of a phone, and a sheet is gone by then.
    if (!now.matches('input, textarea, [role=dialog], [role=dialog] *')) places[depth()] = now
  })
  container.addListener('state', () => {
    places.length = depth() + 1
    if (route === container.getCurrentRoute()?.key) return
    route = container.getCurrentRoute()?.key
    setTimeout(goOnFrom, 0, places[depth()])
  })
}
