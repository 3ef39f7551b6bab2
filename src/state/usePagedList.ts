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
  /** Which page is on its way, and which one did not come. */
  running: undefined as Part | undefined,
  failed: undefined as Part | undefined,
}

/**
 * A list that a screen holds itself: `load` asks for its first page, `more` for the next one, one at a time. An answer
 * to an older question never lands in a newer list.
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
    /** The answer with the first page: it may tell more than its items. */
    first: undefined as Data | undefined,
  })
  const question = useRef(0)
  const asked = useRef<Params>(undefined)
  /** While the shown pages are asked for anew, nobody knows yet which one comes next: who wants it waits. */
  const refreshing = useRef<{ wantsMore: boolean }>(undefined)

  function send(params: Params, part: Part, isSilent?: boolean) {
    refreshing.current = undefined
    const mine = ++question.current
    const isNewest = () => mine === question.current
    let hasAnswer = false
    const begin = () => {
      if (!isNewest()) return
      // That there was nothing may no longer be true.
      setList((now) => ({
        ...now,
        running: part,
        failed: undefined,
        isLoaded: now.isLoaded && now.items.length > 0,
      }))
    }
    const callbacks: Callbacks<Data> = {
      isSilent,
      // The error panel sends the same request again.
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
   * Asks anew for all pages that are shown and replaces them at once, so that nobody loses the row he was reading. If that
   * fails, they stay without a word: nobody has asked.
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
    // The question of the list names the page that came last.
    askPage(asked.current?.page ?? 1)
  }

  /** Asks for the first page again, with the question that was not answered. */
  function retry(isSilent?: boolean) {
    if (asked.current) send(asked.current, 'first', isSilent)
  }

  return {
    /** With the question that it answers as `params`: that of a refused one never leads its next page astray. */
    ...list,
    isLoading: running === 'first',
    hasFailed: failed === 'first',
    nextPage: { isLoading: running === 'next', hasFailed: failed === 'next', retry: () => more() },
    setItems: (change: (items: Item[]) => Item[]) =>
      setList((now) => {
        const items = change(now.items)
        return items === now.items ? now : { ...now, items }
      }),
    /** The page takes the place of what is there. Silent where people can go on with what a slice has stored of it. */
    load(params: Params, { page = 1, isSilent }: { page?: number; isSilent?: boolean } = {}) {
      asked.current = { ...params, page }
      send(asked.current, 'first', isSilent)
    },
    retry: () => retry(),
    refresh,
    /** For a question whose old answer must not stay meanwhile. */
    clear: () => setList({ ...empty, items: [], params: undefined, first: undefined }),
    more,
  }
}
