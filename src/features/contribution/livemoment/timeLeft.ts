const two = (count: number) => String(count).padStart(2, '0')

/** Hours and minutes until then, "03:07", without whole days; nothing once it has passed. Both in Unix seconds. */
export function timeLeft(end: number, now = Math.floor(Date.now() / 1000)) {
  const minutes = Math.floor((end - now) / 60)
  return minutes < 0 ? '' : `${two(Math.floor(minutes / 60) % 24)}:${two(minutes % 60)}`
}
