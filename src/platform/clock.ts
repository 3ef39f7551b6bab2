let gap = Date.now() - performance.now()
let asleep = 0

/**
 * Milliseconds on a clock that nobody can set back, for countdowns and throttles. The system's own one of that kind
 * stands still while the device sleeps: what it missed then is taken from the calendar's.
 */
export function now() {
  const awake = performance.now()
  const change = Date.now() - awake - gap
  // Less is the calendar's clock being put right, little by little.
  if (Math.abs(change) > 1000) {
    gap += change
    asleep += Math.max(0, change)
  }
  return awake + asleep
}
