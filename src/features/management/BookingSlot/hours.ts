import dayjs from 'dayjs'
import type { OpenDay, SlotTime } from '../experience/setup'

export type Hours = Pick<SlotTime, 'open_time' | 'close_time'>
export type SlotRow = Hours & Pick<SlotTime, 'quota'>

export function hoursFromNow(length: number): Hours {
  const now = dayjs()
  return { open_time: now.toDate(), close_time: now.add(length * 60, 'minute').toDate() }
}

export const withNewSlot = (day: OpenDay, hours: Hours): OpenDay => ({
  ...day,
  slot: [...day.slot, { day: day.id, quota: '', ...hours, slot: day.slot.length + 1 }],
})

/** A day without a slot at `index` stays as it is. */
export const withSlot = (day: OpenDay, index: number, change: Partial<SlotRow>): OpenDay => ({
  ...day,
  slot: day.slot.map((slot, i) => (i === index ? { ...slot, ...change } : slot)),
})

/** Changes the hours of the slot at `index`, or adds a slot with them where the day has fewer. */
export const withHours = (day: OpenDay, index: number, hours: Hours) =>
  index < day.slot.length ? withSlot(day, index, hours) : withNewSlot(day, hours)

export const withoutSlot = (day: OpenDay, index: number): OpenDay => ({
  ...day,
  slot: day.slot.filter((_, i) => i !== index),
})

/**
 * The hours after a new start or end has been picked. A picked time has today's date, a stored slot may have
 * any: so the other end gets today's date, too, and the two can be compared. A fixed length is kept.
 */
export function moved(
  { open_time, close_time }: Hours,
  end: keyof Hours,
  time: Date,
  isFixed: boolean,
): Hours {
  const length = dayjs(close_time).diff(open_time)
  const after = (start: Date) => dayjs(start).add(length, 'ms').toDate()
  if (isFixed)
    return end === 'open_time'
      ? { open_time: time, close_time: after(time) }
      : { open_time: dayjs(time).subtract(length, 'ms').toDate(), close_time: time }
  const opened = dayjs(open_time)
  const open = dayjs(time).hour(opened.hour()).minute(opened.minute()).toDate()
  // A slot that ends after midnight keeps its end on the next day.
  const isNextDay =
    end === 'close_time' && !opened.isSame(close_time, 'day') && dayjs(time).isBefore(open, 'minute')
  return {
    open_time: open,
    close_time: after(open),
    [end]: isNextDay ? dayjs(time).add(1, 'day').toDate() : time,
  }
}

export const isReversed = ({ open_time, close_time }: Hours) => dayjs(open_time).isAfter(close_time, 'minute')

/** The server knows a slot by its day and number, so no two slots of a day may share a number. */
export const numbered = (days: OpenDay[]) =>
  days.map((day) => ({ ...day, slot: day.slot.map((slot, i) => ({ ...slot, slot: i + 1 })) }))
