import dayjs from 'dayjs'

/** The days that the history shows, at most about a month, and the limits for choosing others. */
export interface Range {
  start: Date
  end: Date
  /** The earliest start that can be chosen. */
  minDate: Date
  /** The latest end that can be chosen. */
  maxDate: Date
  /** The start was moved past the end; requests send the old end until another one is chosen. */
  mustChooseEnd: boolean
}

export function monthOf(date: Date): Range {
  const [first, last] = [dayjs(date).startOf('month'), dayjs(date).endOf('month')]
  return {
    start: first.toDate(),
    end: last.toDate(),
    minDate: last.subtract(1, 'month').add(1, 'day').toDate(),
    maxDate: first.add(1, 'month').toDate(),
    mustChooseEnd: false,
  }
}

export function from(range: Range, date: Date): Range {
  const start = dayjs(date).startOf('day')
  return {
    ...range,
    start: start.toDate(),
    maxDate: start.add(1, 'month').toDate(),
    mustChooseEnd: range.mustChooseEnd || !start.isBefore(range.end),
  }
}

export function until(range: Range, date: Date): Range {
  const end = dayjs(date).startOf('day')
  return {
    ...range,
    end: end.toDate(),
    minDate: end.subtract(1, 'month').add(1, 'day').toDate(),
    mustChooseEnd: false,
  }
}

const dayText = (date: Date) => dayjs(date).format('YYYY-MM-DD')

export const periodOf = ({ start, end }: Range) => ({ fromDate: dayText(start), toDate: dayText(end) })

/** `days` is a list of weekdays, a text of their digits, or a single one; Sunday is 0. */
export const canWithdraw = (days: unknown, today: number) => String(days).includes(String(today))
