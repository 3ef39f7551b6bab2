let gap = Date.now() - performance.now()
let asleep = 0

/**
 * Milliseconds on a clock that can't be set back, for countdowns and throttles. `performance.now()` is such a
 * clock, but it stops while the device sleeps: the time it has missed is taken from `Date.now()`.
 */
export function now() {
  const awake = performance.now()
  const change = Date.now() - awake - gap
  // Smaller differences come from the system, which corrects its time in small steps.
  if (Math.abs(change) > 1000) {
    gap += change
    asleep += Math.max(0, change)
  }
  return awake + asleep
}
