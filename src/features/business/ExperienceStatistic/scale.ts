type Point = [time: number, value: number]

interface Box {
  left: number
  right: number
  top: number
  bottom: number
}

/** Rounds up to 1, 2 or 5 with zeros behind it. */
function roundStep(step: number) {
  const unit = 10 ** Math.floor(Math.log10(step))
  return [1, 2, 5, 10].map((times) => times * unit).find((each) => each >= step)!
}

const parts = 4

/** The scale of a chart: where each point lies in its box, and the labels of its axes. */
export function scaleOf(points: Point[], { left, right, top, bottom }: Box) {
  const times = points.map(([time]) => time)
  const values = points.map(([, value]) => value)
  const [first, last] = [Math.min(...times), Math.max(...times)]
  const lowest = Math.min(0, ...values)
  // All figures are whole numbers, so the axis needs no steps below 1.
  const step = Math.max(1, roundStep((Math.max(1, ...values) - lowest) / parts))
  const floor = Math.floor(lowest / step) * step
  const count = Math.ceil((Math.max(1, ...values) - floor) / step)
  const x = (time: number) =>
    last > first ? left + ((time - first) / (last - first)) * (right - left) : (left + right) / 2
  const y = (value: number) => bottom - ((value - floor) / (count * step)) * (bottom - top)
  const known = [...new Set(times)].sort((a, b) => a - b)
  // Labels are counted from the end, but skip the last of many days, whose label would be cut off.
  const every = Math.ceil(known.length / parts)
  const days = known.filter((_, i) => (known.length - 1 - i) % every === Math.min(1, every - 1))
  return { x, y, days, ticks: Array.from({ length: count + 1 }, (_, i) => floor + i * step) }
}

/** The time of the point nearest to a horizontal position. */
export const nearest = (points: Point[], x: (time: number) => number, position: number) =>
  points
    .map(([time]) => time)
    .reduce((best, time) => (Math.abs(x(time) - position) < Math.abs(x(best) - position) ? time : best))
