const canSee = (each: Element) =>
  each !== document.body && each.checkVisibility({ visibilityProperty: true }) && !each.closest('[inert]')

/** If the focused element is gone, the focus moves to the given one, or else to the screen's heading. */
export function goOnFrom(element?: HTMLElement) {
  if (canSee(document.activeElement!)) return
  element?.focus({ preventScroll: true })
  if (canSee(document.activeElement!)) return
  const heading = [...document.querySelectorAll('h1')].find(canSee)
  if (heading) heading.tabIndex = -1
  heading?.focus({ preventScroll: true })
}
