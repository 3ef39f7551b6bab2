import dayjs from 'dayjs'
import { useEffect, useState } from 'react'
import { useDispatch, useSelector } from 'react-redux'
import { experience } from '@/features/experience/actions'
import { translator } from '@/i18n'
import { alert } from '@/platform/alert'
import { selectors } from '@/state/selectors'
import { useLoadState } from '@/state/useLoadState'
import { useDidMount } from '@/utilities/hooks'
import { useSending } from '@/widgets/inputs/useSending'
import { businessAccount } from '../account/actions'
import type { BusinessHoliday } from '../records'

/** Times that came with the stored closings stay texts, so that they go back as they were. */
export interface Range {
  started_at: Date | string
  ends_at: Date | string
  /** Nobody has chosen the end yet. */
  isOpenEnded?: boolean
}

interface ClosedExperience {
  experience_id: number
  name: string
  holidays: Range[]
}

/** Whoever changes the days alone closes whole ones. */
function newRange(): Range {
  const tomorrow = dayjs().add(1, 'day')
  return {
    started_at: tomorrow.startOf('day').toDate(),
    ends_at: tomorrow.endOf('day').toDate(),
    isOpenEnded: true,
  }
}

const closesSomething = ({ started_at, ends_at }: Range) => dayjs(ends_at).isAfter(started_at, 'minute')

/** Who chooses a day to begin with means that day alone, until an end is chosen that lies behind it. */
function changed(range: Range, part: Partial<Range>): Range {
  const next = { ...range, ...part }
  if (!part.started_at) return { ...next, isOpenEnded: false }
  return range.isOpenEnded || !closesSomething(next)
    ? { ...next, ends_at: dayjs(part.started_at).endOf('day').toDate() }
    : next
}

/** Adds, changes and removes the ranges of one list. */
export const editing = (ranges: Range[], onChange: (next: Range[]) => void) => ({
  ranges,
  add: () => onChange([...ranges, newRange()]),
  change: (at: number, part: Partial<Range>) =>
    onChange(ranges.map((range, i) => (i === at ? changed(range, part) : range))),
  remove: (at: number) => onChange(ranges.filter((_, i) => i !== at)),
})

/** What is stored is stored by experience: where all are closed at the same times, these can be gone on with as one. */
function closedForAll(stored: BusinessHoliday[], own: { experience_id: number }[]): Range[] | undefined {
  const timesOf = (id: number) =>
    JSON.stringify(stored.find(({ experience_id }) => experience_id === id)?.holidays)
  const first = stored[0]
  if (!first) return []
  const times = JSON.stringify(first.holidays)
  return [...stored, ...own].every(({ experience_id }) => timesOf(experience_id) === times)
    ? first.holidays
    : undefined
}

export function useSetClosingTime(onSaved?: () => void) {
  const dispatch = useDispatch()
  const own = useSelector(selectors.experienceListMaster)
  const stored = useSelector(selectors.getBusinessHoliday)
  const [isGeneral, setGeneral] = useState(true)
  const [closingTime, setClosingTime] = useState<Range[]>([])
  const [chosen, setChosen] = useState<ClosedExperience[]>([])
  const [marked, setMarked] = useState<number[]>([])
  const [isBegunAnew, setBegunAnew] = useState(false)
  const { isBusy, sending, unlessBusy } = useSending()

  const ask = () => {
    dispatch(experience.getExperienceListMaster())
    dispatch(businessAccount.getBusinessHoliday())
  }
  useDidMount(ask)
  const experiences = useLoadState((root) => root.experience.statusExperienceMaster, ask)
  const closings = useLoadState((root) => root.business_account.statusGetBusinessHoliday, ask)
  const isLoaded = experiences.isLoaded && closings.isLoaded
  const [isReady, setReady] = useState(false)
  const isStored = (id: number) => stored.some(({ experience_id }) => experience_id === id)
  // One whose stored times are all removed is open again. One just chosen still waits for its first.
  const lists = isGeneral
    ? [closingTime].filter(({ length }) => length)
    : chosen
        .filter(({ experience_id, holidays }) => holidays.length || !isStored(experience_id))
        .map(({ holidays }) => holidays)
  useEffect(() => {
    if (!isLoaded || isReady) return
    setReady(true)
    const forAll = closedForAll(stored, own)
    setGeneral(!!forAll)
    if (forAll) return setClosingTime(forAll)
    setChosen(stored.map((closed) => ({ ...closed, name: closed.name || closed.experience_name || '' })))
    setMarked(stored.map(({ experience_id }) => experience_id))
  }, [isLoaded])

  const send = () =>
    unlessBusy(() =>
      dispatch(
        businessAccount.createBusinessHoliday({
          ...(isGeneral ? { is_general: 1, body: closingTime } : { is_general: 0, body: chosen }),
          ...sending,
          cb: onSaved,
        }),
      ),
    )
  // What is sent takes the place of all that is stored, and nobody has seen that since the form was emptied.
  const losesStored =
    isBegunAnew && stored.some(({ holidays }) => holidays.some(({ ends_at }) => dayjs(ends_at).isAfter()))

  return {
    load: {
      isLoading: experiences.isLoading || closings.isLoading,
      isLoaded: isReady,
      hasFailed: experiences.hasFailed || closings.hasFailed,
      retry: ask,
    },
    isGeneral,
    toggleGeneral() {
      setGeneral(!isGeneral)
      setBegunAnew(true)
      setClosingTime([])
      setChosen([])
      setMarked([])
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
    /** The marked ones take the place of all that were chosen before; who stays keeps its times. */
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
    // With nothing left, what is stored is taken back.
    canSave: lists.length
      ? lists.every((ranges) => ranges.length && ranges.every(closesSomething))
      : stored.length > 0,
    save() {
      if (!losesStored) return send()
      const { t } = translator
      alert(t('replace_closing_dates'), t('replace_closing_dates_desc'), [
        { text: t('cancel2'), style: 'cancel' },
        { text: t('save'), onPress: send },
      ])
    },
  }
}
