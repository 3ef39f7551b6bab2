import dayjs from 'dayjs'
import { useState } from 'react'
import { useDispatch } from 'react-redux'
import type { OwnExperience } from '@/features/experience/records'
import { useSending } from '@/widgets/inputs/useSending'
import { businessAccount } from '../account/actions'
import type { Closing } from '../account/forms'
import type { BusinessHoliday } from '../records'

/** Times from the server stay texts, so that unchanged ones are sent back exactly as they came. */
export interface Range {
  started_at: Date | string
  ends_at: Date | string
  /** Added on this screen, and not saved yet. */
  isNew?: boolean
}

interface ClosedExperience {
  experience_id: number
  name: string
  holidays: Range[]
}

/** Lasts a whole day, so that people who change only the date close all of that day. */
function newRange(): Range {
  const tomorrow = dayjs().add(1, 'day')
  return {
    started_at: tomorrow.startOf('day').toDate(),
    ends_at: tomorrow.endOf('day').toDate(),
    isNew: true,
  }
}

const withoutNew = (closed: ClosedExperience): ClosedExperience => ({
  ...closed,
  holidays: closed.holidays.filter(({ isNew }) => !isNew),
})

const startOfDay = (time: Range['started_at']) => dayjs(time).startOf('day')

/** Moves the start. The end moves with it if the range lasts a single day or would end before it starts. */
function startingAt(started_at: Date, range: Range): Range {
  const days = startOfDay(started_at).diff(startOfDay(range.started_at), 'day')
  const isOneDay = dayjs(range.ends_at).isSame(range.started_at, 'day')
  const ends_at =
    days && (isOneDay || dayjs(started_at).isAfter(range.ends_at))
      ? dayjs(range.ends_at).add(days, 'day').toDate()
      : range.ends_at
  const isAfter = dayjs(ends_at).isAfter(started_at)
  return { ...range, started_at, ends_at: isAfter ? ends_at : dayjs(started_at).endOf('day').toDate() }
}

/** Adds, changes and removes the ranges of one list. */
export function editing(ranges: Range[], onChange: (next: Range[]) => void) {
  const replace = (at: number, next: Range) => onChange(ranges.map((range, i) => (i === at ? next : range)))
  return {
    ranges,
    add: () => onChange([...ranges, newRange()]),
    start: (at: number, time: Date) => replace(at, startingAt(time, ranges[at]!)),
    end: (at: number, ends_at: Date) => replace(at, { ...ranges[at]!, ends_at }),
    remove: (at: number) => onChange(ranges.filter((_, i) => i !== at)),
  }
}

export function useSetClosingTime(own: OwnExperience[], stored: BusinessHoliday[], onSaved: () => void) {
  const dispatch = useDispatch()
  const [isGeneral, setGeneral] = useState(!stored.length)
  const [closingTime, setClosingTime] = useState<Range[]>([])
  const [chosen, setChosen] = useState<ClosedExperience[]>(() =>
    stored.map((closed) => ({ ...closed, name: closed.name || closed.experience_name || '' })),
  )
  const [marked, setMarked] = useState(() => stored.map(({ experience_id }) => experience_id))
  /** The stored ranges that showed when "Apply to all businesses" was first ticked: ticking removes none. */
  const [kept, setKept] = useState<ClosedExperience[]>()
  const { isBusy, sending } = useSending()

  /** Saving replaces all stored closing times, so new ones for all experiences are added to those of each. */
  function closing(): Closing {
    if (!isGeneral) return { is_general: 0, body: chosen }
    if (!stored.length || !kept?.length) return { is_general: 1, body: closingTime }
    const ids = new Set([...kept, ...own].map(({ experience_id }) => experience_id))
    const holidaysOf = (id: number) => kept.find(({ experience_id }) => experience_id === id)?.holidays ?? []
    const body = [...ids].map((experience_id) => ({
      experience_id,
      holidays: [...holidaysOf(experience_id), ...closingTime],
    }))
    return { is_general: 0, body }
  }

  return {
    isGeneral,
    toggleGeneral() {
      setKept(kept ?? chosen.map(withoutNew))
      setGeneral(!isGeneral)
      setClosingTime([])
      setChosen([])
    },
    general: editing(closingTime, setClosingTime),
    chosen: chosen.map((closed) => ({
      ...closed,
      ...editing(closed.holidays, (holidays) =>
        setChosen(chosen.map((each) => (each === closed ? { ...closed, holidays } : each))),
      ),
      drop() {
        setChosen(chosen.filter((each) => each !== closed))
        setMarked(marked.filter((id) => id !== closed.experience_id))
      },
    })),
    experiences: own,
    marked,
    mark: (id: number) =>
      setMarked(marked.includes(id) ? marked.filter((each) => each !== id) : [...marked, id]),
    /** Replaces the chosen experiences by the marked ones; those that stay chosen keep their times. */
    choose: () =>
      setChosen(
        own
          .filter(({ experience_id }) => marked.includes(experience_id))
          .map((each) => ({
            ...each,
            holidays:
              chosen.find(({ experience_id }) => experience_id === each.experience_id)?.holidays ?? [],
          })),
      ),
    isBusy,
    canSave: isGeneral
      ? closingTime.length > 0
      : chosen.length
        ? chosen.every(({ holidays }) => holidays.length)
        : // Removing every closing can be saved. A change of the mode empties the list, but keeps the marks.
          stored.length > 0 && !marked.length,
    save: () => dispatch(businessAccount.createBusinessHoliday({ ...closing(), ...sending, cb: onSaved })),
  }
}
