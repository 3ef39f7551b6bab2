import { useRef, useState } from 'react'
import { useDispatch } from 'react-redux'
import type { Action } from 'redux'
import { isAccepted, type Page, type Reply } from '../api/reply'
import type { Callbacks } from './feature'

const empty = {
  next: 0,
  total: 0,
  isLoading: false,
  isLoadingMore: false,
  hasFailed: false,
  hasFailedMore: false,
  isLoaded: false,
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
  const [list, setList] = useState({
    ...empty,
    items: [] as Item[],
    params: undefined as Params | undefined,
    /** The answer with the first page: it may tell more than its items. */
    first: undefined as Data | undefined,
  })
  const question = useRef(0)
  const asked = useRef<Params>(undefined)

  function send(params: Params, isMore: boolean) {
    const mine = ++question.current
    const isNewest = () => mine === question.current
    let hasAnswer = false
    const begin = () => {
      if (isNewest())
        setList((now) => ({
          ...now,
          hasFailed: false,
          hasFailedMore: false,
          // That there was nothing may no longer be true.
          isLoaded: now.isLoaded && now.items.length > 0,
          [isMore ? 'isLoadingMore' : 'isLoading']: true,
        }))
    }
    const callbacks: Callbacks<Data> = {
      // The error panel sends the same request again.
      onStart: begin,
      cb(reply: Reply<Data>) {
        if (!isNewest() || !isAccepted(reply) || !reply.data) return
        hasAnswer = true
        const { next_page, total = 0 } = reply.data
        const items = itemsOf(reply.data) ?? []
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
        if (isNewest() && !hasAnswer)
          setList((now) => ({
            ...now,
            isLoading: false,
            isLoadingMore: false,
            [isMore ? 'hasFailedMore' : 'hasFailed']: true,
          }))
      },
    }
    begin()
    dispatch(ask(params, callbacks, isMore))
  }

  return {
    /** With the question that it answers as `params`: that of a refused one never leads its next page astray. */
    ...list,
    /** The first page has come, or will not. */
    isAnswered: list.isLoaded || list.hasFailed,
    setItems: (change: (items: Item[]) => Item[]) =>
      setList((now) => {
        const items = change(now.items)
        return items === now.items ? now : { ...now, items }
      }),
    /** The page takes the place of what is there. */
    load(params: Params, page = 1) {
      asked.current = { ...params, page }
      send(asked.current, false)
    },
    /** Asks for the first page again, with the question that was not answered. */
    retry() {
      if (asked.current) send(asked.current, false)
    },
    /** For a question whose old answer must not stay meanwhile. */
    clear: () => setList({ ...empty, items: [], params: undefined, first: undefined }),
    more(fields?: Partial<Params>) {
      if (list.params && list.next && !list.isLoading && !list.isLoadingMore)
        send({ ...list.params, ...fields, page: list.next }, true)
    },
  }
}
