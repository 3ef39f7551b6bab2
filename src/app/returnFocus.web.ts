import { container } from '@/navigation/service'

const depth = () => container.getRootState()?.routes.length ?? 0

/** Who goes back with the keyboard goes on from the button that had opened the screen. */
export function returnFocus() {
  const trail: (HTMLElement | undefined)[] = []
  addEventListener('focusin', ({ target }) => {
    trail[depth()] = target as HTMLElement
  })
  container.addListener('state', () => {
    const isBack = depth() < trail.length - 1
    trail.length = depth() + 1
    const opener = trail.at(-1)
    // A field would bring up the keyboard of a phone.
    if (!isBack || opener?.matches('input, textarea')) return
    setTimeout(() => {
      if (document.activeElement === document.body) opener?.focus({ preventScroll: true })
    })
  })
}
