import { name } from '@/navigation/name'
import { service } from '@/navigation/service'
import { today } from '@/utilities/time'
import type { BookedSlot, BookingSlots, Experience, ExperienceSlot, MovedExperience } from '../records'
import { chosenTicket, openOrder } from '../tickets/order'
import { allTickets, type Count } from '../tickets/tickets'
import { useBuyer } from '../tickets/useBuyer'
import { useTickets } from '../tickets/useTickets'

export interface ListBookingParams {
  experience_id: number
  /** A traveller buys ("detail") or moves a ticket ("reschedule"), or a business moves its guests. */
  from: 'detail' | 'reschedule' | 'agenda'
  /** "YYYY-MM-DD" */
  date?: string
  detailExperience?: Experience
  /** The tickets of that day, if they are loaded already. */
  bookingSlotCallback?: BookingSlots
  adult_participant?: Count
  child_participant?: Count
  is_private_group?: boolean
  oldBookingId?: number
  oldBookDate?: string
  oldSlotId?: number
  /** The slots of `oldBookDate` for which there are bookings. */
  slotList?: BookedSlot[]
  experienceData?: MovedExperience
}

export function useListBookingExperience(params: ListBookingParams) {
  const { experience_id, from, oldBookingId, detailExperience } = params
  const { adult_participant, child_participant, oldBookDate, oldSlotId } = params
  const asBuyer = useBuyer()
  const { slots = {}, ...tickets } = useTickets(
    experience_id,
    {
      date: params.date || today(),
      slots: params.bookingSlotCallback,
      adult: adult_participant,
      child: child_participant,
      is_private_group: params.is_private_group,
    },
    {
      price: detailExperience?.price,
      more: {
        // To move a booking, slots for one guest are asked for: the server knows how many are coming.
        ...(from !== 'detail' && { adult_participant: 1, child_participant: 0 }),
        ...(from === 'agenda' && { reschedule: 1, old_book_date: oldBookDate, old_slot_id: oldSlotId }),
      },
    },
  )

  const _onGotoSummary = (slot: ExperienceSlot) =>
    asBuyer(() => {
      if (from !== 'agenda') {
        const { data, ...ticket } = chosenTicket(slot, { experience_id, ...tickets })
        // A booking that is moved keeps its guests.
        const party = from === 'reschedule' && { adult_participant, child_participant }
        openOrder({ ...ticket, data: { ...data, ...party }, from, oldBookingId })
        return
      }
      const { open_time, close_time, timezone, tier_price_id, is_private_group, slot_id } = slot
      service.push(name.RESCHEDULE_EXPERIENCE, {
        ...params,
        newBookDate: tickets.date,
        openTime: open_time,
        closeTime: close_time,
        timezone,
        tierPriceId: tier_price_id,
        isPrivateGroup: is_private_group,
        slotId: slot_id,
      })
    })

  return {
    ...tickets,
    tickets: allTickets(slots, tickets.is_private_group),
    openCalendar: () => (from === 'reschedule' ? service.goBack() : tickets.openCalendar()),
    _onGotoSummary,
  }
}
