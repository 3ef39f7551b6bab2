/** A ring of equal segments in a square, clockwise from the top. All lengths are in the unit of `side`. */
interface Ring {
  side: number
  count: number
}

const turn = 2 * Math.PI
/** Between two neighbours, in radians. */
const gap = 0.01

const outer = ({ side }: Ring) => side / 2
const inner = ({ side }: Ring) => side / 6

const at = ({ side }: Ring, radius: number, angle: number) => ({
  x: side / 2 + radius * Math.sin(angle),
  y: side / 2 - radius * Math.cos(angle),
})

/** The middle of a segment. */
export const middleOf = (ring: Ring, index: number) =>
  at(ring, ring.side / 3, ((index + 0.5) / ring.count) * turn)

/** The outline of a segment; a single one is the whole ring. */
export function segmentPath(ring: Ring, index: number) {
  const isWhole = ring.count === 1
  const trim = isWhole ? 0 : gap / 2
  const start = (index / ring.count) * turn + trim
  const end = ((index + 1) / ring.count) * turn - trim
  const middle = (start + end) / 2
  const point = (radius: number, angle: number) => {
    const { x, y } = at(ring, radius, angle)
    return `${x.toFixed(2)} ${y.toFixed(2)}`
  }
  // In two halves, since an arc cannot end where it starts.
  const arc = (radius: number, sweep: 0 | 1, ...angles: number[]) =>
    angles.map((angle) => `A${radius} ${radius} 0 0 ${sweep} ${point(radius, angle)}`).join('')
  return [
    `M${point(outer(ring), start)}${arc(outer(ring), 1, middle, end)}`,
    `${isWhole ? 'ZM' : 'L'}${point(inner(ring), end)}${arc(inner(ring), 0, middle, start)}Z`,
  ].join('')
}

/** The index of the segment under a finger, if there is one. */
export function segmentAt(ring: Ring, x: number, y: number) {
  const right = x - ring.side / 2
  const up = ring.side / 2 - y
  const radius = Math.hypot(right, up)
  if (radius < inner(ring) || radius > outer(ring)) return undefined
  return Math.floor((((Math.atan2(right, up) + turn) % turn) / turn) * ring.count)
}
