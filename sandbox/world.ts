const resets: (() => void)[] = []

/** State that one domain keeps; `resetWorld` brings it back to its seed. */
export function seeded<T extends object>(seed: () => T): T {
  const state = seed()
  resets.push(() => {
    for (const key of Object.keys(state)) delete state[key as keyof T]
    Object.assign(state, seed())
  })
  return state
}

export function resetWorld() {
  for (const reset of resets) reset()
}
