const two = (count: number) => String(count).padStart(2, '0')

/** The time until `end` as "03:07", without whole days; empty afterwards. Both are in Unix seconds. */
export function timeLeft(end: number, now = Math.floor(Date.now() / 1000)) {
  const minutes = Math.floor((end - now) / 60)
  return minutes < 0 ? '' : `${two(Math.floor(minutes / 60) % 24)}:${two(minutes % 60)}`
}
