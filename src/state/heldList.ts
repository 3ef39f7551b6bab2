import type { Page } from '@/api/reply'
import { RequestStatus, type Status } from './slices'

/** The page size of every list. */
export const paginationLimit = 20

/** A list that a slice holds, with the numbers of the page that was loaded last and of the next one. */
export interface HeldList<T> {
  meta: { page: number; nextPage: number; limit: number; totalItem: number }
  data: T[]
}

export const noList = <T>(): HeldList<T> => ({
  meta: { page: 0, nextPage: 0, limit: paginationLimit, totalItem: 0 },
  data: [],
})

export const heldList = <T>({ page, next_page, total }: Partial<Page> = {}, data: T[] = []): HeldList<T> => ({
  meta: { page: page ?? 1, nextPage: next_page ?? 0, limit: paginationLimit, totalItem: total ?? 0 },
  data,
})

/** Whether the next page can be asked for: one at a time, and not while the first one is on its way. */
export const hasNext = ({ meta }: HeldList<unknown>, ...running: Status[]) =>
  !!meta.nextPage && !running.includes(RequestStatus.LOADING)
