import type { View } from './types.ts'

/** A colour as CSS writes it. React Native gives colours as numbers, and colours of the system as objects. */
export const inkOf = (value: unknown, otherwise = 'transparent') => {
  if (typeof value !== 'number') return typeof value === 'string' ? value : otherwise
  const [alpha, ...rgb] = [24, 16, 8, 0].map((shift) => (value >>> shift) & 255)
  return `rgba(${rgb},${alpha! / 255})`
}

const same =
  'x y x1 y1 x2 y2 cx cy r rx ry d width height opacity fillOpacity strokeOpacity strokeWidth'.split(' ')
const dashed = (name: string) => name.replace(/[A-Z]/g, (letter) => `-${letter.toLowerCase()}`)
const isGiven = (value: unknown) =>
  value !== undefined && value !== null && value !== '' && typeof value !== 'object'

/** A drawing of the app as the text of an SVG file. */
export function svgOf(
  { props, children }: View,
  { width, height }: { width: number; height: number },
  sharpness: number,
) {
  const own = inkOf(props.color ?? props.tintColor, '#000')
  /** Brushes are colours, the drawing's own colour, or the name of a gradient. */
  const brush = (value: any): string => {
    if (typeof value !== 'object' || !value) return inkOf(value, 'none')
    if (value.type === 0) return inkOf(value.payload, 'none')
    return value.type === 1 ? `url(#${value.brushRef})` : own
  }
  function write({ view, props, children }: View): string {
    const kind = view.replace('RNSVG', '')
    const tag = kind === 'Group' ? 'g' : kind[0]!.toLowerCase() + kind.slice(1)
    const given = new Set<string>(props.propList ?? [])
    const attributes: Record<string, unknown> = Object.fromEntries(
      same.map((name) => [dashed(name), props[name]]),
    )
    for (const name of ['fill', 'stroke'])
      if (given.has(name) || name in props) attributes[name] = brush(props[name])
    attributes['stroke-linecap'] = ['butt', 'round', 'square'][props.strokeLinecap]
    attributes['stroke-linejoin'] = ['miter', 'round', 'bevel'][props.strokeLinejoin]
    attributes['fill-rule'] = ['evenodd', 'nonzero'][props.fillRule]
    attributes['stroke-dasharray'] = props.strokeDasharray && Array.from(props.strokeDasharray).join(' ')
    attributes.transform = props.matrix && `matrix(${Array.from(props.matrix)})`
    attributes['clip-path'] = props.clipPath && `url(#${props.clipPath})`
    attributes.mask = props.mask && `url(#${props.mask})`
    attributes.id = props.name
    if (props.gradientUnits === 1) attributes.gradientUnits = 'userSpaceOnUse'
    const stops = Array.from<number>(props.gradient ?? [])
    const inner = stops.map((stop, i) =>
      i % 2 ? '' : `<stop offset="${stop}" stop-color="${inkOf(stops[i + 1])}"/>`,
    )
    const text = Object.entries(attributes)
      .filter(([, value]) => isGiven(value))
      .map(([name, value]) => `${name}="${value}"`)
    return `<${tag} ${text.join(' ')}>${inner.join('')}${children.map(write).join('')}</${tag}>`
  }
  const { minX = 0, minY = 0, vbWidth = width, vbHeight = height, align = 'xMidYMid', meetOrSlice } = props
  const fit = meetOrSlice === 2 ? 'none' : `${align || 'xMidYMid'} ${meetOrSlice === 1 ? 'slice' : 'meet'}`
  return `<svg xmlns="http://www.w3.org/2000/svg" width="${width * sharpness}" height="${height * sharpness}" viewBox="${minX} ${minY} ${vbWidth} ${vbHeight}" preserveAspectRatio="${fit}">${children.map(write).join('')}</svg>`
}
