import dayjs from 'dayjs'

/** The days that the history shows, and how far they can be moved: about a month at a time. */
export interface Range {
  start: Date
  end: Date
  /** The days asked for next may begin here at the earliest … */
  minDate: Date
  /** … and end here at the latest. */
  maxDate: Date
  /** A start behind the end leaves the end to be chosen anew; until then the old one is asked with. */
  isEndOpen: boolean
}

export function monthOf(date: Date): Range {
  const [first, last] = [dayjs(date).startOf('month'), dayjs(date).endOf('month')]
  return {
    start: first.toDate(),
    end: last.toDate(),
    minDate: last.subtract(1, 'month').add(1, 'day').toDate(),
    maxDate: first.add(1, 'month').toDate(),
    isEndOpen: false,
  }
}

export function from(range: Range, date: Date): Range {
  const start = dayjs(date).startOf('day')
  return {
    ...range,
    start: start.toDate(),
    maxDate: start.add(1, 'month').toDate(),
    isEndOpen: range.isEndOpen || !start.isBefore(range.end),
  }
}

export function until(range: Range, date: Date): Range {
  const end = dayjs(date).startOf('day')
  return {
    ...range,
    end: end.toDate(),
    minDate: end.subtract(1, 'month').add(1, 'day').toDate(),
    isEndOpen: false,
  }
}

const dayText = (date: Date) => dayjs(date).format('YYYY-MM-DD')

export const periodOf = ({ start, end }: Range) => ({ fromDate: dayText(start), toDate: dayText(end) })

/** Weekdays come as a list, as a text of digits, or as a single one; Sunday is 0. */
export const canWithdraw = (days: unknown, today: number) => String(days).includes(String(today))
