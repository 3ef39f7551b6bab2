import dayjs from 'dayjs'
import { twice } from '@/utilities/forms'
import { getUnique } from '@/utilities/lists'
import type { BookingSlotSetup, SlotTime } from '../setup/records'
import type { StoredExperience, StoredSlot } from './records'
import { isOn } from './switches'

const onClock = (time: Date) => dayjs(time).format('HH:mm')

/** A slot is set and shown in the time of its place, wherever the phone is: only its clock counts. */
const pointOf = (date: string, clock: string) => dayjs(`${date.slice(0, 10)}T${clock}`).toDate()

/** The weekdays of slots, in their order. */
export const daysOf = (slots: StoredSlot[]) => getUnique(slots, 'day').map(({ day }) => Number(day))

export const slotsOn = (slots: StoredSlot[], day: number) => slots.filter((slot) => Number(slot.day) === day)

/** The booking slots of a stored experience, as their setup takes them. */
export function slotSetupOf(experience: StoredExperience): BookingSlotSetup {
  const { slot_time, max_booking_time, max_confirm_time, reguler_price_adult } = experience
  const hasOwnPrice = isOn(experience.set_price_per_slot_individu)
  const setupOf = (slot: StoredSlot): SlotTime => ({
    day: Number(slot.day),
    quota: String(slot.quota),
    slot: slot.slot,
    open_time: pointOf(slot.date_open_time, slot.open_time),
    close_time: pointOf(slot.date_close_time, slot.close_time),
    price: hasOwnPrice ? slot.reguler_price_adult : reguler_price_adult,
    hasOwnPrice,
  })
  return {
    listOpenDays: daysOf(slot_time).map((id) => ({ id, slot: slotsOn(slot_time, id).map(setupOf) })),
    limit_time: max_booking_time ?? '',
    limit_confirm_time: max_confirm_time ?? '',
  }
}

/** The same as it is sent. A day's slots count from 1 again, whichever of them have been deleted. */
export const slotItems = ({ listOpenDays = [] }: Partial<BookingSlotSetup>) =>
  listOpenDays.flatMap(({ slot }) =>
    slot.map(({ day, open_time, close_time, quota }, i) =>
      twice({ day, open_time: onClock(open_time), close_time: onClock(close_time), slot: i + 1, quota }),
    ),
  )
