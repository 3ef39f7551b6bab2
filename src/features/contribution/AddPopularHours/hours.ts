import dayjs from 'dayjs'
import type { PlaceDayHours } from '../records'

/** New hours for the chosen weekdays. With the option "times", both `start` and `end` are needed. */
export interface HoursForm {
  days: number[]
  option: 'times' | 'all' | 'none'
  start?: Date
  end?: Date
}

export const emptyForm: HoursForm = { days: [], option: 'times' }

export const isComplete = ({ option, start, end }: HoursForm) => option !== 'times' || !!(start && end)

const written = (time?: Date) => (time ? dayjs(time).format('HH.mm') : '')

function timesOf({ option, start, end }: HoursForm) {
  if (option === 'none') return { open_time: '', close_time: '' }
  if (option === 'all') return { open_time: '00.00', close_time: '23.59' }
  return { open_time: written(start), close_time: written(end) }
}

const week = [1, 2, 3, 4, 5, 6, 7]

/** The whole week with the chosen days changed. Days of which nothing is known are closed. */
export const withHours = (known: PlaceDayHours[], form: HoursForm): PlaceDayHours[] =>
  week.map((day) =>
    form.days.includes(day)
      ? { day, ...timesOf(form) }
      : (known.find((each) => each.day === day) ?? { day, open_time: '', close_time: '' }),
  )
