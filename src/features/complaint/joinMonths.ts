import type { ComplaintMonthGroup } from './records'

/** Goes on with a list by month. A page may begin in the month in which the last one has ended. */
export function joinMonths(held: ComplaintMonthGroup[], next: ComplaintMonthGroup[]) {
  const last = held.at(-1)
  const [first, ...rest] = next
  if (!last || last.month_name !== first?.month_name) return [...held, ...next]
  return [...held.slice(0, -1), { ...last, data: [...last.data, ...first.data] }, ...rest]
}
