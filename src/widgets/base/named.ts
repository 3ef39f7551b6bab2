/** Phones read a box from its beginning. */
export const named = (_name?: string) => ({})
