import dayjs from 'dayjs'
import { today } from '@/utilities/time'

const format = 'YYYY-MM-DD'
export const shownMonths = 4

export interface Day {
  /** "YYYY-MM-DD" */
  date: string
  isDisabled: boolean
}

/** The day that is selected first: the one chosen before, else today if there are closed weekdays. */
export function startDate(closedWeekdays: number[] | undefined, chosen: string | undefined) {
  const day = dayjs(chosen).format(format)
  if (chosen && dayjs(chosen).isValid() && day >= today()) return day
  return closedWeekdays?.length ? today() : ''
}

/** From the present month to the third after `start`, in weeks. Days of other months are left empty. */
export function monthsFrom(start: string, closedWeekdays: number[] = []) {
  const now = today()
  const first = dayjs(now).startOf('month')
  const before = start ? dayjs(start).startOf('month').diff(first, 'month') : 0
  return Array.from({ length: before + shownMonths }, (_, i) => {
    const month = first.add(i, 'month')
    const days = Array.from({ length: month.daysInMonth() }, (_, day): Day => {
      const date = month.date(day + 1)
      const text = date.format(format)
      return { date: text, isDisabled: text < now || closedWeekdays.includes(date.day()) }
    })
    const boxes = [...Array<undefined>(month.day()).fill(undefined), ...days]
    const weeks = Array.from({ length: Math.ceil(boxes.length / 7) }, (_, week) =>
      Array.from({ length: 7 }, (_, weekday) => boxes[week * 7 + weekday]),
    )
    return { title: month.format('MMMM YYYY'), weeks }
  })
}
