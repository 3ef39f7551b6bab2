import type { Platform, View } from './types.ts'

/**
 * React Native creates no native view for a box that shows nothing, and puts its children into the next box
 * around (view flattening). If the box needs a native view later, its children are removed from the screen
 * and added again.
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

/**
 * Views that lose something when they are removed and added again: screens are built anew, a field loses its
 * keyboard, a web page or film its position.
 */
const isDelicate = /ScreenStack$|TextInput|WebView$|MapView$|VideoView$/

/** Returns a function that names the views of this kind which a new render puts into another native view. */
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
