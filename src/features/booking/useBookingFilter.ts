import { useIsFocused } from '@react-navigation/native'
import { useEffect, useRef, useState } from 'react'
import { useDidMount } from '../../utilities/hooks'
import type { BookedExperienceOption } from './records'
import { useRefocus } from './useRefocus'

interface Filter {
  status?: string
  experienceId: BookedExperienceOption['experience_id']
}

interface Words {
  status?: string
  experience: string
}

/**
 * The status and the experience that a list of bookings is narrowed to. `ask` fetches what the slice then holds, with
 * `held`, a part of it that each answer replaces, and calls back once it has.
 */
export function useBookingFilter(
  start: { filter: Filter; labels: Words },
  held: object,
  ask: (filter: Filter, onAnswer: () => void) => void,
) {
  const [filter, setFilter] = useState(start.filter)
  const [labels, setLabels] = useState(start.labels)
  // The slice may still hold what was asked for with another filter.
  const [answered, setAnswered] = useState<Filter>()

  const refresh = (asked = filter) => ask(asked, () => setAnswered(asked))
  function choose(change: Partial<Filter>, label: Partial<Words>) {
    const next = { ...filter, ...change }
    setFilter(next)
    setLabels({ ...labels, ...label })
    refresh(next)
  }
  useDidMount(() => refresh())

  // A push message may open the list once more above this one.
  const isFocused = useIsFocused()
  const own = useRef(held)
  useRefocus(() => {
    if (own.current !== held) refresh()
  })
  useEffect(() => {
    if (isFocused) own.current = held
  }, [held])

  return {
    filter,
    labels,
    isAnswered: answered === filter,
    refresh: () => refresh(),
    setStatus: ({ status, text }: { status: string; text: string }) => choose({ status }, { status: text }),
    setExperience: ({ experience_id, name: experience }: BookedExperienceOption) =>
      choose({ experienceId: experience_id }, { experience }),
  }
}
