import { isAccepted, type Page } from '@/api/reply'
import { paginationLimit as limit } from '@/state/heldList'
import type { Callbacks } from '@/state/request'

/** The position of a page's first row: for these lists the server expects that instead of a page number. */
export const rowOf = (page = 1) => (page - 1) * limit

/** Tells `usePagedList` which page follows: the server only says how many rows there are. */
export const counted = <Data>(
  { cb, ...callbacks }: Callbacks<Data & Partial<Page>>,
  page: number | undefined = 1,
  totalOf: (data: Data) => number | undefined,
): Callbacks<Data> => ({
  ...callbacks,
  cb(reply) {
    if (!isAccepted(reply) || !reply.data) return cb?.(reply as never)
    const total = totalOf(reply.data) ?? 0
    cb?.({ ...reply, data: { ...reply.data, total, next_page: rowOf(page + 1) < total ? page + 1 : 0 } })
  },
})
