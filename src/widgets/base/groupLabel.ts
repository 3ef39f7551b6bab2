/** Not needed on phones: their screen readers read a box from its beginning, and so its title first. */
export const groupLabel = (_name?: string) => ({})
