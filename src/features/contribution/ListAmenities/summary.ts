import { getUnique } from '@/utilities/lists'
import { dayName, hoursText } from '../AddPopularHours/DateDetailCell'
import type { PlaceDayHours } from '../records'

/** Days with the same hours share a line, named after the first and the last of them. */
export function summaryOf(days: PlaceDayHours[]) {
  const pair = ({ open_time, close_time }: PlaceDayHours) => `${open_time} ${close_time}`
  const lines = getUnique(
    days.map((day) => ({ ...day, pair: pair(day) })),
    'pair',
  )
  return lines.map((first) => {
    const last = days.findLast((each) => pair(each) === first.pair)!
    return { label: `${dayName(first.day)} - ${dayName(last.day)}`, hour: hoursText(first) }
  })
}
