import { useState } from 'react'
import { useRefocus } from '@/navigation/useRefocus'
import type { RootState, Status } from '@/state/slices'
import { useLoadState } from '@/state/useLoadState'
import { useDidMount } from '@/utilities/hooks'
import type { BookedExperienceOption } from './records'

interface Filter {
  status?: string
  experienceId: BookedExperienceOption['experience_id']
}

interface Words {
  status?: string
  experience: string
}

/** Whose question each held list answers. */
const holders: Record<string, object> = {}

/** Something in a held list has changed: it is fetched anew once its screen is in front again. */
export const outdate = (list: string) => void delete holders[list]

/** A list that a slice holds, and how its requests stand. */
interface Held {
  list: string
  status(root: RootState): Status
  statusMore(root: RootState): Status
  more(): void
}

export type BookingFilter = ReturnType<typeof useBookingFilter>

/**
 * The status and the experience that a held list of bookings is narrowed to. `ask` fetches it, and calls back once the
 * slice has it.
 */
export function useBookingFilter(
  start: { filter: Filter; labels: Words },
  { list, status, statusMore, more }: Held,
  ask: (filter: Filter, onAnswer: () => void) => void,
) {
  const [filter, setFilter] = useState(start.filter)
  const [labels, setLabels] = useState(start.labels)
  // The slice may still hold what was asked for with another filter.
  const [answered, setAnswered] = useState<Filter>()

  const [self] = useState({})
  function refresh(asked = filter) {
    if (holders[list] !== self) setAnswered(undefined)
    holders[list] = self
    ask(asked, () => setAnswered(asked))
  }
  function choose(change: Partial<Filter>, label: Partial<Words>) {
    const next = { ...filter, ...change }
    setFilter(next)
    setLabels({ ...labels, ...label })
    refresh(next)
  }
  useDidMount(() => refresh())

  // A push message may open the list once more above this one.
  useRefocus(() => {
    if (holders[list] !== self) refresh()
  })

  const isAnswered = answered === filter
  const load = useLoadState(status, () => refresh())
  return {
    filter,
    labels,
    isAnswered,
    isRefreshing: load.isLoading && isAnswered,
    load: { ...load, isLoaded: isAnswered },
    nextPage: useLoadState(statusMore, more),
    more,
    refresh: () => refresh(),
    setStatus: ({ status, text }: { status: string; text: string }) => choose({ status }, { status: text }),
    setExperience: ({ experience_id, name: experience }: BookedExperienceOption) =>
      choose({ experienceId: experience_id }, { experience }),
  }
}
