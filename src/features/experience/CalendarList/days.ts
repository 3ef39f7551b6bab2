import dayjs from 'dayjs'

const format = 'YYYY-MM-DD'
const shownMonths = 4

export interface Day {
  /** "YYYY-MM-DD" */
  date: string
  isDisabled: boolean
}

/** The day that the calendar opens with; without closed weekdays it opens with none. */
export function startDate(closedWeekdays: number[] | undefined, wanted: string | undefined) {
  if (!closedWeekdays?.length) return ''
  const day = dayjs(wanted)
  const isNear = day.isValid() && day.isAfter(dayjs().subtract(shownMonths, 'month'))
  return (isNear ? day : dayjs()).format(format)
}

/** Four months from that of `start` on, each as its weeks; days of other months are left empty. */
export function monthsFrom(start: string, closedWeekdays: number[] = []) {
  const first = dayjs(start || undefined).startOf('month')
  const today = dayjs().format(format)
  return Array.from({ length: shownMonths }, (_, i) => {
    const month = first.add(i, 'month')
    const days = Array.from({ length: month.daysInMonth() }, (_, day): Day => {
      const date = month.date(day + 1)
      const text = date.format(format)
      return { date: text, isDisabled: text < today || closedWeekdays.includes(date.day()) }
    })
    const boxes = [...Array<undefined>(month.day()).fill(undefined), ...days]
    const weeks = Array.from({ length: Math.ceil(boxes.length / 7) }, (_, week) =>
      Array.from({ length: 7 }, (_, weekday) => boxes[week * 7 + weekday]),
    )
    return { title: month.locale('en').format('MMMM YYYY'), weeks }
  })
}
