/**
 * Of the newer array functions the engine of phones has these; `toSorted` and `Array.fromAsync`, for two, it has not.
 * `e2e/phone/engine.ts` lists what it lacks.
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
