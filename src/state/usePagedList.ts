import { useRef, useState } from 'react'
import { useDispatch } from 'react-redux'
import type { Action } from 'redux'
import { isAccepted, type Page, type Reply } from '@/api/reply'
import type { Callbacks } from './request'

type Part = 'first' | 'next'

const empty = {
  next: 0,
  total: 0,
  isLoaded: false,
  /** Which page is loading, and which one could not be loaded. */
  running: undefined as Part | undefined,
  failed: undefined as Part | undefined,
}

/**
 * A list in pages that belongs to one screen, not to a slice. `load` asks for the first page, `more` for the
 * next one, one at a time. A late response to an older request never gets into a newer list.
 */
export function usePagedList<Item, Data extends Partial<Page>, Params extends { page?: number }>(
  ask: (params: Params, callbacks: Callbacks<Data>, isMore: boolean) => Action,
  itemsOf: (data: Data) => Item[] | undefined,
) {
  const dispatch = useDispatch()
  const [{ running, failed, ...list }, setList] = useState({
    ...empty,
    items: [] as Item[],
    params: undefined as Params | undefined,
    /** The response with the first page, which may contain more than the items, such as a summary. */
    first: undefined as Data | undefined,
  })
  const question = useRef(0)
  const asked = useRef<Params>(undefined)
  /** Set during a `refresh`, which may change the number of the next page: `more` waits for its end. */
  const refreshing = useRef<{ wantsMore: boolean }>(undefined)

  function send(params: Params, part: Part, isSilent?: boolean) {
    refreshing.current = undefined
    const mine = ++question.current
    const isNewest = () => mine === question.current
    let hasAnswer = false
    const begin = () => {
      if (!isNewest()) return
      // An empty list may get items now: until then the screen must not say that there are none.
      setList((now) => ({
        ...now,
        running: part,
        failed: undefined,
        isLoaded: now.isLoaded && now.items.length > 0,
      }))
    }
    const callbacks: Callbacks<Data> = {
      isSilent,
      // Also runs when "Try Again" on the error panel sends the request again.
      onStart: begin,
      cb(reply: Reply<Data>) {
        if (!isNewest() || !isAccepted(reply) || !reply.data) return
        hasAnswer = true
        const { next_page, total = 0 } = reply.data
        const items = itemsOf(reply.data) ?? []
        const isMore = part === 'next'
        setList((now) => ({
          ...empty,
          isLoaded: true,
          params,
          first: isMore ? now.first : reply.data,
          items: isMore ? [...now.items, ...items] : items,
          next: next_page || 0,
          total,
        }))
      },
      onDone() {
        if (isNewest() && !hasAnswer) setList((now) => ({ ...now, running: undefined, failed: part }))
      },
    }
    begin()
    dispatch(ask(params, callbacks, part === 'next'))
  }

  function more(fields?: Partial<Params>) {
    if (refreshing.current) refreshing.current.wantsMore = true
    else if (list.params && list.next && !running)
      send({ ...list.params, ...fields, page: list.next }, 'next')
  }

  /**
   * Loads all shown pages again and replaces them together, so that the list keeps its place. If that fails,
   * the old pages stay and no error is shown: the user has not asked for it.
   */
  function refresh() {
    const { params, items: shown } = list
    if (running === 'first') return
    if (!params) return retry(true)
    const mine = ++question.current
    refreshing.current = { wantsMore: running === 'next' || !!refreshing.current?.wantsMore }
    const end = (next: number) => {
      const wantsMore = refreshing.current?.wantsMore
      refreshing.current = undefined
      if (wantsMore && next) send({ ...params, page: next }, 'next')
    }
    const fresh: Item[] = []
    const askPage = (page: number, first?: Data) => {
      let hasAnswer = false
      const cb = (reply: Reply<Data>) => {
        if (mine !== question.current || !isAccepted(reply) || !reply.data) return
        hasAnswer = true
        fresh.push(...(itemsOf(reply.data) ?? []))
        const { next_page: next = 0, total = 0 } = reply.data
        if (next && fresh.length < shown.length) return askPage(next, first ?? reply.data)
        setList({ ...empty, isLoaded: true, params, first: first ?? reply.data, items: fresh, next, total })
        end(next)
      }
      const onDone = () => {
        if (!hasAnswer && mine === question.current) end(list.next)
      }
      dispatch(ask({ ...params, page }, { cb, onDone, isSilent: true }, page > 1))
    }
    // Begins at the page that `load` asked for; `params.page` is the one that came last.
    askPage(asked.current?.page ?? 1)
  }

  /** Repeats the last `load`. */
  function retry(isSilent?: boolean) {
    if (asked.current) send(asked.current, 'first', isSilent)
  }

  return {
    /** `params` are those of the shown items, which `more` needs: a `load` that fails doesn't change them. */
    ...list,
    isLoading: running === 'first',
    hasFailed: failed === 'first',
    nextPage: { isLoading: running === 'next', hasFailed: failed === 'next', retry: () => more() },
    setItems: (change: (items: Item[]) => Item[]) =>
      setList((now) => {
        const items = change(now.items)
        return items === now.items ? now : { ...now, items }
      }),
    /** Replaces the list. `isSilent` keeps the error panel closed, for screens with stored items to show. */
    load(params: Params, { page = 1, isSilent }: { page?: number; isSilent?: boolean } = {}) {
      asked.current = { ...params, page }
      send(asked.current, 'first', isSilent)
    },
    retry: () => retry(),
    refresh,
    /** For a new question, if the old items must not show until its response comes. */
    clear: () => setList({ ...empty, items: [], params: undefined, first: undefined }),
    more,
  }
}
