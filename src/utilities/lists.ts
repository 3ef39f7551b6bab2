/** The first element whose key field has this value, as a text or a number, with its position as `index`. */
export function findBy<Item extends object>(
  value: string | number | null | undefined,
  list: readonly Item[] | null | undefined,
  key: keyof Item = 'id' as keyof Item,
) {
  if (value == null || !list) return null
  const index = list.findIndex((item) => String(item[key]) === String(value))
  // A copy, since the list may be the store's.
  return index < 0 ? null : { ...list[index]!, index }
}

/** The first element for each value of the key field. */
export function getUnique<Item>(list: readonly Item[], key: keyof Item) {
  const seen = new Set<unknown>()
  return list.filter((item) => !seen.has(item[key]) && seen.add(item[key]))
}

const splitAt = <Item>(list: readonly Item[], groups: number, start: (group: number) => number) =>
  Array.from({ length: groups }, (_, i) => list.slice(start(i), start(i + 1)))

/** Cuts a list into rows of that length; the last one may be shorter. */
export const inRows = <Item>(list: readonly Item[], length: number) =>
  splitAt(list, Math.ceil(list.length / length), (i) => i * length)

export const pairArray = <Item>(list: readonly Item[] = []) => inRows(list, 2)

/** Cuts a list into groups of nearly the same length, the longer ones first and none of them empty. */
export function splitUp<Item>(list: readonly Item[], groups: number) {
  const base = Math.floor(list.length / groups)
  const extra = list.length % groups
  return splitAt(list, Math.min(groups, list.length), (i) => i * base + Math.min(i, extra))
}

/** Turns a table of functions into one that calls the entry of a key, or the default entry. */
export const switchFn =
  <Result>(table: Readonly<Record<string, () => Result>>, defaultKey = '_default') =>
  (key?: string | number): Result | undefined =>
    table[key !== undefined && Object.hasOwn(table, key) ? key : defaultKey]?.()
