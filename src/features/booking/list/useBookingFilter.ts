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

interface Labels {
  status?: string
  experience?: string
}

export type BookingFilter<Item> = ReturnType<typeof useBookingFilter<Item, Partial<Page>>>

/**
 * A list of bookings or complaints, with a filter for the status and one for the experience. `options` loads
 * the experiences to choose from, if nothing else does.
 */
export function useBookingFilter<Item, Data extends Partial<Page>>(
  start: {
    filter: Filter
    labels: Labels
    /** The screen shows stored rows until the answer comes, so a failure needs no error message. */
    isStored?: boolean
  },
  ask: (question: ListQuestion & Callbacks<Data>, isMore: boolean) => Action,
  /** Gives the rows of an answer; a text is the heading of the rows below it. */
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
  function choose(change: Filter, label: Labels) {
    const next = { ...filter, ...change }
    setFilter(next)
    setLabels({ ...labels, ...label })
    list.clear()
    load(next)
  }
  useDidMount(() => load(filter, start.isStored))
  // New orders may arrive, and others be paid or decided, while another screen is open above.
  useReturn(refresh)

  return {
    ...list,
    filter,
    labels,
    /** Loads the shown rows again, without moving the list or showing an error. */
    refresh,
    pull: () => load(),
    setStatus: ({ status, text }: { status: string; text: string }) => choose({ status }, { status: text }),
    setExperience: ({ experience_id, name: experience }: BookedExperienceOption) =>
      choose({ experienceId: experience_id }, { experience }),
  }
}
