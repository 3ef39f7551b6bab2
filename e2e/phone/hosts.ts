import type { Platform, View } from './types.ts'

/**
 * Phones leave out a box that shows nothing, and give what lies in it to the next box around. Once it has to be there
 * after all, everything in it is taken out of the screen and put in again.
 */
const isLeftOut = ({ view, props }: View, platform: Platform) => {
  const isPlain = (name: string, ...values: unknown[]) => [undefined, ...values].includes(props[name])
  return (
    view === 'RCTView' &&
    props.collapsable !== false &&
    !Object.keys(props).some(
      (name) => /^on[A-Z].*(Responder|Touch|Pointer|Click)/.test(name) && props[name],
    ) &&
    isPlain('pointerEvents', 'auto', 'box-none') &&
    isPlain('opacity', 1) &&
    isPlain('overflow', 'visible') &&
    isPlain('display', 'flex') &&
    isPlain('importantForAccessibility', 'auto') &&
    (platform === 'ios' || isPlain('elevation', 0)) &&
    (isPlain('zIndex') || props.position === 'static') &&
    ['accessible', 'accessibilityElementsHidden', 'accessibilityViewIsModal', 'removeClippedSubviews'].every(
      (name) => !props[name],
    ) &&
    ['nativeID', 'transform', 'shadowColor', 'cursor', 'filter', 'mixBlendMode', 'isolation'].every((name) =>
      isPlain(name),
    )
  )
}

/** These lose something on the way: screens are built anew, a field its keyboard, a page or film its place. */
const isDelicate = /ScreenStack$|TextInput|WebView$|MapView$|VideoView$/

/** Tells which views a new drawing tears out of the box that they lie in. */
export function createHosts(platform: Platform) {
  const hosts = new Map<number, number>()
  return function moved(view: View, host = 0): string[] {
    const before = hosts.get(view.tag)
    if (isDelicate.test(view.view)) hosts.set(view.tag, host)
    const inner = isLeftOut(view, platform) ? host : view.tag
    return [
      ...((before ?? host) === host ? [] : [`${view.view} ${view.props.accessibilityLabel ?? ''}`]),
      ...view.children.flatMap((child) => moved(child, inner)),
    ]
  }
}
