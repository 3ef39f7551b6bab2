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

/** A day that has no such slot stays as it is. */
export const withSlot = (day: OpenDay, index: number, change: Partial<SlotRow>): OpenDay => ({
  ...day,
  slot: day.slot.map((slot, i) => (i === index ? { ...slot, ...change } : slot)),
})

/** A day that has no such slot yet gets it. */
export const withHours = (day: OpenDay, index: number, hours: Hours) =>
  index < day.slot.length ? withSlot(day, index, hours) : withNewSlot(day, hours)

export const withoutSlot = (day: OpenDay, index: number): OpenDay => ({
  ...day,
  slot: day.slot.filter((_, i) => i !== index),
})

/**
 * One end of a slot, picked today. A stored slot may be of any date, so the other end comes along before the two are
 * compared; with a fixed length it also moves on the clock.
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
  // An end on the next day stays there.
  const isNextDay =
    end === 'close_time' && !opened.isSame(close_time, 'day') && dayjs(time).isBefore(open, 'minute')
  return {
    open_time: open,
    close_time: after(open),
    [end]: isNextDay ? dayjs(time).add(1, 'day').toDate() : time,
  }
}

export const isReversed = ({ open_time, close_time }: Hours) => dayjs(open_time).isAfter(close_time, 'minute')

/** Slots are known to the server by their day and number, so no two of a day may share one. */
export const numbered = (days: OpenDay[]) =>
  days.map((day) => ({ ...day, slot: day.slot.map((slot, i) => ({ ...slot, slot: i + 1 })) }))
