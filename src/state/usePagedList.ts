import { useRef, useState } from 'react'
import { useDispatch } from 'react-redux'
import type { Action } from 'redux'
import { isAccepted, type Reply } from '../api/reply'
import type { Callbacks } from './feature'

interface Page {
  next_page?: number
  total?: number
}

const empty = { next: 0, total: 0, isLoading: false, isLoadingMore: false, hasFailed: false, isLoaded: false }

/**
 * A list that a screen holds itself: `load` asks for its first page, `more` for the next one, one at a time. An answer
 * to an older question never lands in a newer list.
 */
export function usePagedList<Item, Data extends Page, Params extends { page?: number }>(
  ask: (params: Params, callbacks: Callbacks<Data>, isMore: boolean) => Action,
  itemsOf: (data: Data) => Item[] | undefined,
) {
  const dispatch = useDispatch()
  const [list, setList] = useState({ ...empty, items: [] as Item[] })
  const question = useRef(0)
  const asked = useRef<Params>(undefined)

  function send(params: Params, isMore: boolean) {
    const mine = ++question.current
    const isNewest = () => mine === question.current
    let hasAnswer = false
    setList((now) => ({ ...now, hasFailed: false, [isMore ? 'isLoadingMore' : 'isLoading']: true }))
    const callbacks: Callbacks<Data> = {
      cb(reply: Reply<Data>) {
        if (!isNewest() || !isAccepted(reply) || !reply.data) return
        hasAnswer = true
        const { next_page, total = 0 } = reply.data
        const items = itemsOf(reply.data) ?? []
        setList((now) => ({
          ...empty,
          isLoaded: true,
          items: isMore ? [...now.items, ...items] : items,
          next: next_page || 0,
          total,
        }))
      },
      onDone() {
        if (isNewest() && !hasAnswer)
          setList((now) => ({ ...now, isLoading: false, isLoadingMore: false, hasFailed: true }))
      },
    }
    dispatch(ask(params, callbacks, isMore))
  }

  return {
    ...list,
    setItems: (change: (items: Item[]) => Item[]) => setList((now) => ({ ...now, items: change(now.items) })),
    load(params: Params) {
      asked.current = params
      send({ ...params, page: 1 }, false)
    },
    more() {
      if (asked.current && list.next && !list.isLoading && !list.isLoadingMore)
        send({ ...asked.current, page: list.next }, true)
    },
  }
}
