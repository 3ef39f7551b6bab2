const canSee = (each: Element) =>
  each !== document.body && each.checkVisibility({ visibilityProperty: true }) && !each.closest('[inert]')

/** If the keyboard has lost its place, it goes on from there, or from the screen's heading. */
export function goOnFrom(place?: HTMLElement) {
  if (canSee(document.activeElement!)) return
  place?.focus({ preventScroll: true })
  if (canSee(document.activeElement!)) return
  const heading = [...document.querySelectorAll('h1')].find(canSee)
  if (heading) heading.tabIndex = -1
  heading?.focus({ preventScroll: true })
}
