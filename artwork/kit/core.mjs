// Shapes as SVG text. Every length is in points as shown on the phone; the renderer makes the pixels.
// Light comes from the upper left, so `lit` leaves the shade on the lower right of a shape.

const defs = new Map()

const round = (n) => Math.round(n * 100) / 100

const define = (make) => {
  const id = `d${defs.size}`
  defs.set(id, make(id))
  return id
}

/** The whole picture as SVG text. `draw` gets the size and returns shapes. */
export const svg = (width, height, draw) => {
  const body = [draw(width, height)].flat(9).join('')
  const used = new Set(Array.from(body.matchAll(/url\(#(d\d+)\)/g), ([, id]) => defs.get(id)))
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${width} ${height}"><defs>${[...used].join('')}</defs>${body}</svg>`
}

/** Shapes moved, scaled, turned or mirrored together: `at({ x, y, size, turn, flip, fade }, shapes)`. */
export const at = ({ x = 0, y = 0, size = 1, turn = 0, flip = false, fade = 1 }, ...shapes) =>
  `<g transform="translate(${round(x)} ${round(y)}) rotate(${turn}) scale(${flip ? -size : size} ${size})"${
    fade < 1 ? ` opacity="${fade}"` : ''
  }>${shapes.flat(9).join('')}</g>`

export const path = (d, fill, fade = 1) =>
  `<path d="${d}" fill="${fill}"${fade < 1 ? ` opacity="${fade}"` : ''}/>`

/** `dash` leaves gaps: '0 9' makes dots. */
export const line = (d, colour, width, fade = 1, dash = '') =>
  `<path d="${d}" fill="none" stroke="${colour}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round"${
    fade < 1 ? ` opacity="${fade}"` : ''
  }${dash ? ` stroke-dasharray="${dash}"` : ''}/>`

// Outlines, to be handed to `path`, `lit` or `within`.

export const oval = (x, y, rx, ry = rx) =>
  `M${round(x - rx)} ${round(y)}a${rx} ${ry} 0 1 0 ${rx * 2} 0a${rx} ${ry} 0 1 0 ${-rx * 2} 0Z`

export const box = (x, y, w, h, r = 0) => {
  const q = Math.min(r, w / 2, h / 2)
  return `M${x + q} ${y}h${w - 2 * q}q${q} 0 ${q} ${q}v${h - 2 * q}q0 ${q} ${-q} ${q}h${2 * q - w}q${-q} 0 ${-q} ${-q}v${2 * q - h}q0 ${-q} ${q} ${-q}Z`
}

export const polygon = (...points) => `M${points.map((p) => p.join(' ')).join('L')}Z`

/** Points are written as '0 0, 10 20' or given as [[0, 0], [10, 20]]. */
export const points = (given) =>
  typeof given === 'string' ? given.split(',').map((point) => point.trim().split(' ').map(Number)) : given

/** A soft outline through the points, closed unless `open`: the way to draw anything grown or worn. */
export const soft = (through, { open = false, tension = 1 } = {}) => {
  const way = points(through)
  const n = way.length
  const p = (i) => (open ? way[Math.max(0, Math.min(n - 1, i))] : way[(i + n) % n])
  const k = tension / 6
  let d = `M${p(0).map(round).join(' ')}`
  for (let i = 0; i < (open ? n - 1 : n); i++) {
    const [a, b, c, e] = [p(i - 1), p(i), p(i + 1), p(i + 2)]
    const first = [b[0] + (c[0] - a[0]) * k, b[1] + (c[1] - a[1]) * k]
    const second = [c[0] - (e[0] - b[0]) * k, c[1] - (e[1] - b[1]) * k]
    d += `C${[...first, ...second, ...c].map(round).join(' ')}`
  }
  return open ? d : `${d}Z`
}

/** Ground under a soft ridge through the points, filled down to `bottom`. */
export const ridge = (through, bottom) => {
  const way = points(through)
  return `${soft(way, { open: true })}L${way.at(-1)[0]} ${bottom}L${way[0][0]} ${bottom}Z`
}

/** Only what lies inside the outline `d`. */
export const within = (d, ...shapes) => {
  const id = define((name) => `<clipPath id="${name}"><path d="${d}"/></clipPath>`)
  return `<g clip-path="url(#${id})">${shapes.flat(9).join('')}</g>`
}

/** A shape with its shaded side: the light part is the same outline, shifted towards the light. */
export const lit = (d, colour, shade, depth = 4) => [
  path(d, shade),
  within(d, `<path d="${d}" fill="${colour}" transform="translate(${-depth} ${round(-depth * 0.6)})"/>`),
]

/** A fill that runs from the first colour to the last, downwards (`turn` 90: to the right). */
export const blend = (colours, turn = 0) => {
  const a = (turn * Math.PI) / 180
  const stops = colours.map((colour, i) => {
    const [tone, fade = 1] = [colour].flat()
    return `<stop offset="${round(i / (colours.length - 1))}" stop-color="${tone}" stop-opacity="${fade}"/>`
  })
  const id = define(
    (name) =>
      `<linearGradient id="${name}" x1="0" y1="0" x2="${round(Math.sin(a))}" y2="${round(Math.cos(a))}">${stops.join('')}</linearGradient>`,
  )
  return `url(#${id})`
}

/** A glow: from the colour in the middle to nothing at the edge. */
export const glow = (x, y, r, colour, strength = 0.6) => {
  const id = define(
    (name) =>
      `<radialGradient id="${name}"><stop stop-color="${colour}" stop-opacity="${strength}"/><stop offset="1" stop-color="${colour}" stop-opacity="0"/></radialGradient>`,
  )
  return path(oval(x, y, r), `url(#${id})`)
}

/** Repeatable chance, so that a picture comes out the same every time: `const r = chance(3); r(min, max)`. */
export const chance = (seed) => {
  let state = seed * 2654435761
  return (min = 0, max = 1) => {
    state = (Math.imul(state ^ (state >>> 15), 0x2c1b3c6d) + 0x9e3779b9) >>> 0
    return min + (((state ^ (state >>> 13)) >>> 0) / 4294967296) * (max - min)
  }
}

export const times = (n, make) => Array.from({ length: n }, (_, i) => make(i))
