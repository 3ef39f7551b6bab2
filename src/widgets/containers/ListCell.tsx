/** Not needed on phones: their screen readers read a list from top to bottom. */
export const ListCell = undefined
