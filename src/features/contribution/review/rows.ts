import { isAccepted, type Page } from '@/api/reply'
import { paginationLimit as limit } from '@/state/heldList'
import type { Callbacks } from '@/state/request'

/** For these lists the server expects the position of a page's first row, not the page's number. */
export const firstRowOf = (page = 1) => (page - 1) * limit

/** `usePagedList` needs the next page's number; the server only says how many rows there are. */
export const withNextPage = <Data>(
  { cb, ...callbacks }: Callbacks<Data & Partial<Page>>,
  page: number | undefined = 1,
  totalOf: (data: Data) => number | undefined,
): Callbacks<Data> => ({
  ...callbacks,
  cb(reply) {
    if (!isAccepted(reply) || !reply.data) return cb?.(reply as never)
    const total = totalOf(reply.data) ?? 0
    cb?.({ ...reply, data: { ...reply.data, total, next_page: firstRowOf(page + 1) < total ? page + 1 : 0 } })
  },
})
