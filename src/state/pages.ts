import type { Accepted } from '@/api/reply'
import type { Callbacks, RequestRow } from './request'
import { RequestStatus, type RootState, type SliceName } from './slices'
import type { ActionType } from './types'

/** A list that comes in pages. Beside `getX(question)` it makes `getXMore()`, which fetches the next page of the held list. */
export interface PagedRow<S, P, D> extends Omit<RequestRow<S, P, D>, 'keep' | 'once' | 'busy' | 'outcome'> {
  more: ActionType
  statusMore?: keyof S
  /** The next page, as the slice holds it; nothing or 0 when there is none. */
  next(slice: S): unknown
  /** With `isMore` the answer goes on with the held list, else it replaces it. */
  keep(reply: Accepted<D>, slice: S, payload: P, isMore: boolean): Partial<S>
}

const withoutCallbacks = ({ cb, onStart, onDone, onProgress, signal, isSilent, ...question }: Callbacks) =>
  question

/**
 * The two requests of a paged list. The next page belongs to the question that the held list answers, whatever has been
 * asked or refused since; one page is asked for at a time, and a new first page ends the wait for an older next one.
 */
export function pagesOf(row: PagedRow<any, any, any>, key: SliceName): RequestRow<any, any, any>[] {
  const { more, statusMore, next, keep, ...common } = row
  const send = async (payload: unknown, root: RootState) => row.send?.(payload, root)
  let answered: object | undefined
  return [
    {
      ...common,
      resets: statusMore ? { [statusMore]: '' } : {},
      send: async (payload, root) => ({ page: 1, ...(await send(payload, root)) }),
      keep(reply, slice, payload) {
        const kept = keep(reply, slice, payload, false)
        // An answer of which the slice keeps nothing is a screen's own, and leaves the held list its question.
        if (Object.keys(kept).length) answered = withoutCallbacks(payload)
        return kept
      },
    },
    {
      ...common,
      type: more,
      status: statusMore,
      timing: { ...row.timing, cancelTypes: [...(row.timing?.cancelTypes ?? []), row.type] },
      guard(payload, root) {
        const slice: any = root[key]
        const page = next(slice)
        const isBusy = [row.status, statusMore].some(
          (field) => field && slice[field] === RequestStatus.LOADING,
        )
        return !!page && !!answered && !isBusy && { type: more, payload: { ...answered, ...payload, page } }
      },
      send: async (payload, root) => ({ ...(await send(payload, root)), page: payload.page }),
      keep: (reply, slice, payload) => keep(reply, slice, payload, true),
    },
  ]
}
