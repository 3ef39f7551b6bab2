import { useState } from 'react'
import { useDispatch } from 'react-redux'
import type { Action } from 'redux'
import type { Page } from '@/api/reply'
import { useReturn } from '@/navigation/useRefocus'
import type { Callbacks } from '@/state/request'
import { usePagedList } from '@/state/usePagedList'
import { useDidMount } from '@/utilities/hooks'
import type { BookedExperienceOption } from '../records'
import type { Filter, ListQuestion } from './listFilter'

interface Words {
  status?: string
  experience?: string
}

export type BookingFilter<Item> = ReturnType<typeof useBookingFilter<Item, Partial<Page>>>

/**
 * A list of bookings, or of what is said about them, and the status and the experience that it is narrowed to.
 * `options` asks for the experiences there are to choose from, if nothing else has.
 */
export function useBookingFilter<Item, Data extends Partial<Page>>(
  start: {
    filter: Filter
    labels: Words
    /** The screen shows what is stored until there is an answer: nobody needs to be told that none comes. */
    isStored?: boolean
  },
  ask: (question: ListQuestion & Callbacks<Data>, isMore: boolean) => Action,
  /** Texts are the headings of what follows them. */
  rowsOf: (data: Data) => (Item | string)[] | undefined,
  options?: (callbacks: Callbacks) => Action,
) {
  const dispatch = useDispatch()
  const [filter, setFilter] = useState(start.filter)
  const [labels, setLabels] = useState(start.labels)
  const { refresh, ...list } = usePagedList<Item | string, Data, ListQuestion>(
    (question, callbacks, isMore) => ask({ ...question, ...callbacks }, isMore),
    rowsOf,
  )

  function load(asked = filter, isSilent?: boolean) {
    list.load({ filter: asked }, { isSilent })
    if (options) dispatch(options({ isSilent }))
  }
  function choose(change: Filter, label: Words) {
    const next = { ...filter, ...change }
    setFilter(next)
    setLabels({ ...labels, ...label })
    list.clear()
    load(next)
  }
  useDidMount(() => load(filter, start.isStored))
  // Orders come in, are paid and decided while other screens lie above.
  useReturn(refresh)

  return {
    ...list,
    filter,
    labels,
    /** Asks anew without a word: the list keeps its place. */
    refresh,
    pull: () => load(),
    setStatus: ({ status, text }: { status: string; text: string }) => choose({ status }, { status: text }),
    setExperience: ({ experience_id, name: experience }: BookedExperienceOption) =>
      choose({ experienceId: experience_id }, { experience }),
  }
}
