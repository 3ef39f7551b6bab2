/**
 * The newer array functions that the JavaScript engine of phones has. Others are missing there, like
 * `toSorted`: `e2e/phone/engine.ts` lists them.
 */
interface ReadonlyArray<T> {
  findLast<S extends T>(check: (value: T, index: number, array: readonly T[]) => value is S): S | undefined
  findLast(check: (value: T, index: number, array: readonly T[]) => unknown): T | undefined
  findLastIndex(check: (value: T, index: number, array: readonly T[]) => unknown): number
  toReversed(): T[]
}

interface Array<T> {
  findLast<S extends T>(check: (value: T, index: number, array: T[]) => value is S): S | undefined
  findLast(check: (value: T, index: number, array: T[]) => unknown): T | undefined
  findLastIndex(check: (value: T, index: number, array: T[]) => unknown): number
  toReversed(): T[]
}
