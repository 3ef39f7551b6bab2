const resets: (() => void)[] = []

/** Experiences and slots that a business adds have higher ids than this, those of the seed lower ones. */
export const lastSeededId = 1_000_000

/** State that one domain keeps; `resetWorld` brings it back to its seed. */
export function seeded<T extends object>(seed: () => T): T {
  const state = seed()
  resets.push(() => {
    for (const key of Object.keys(state)) delete state[key as keyof T]
    Object.assign(state, seed())
  })
  return state
}

let ahead = 0

/** The world's clock, in milliseconds. */
export const now = () => Date.now() + ahead

/** Moves the world's clock forward, so that deadlines pass. */
export function passTime(minutes: number) {
  ahead += minutes * 60_000
}

const events: (() => void)[] = []

/** Registers what happens by itself as time passes, such as a missed deadline. It runs before each answer. */
export const asTimePasses = (happen: () => void) => events.push(happen)

export function catchUp() {
  for (const happen of events) happen()
}

export function resetWorld() {
  ahead = 0
  for (const reset of resets) reset()
  catchUp()
}
