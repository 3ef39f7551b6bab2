/** Phones read a list from top to bottom by themselves. */
export const ListCell = undefined
