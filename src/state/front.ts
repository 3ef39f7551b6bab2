/** Tells which screen is in front, and whether one is still open. The navigation sets it: it stands above the state. */
export const front = { current: (): unknown => undefined, isOpen: (_screen: unknown) => true }
