import { container } from '@/navigation/service'

const depth = () => container.getRootState()?.routes.length ?? 0

const canSee = (each: HTMLElement) =>
  each.checkVisibility({ visibilityProperty: true }) && !each.closest('[inert], [aria-hidden=true]')

/** One after more than a header's buttons names only a part: who began there would miss what stands before it. */
function findHeading() {
  const stops = document.querySelectorAll<HTMLElement>('h1, button, input, textarea, [tabindex="0"]')
  const first = [...stops].filter(canSee).slice(0, 7)
  return first.find((each) => each.matches('h1'))
}

/**
 * Who goes back with the keyboard goes on from the button that had opened the screen. A new screen begins at its
 * heading: a screen reader says it, and the next key leads to what stands below.
 */
export function returnFocus() {
  const trail: (HTMLElement | undefined)[] = []
  let route: string | undefined
  let waiting: ReturnType<typeof setInterval>

  function place(opener?: HTMLElement) {
    if (document.activeElement !== document.body) return
    opener?.focus({ preventScroll: true })
    if (document.activeElement === document.body) {
      const heading = findHeading()
      if (heading) Object.assign(heading, { tabIndex: -1 }).style.outline = 'none'
      heading?.focus({ preventScroll: true })
    }
    if (document.activeElement !== document.body) clearInterval(waiting)
  }

  addEventListener('focusin', ({ target }) => {
    trail[depth()] = target as HTMLElement
  })
  addEventListener('keydown', () => clearInterval(waiting), { capture: true })
  container.addListener('state', () => {
    const isBack = depth() < trail.length - 1
    trail.length = depth() + 1
    if (route === container.getCurrentRoute()?.key) return
    route = container.getCurrentRoute()?.key
    // A field would bring up the keyboard of a phone.
    const opener = isBack && !trail.at(-1)?.matches('input, textarea') ? trail.at(-1) : undefined
    // The screen may still be on its way, and what it loads may cover it for a while.
    let ticks = 0
    clearInterval(waiting)
    waiting = setInterval(() => (++ticks > 50 ? clearInterval(waiting) : place(opener)), 100)
    setTimeout(place, 0, opener)
  })
}
