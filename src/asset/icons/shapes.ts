import { colors } from '@/theme/colors'

export const blue = '#0080C9'
export const sky = '#66A8D7'
export const ice = '#C8E8FF'
export const mist = '#E8F5FF'
export const yellow = '#FFB600'
export const amber = '#E4A915'
export const cream = '#FFF8E6'
export const white = '#fff'
export const ink = colors.black60
export const grey = colors.black40
export const silver = colors.black30
export const pale = colors.black20
export const green = colors.green50
export const red = colors.red

/** A path. Its colours may name a property of the icon instead ("fill"), and then follow what the caller passes. */
export interface Shape {
  d: string
  fill: string
  fillOpacity?: number
  fillRule?: 'evenodd'
  stroke?: string
  strokeWidth?: number
  strokeDasharray?: string
  strokeLinecap?: 'butt'
  strokeLinejoin?: 'miter'
  transform?: string
}

export const solid = (fill: string, d: string): Shape => ({ fill, d, fillRule: 'evenodd' })

export const line = (stroke: string, d: string, strokeWidth = 1.5): Shape => ({
  fill: 'none',
  stroke,
  strokeWidth,
  d,
})

export const edged = (fill: string, stroke: string, d: string, strokeWidth = 1.5): Shape => ({
  ...line(stroke, d, strokeWidth),
  fill,
})

/** Places shapes that were drawn around another origin. */
export const at = (x: number, y: number, shapes: Shape[], scale = 1): Shape[] =>
  shapes.map((shape) => ({
    ...shape,
    transform: `translate(${x} ${y}) scale(${scale}) ${shape.transform ?? ''}`,
  }))

export const disc = (x: number, y: number, r: number) =>
  `M${x - r} ${y}a${r} ${r} 0 1 1 ${2 * r} 0a${r} ${r} 0 1 1 ${-2 * r} 0z`

export const box = (x: number, y: number, width: number, height: number, r: number) => {
  const corner = (dx: number, dy: number) => `a${r} ${r} 0 0 1 ${dx} ${dy}`
  const [h, v] = [width - 2 * r, height - 2 * r]
  return `M${x + r} ${y}h${h}${corner(r, r)}v${v}${corner(-r, r)}h${-h}${corner(-r, -r)}v${-v}${corner(r, -r)}z`
}

/** A gear around 12, 12; `top` and `root` are half the width of a tooth, in degrees. */
export const gear = (teeth: number, outer: number, inner: number, top: number, root: number) => {
  const point = (r: number, degrees: number) => {
    const angle = (degrees * Math.PI) / 180
    return `${(12 + r * Math.sin(angle)).toFixed(2)} ${(12 - r * Math.cos(angle)).toFixed(2)}`
  }
  const valley = `A${inner} ${inner} 0 0 1 `
  const tooth = (_: unknown, index: number) => {
    const middle = (index * 360) / teeth
    const tip = `${point(outer, middle - top)}A${outer} ${outer} 0 0 1 ${point(outer, middle + top)}`
    return `${point(inner, middle - root)}L${tip}L${point(inner, middle + root)}`
  }
  return `M${Array.from({ length: teeth }, tooth).join(valley)}${valley}${point(inner, -root)}z`
}

export const star =
  'M11.1 2.6a1 1 0 0 1 1.8 0l2.45 5.1 5.6.75a1 1 0 0 1 .55 1.72l-4.1 3.9 1.02 5.57a1 1 0 0 1-1.46 1.05L12 17.98l-4.96 2.71a1 1 0 0 1-1.46-1.05L6.6 14.07l-4.1-3.9a1 1 0 0 1 .55-1.72l5.6-.75z'

export const pin =
  'M12 1.5a8 8 0 0 0-8 8c0 5.2 4.4 9.8 6.8 11.9a1.8 1.8 0 0 0 2.4 0c2.4-2.1 6.8-6.7 6.8-11.9a8 8 0 0 0-8-8z'

export const percent = (colour: string) => [
  line(colour, 'm-2.25 3 4.5-6'),
  solid(colour, disc(-2.25, -2.5, 1.25) + disc(2.25, 2.5, 1.25)),
]

/** The small round mark at an icon's corner that says what is done with the thing. */
export const badge = (...marks: Shape[]) => [edged(yellow, white, disc(0, 0, 6.5)), ...marks]
export const plus = line(white, 'M0-3v6m-3-3h6', 1.75)

export const bulb = [
  solid(
    yellow,
    'M12 1.5a7.5 7.5 0 0 0-4.3 13.6 3 3 0 0 1 1.3 2.1l.1.3h5.8l.1-.3a3 3 0 0 1 1.3-2.1A7.5 7.5 0 0 0 12 1.5z',
  ),
  line(white, 'M8.5 8.75A3.5 3.5 0 0 1 12 5.25'),
  solid(blue, 'M9 19h6v1a2.5 2.5 0 0 1-2.5 2.5h-1A2.5 2.5 0 0 1 9 20z'),
]

export const bell = [
  solid(yellow, 'M8.5 19.5h7a3.5 3.5 0 0 1-7 0z'),
  solid(
    blue,
    'M12 1.5A1.5 1.5 0 0 1 13.5 3v.6a6.5 6.5 0 0 1 5 6.4v3.2l1.7 2.7a1.4 1.4 0 0 1-1.2 2.1H5a1.4 1.4 0 0 1-1.2-2.1l1.7-2.7V10a6.5 6.5 0 0 1 5-6.4V3A1.5 1.5 0 0 1 12 1.5z',
  ),
]
