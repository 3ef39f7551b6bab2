import dayjs from 'dayjs'
import { doubleJson } from '@/utilities/forms'
import { getUnique } from '@/utilities/lists'
import type { StoredExperience, StoredSlot } from '../experience/records'
import type { BookingSlotSetup, SlotTime } from '../experience/setup'

const onClock = (time: Date) => dayjs(time).format('HH:mm')

/** Slots are set and shown in the local time of their place, so the phone's time zone changes nothing. */
const pointOf = (date: string, clock: string) => dayjs(`${date.slice(0, 10)}T${clock}`).toDate()

/** If the end is before the start, as in 23:00 - 01:00, it is on the next day. */
function hoursOf({ date_open_time, open_time, date_close_time, close_time }: StoredSlot) {
  const [open, close] = [pointOf(date_open_time, open_time), pointOf(date_close_time, close_time)]
  return { open_time: open, close_time: close < open ? dayjs(close).add(1, 'day').toDate() : close }
}

/** The weekdays that have slots, in the order of the slots. */
export const daysOf = (slots: StoredSlot[]) => getUnique(slots, 'day').map(({ day }) => Number(day))

export const slotsOn = (slots: StoredSlot[], day: number) => slots.filter((slot) => Number(slot.day) === day)

/** The slots and deadlines of a stored experience, as the screen `BookingSlot` takes them. */
export function slotSetupOf(experience: StoredExperience): BookingSlotSetup {
  const { slot_time, max_booking_time, max_confirm_time, reguler_price_adult } = experience
  const setupOf = (slot: StoredSlot): SlotTime => ({
    day: Number(slot.day),
    quota: String(slot.quota),
    slot: slot.slot,
    ...hoursOf(slot),
    price: reguler_price_adult,
  })
  return {
    listOpenDays: daysOf(slot_time).map((id) => ({ id, slot: slotsOn(slot_time, id).map(setupOf) })),
    limit_time: max_booking_time ?? '',
    limit_confirm_time: max_confirm_time ?? '',
  }
}

/** The slots as they are sent. Each day's are numbered from 1 without gaps, also after one was deleted. */
export const slotItems = ({ listOpenDays = [] }: Partial<BookingSlotSetup>) =>
  listOpenDays.flatMap(({ slot }) =>
    slot.map(({ day, open_time, close_time, quota }, i) =>
      doubleJson({ day, open_time: onClock(open_time), close_time: onClock(close_time), slot: i + 1, quota }),
    ),
  )
