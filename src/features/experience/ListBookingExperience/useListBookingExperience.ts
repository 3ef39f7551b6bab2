import { name } from '@/navigation/name'
import { service } from '@/navigation/service'
import { today } from '@/utilities/time'
import type { BookedSlot, BookingSlots, Experience, ExperienceSlot, MovedExperience } from '../records'
import { chosenTicket, openOrder } from '../tickets/order'
import { allTickets, type Count, isForGuests } from '../tickets/tickets'
import { useBuyer } from '../tickets/useBuyer'
import { useTickets } from '../tickets/useTickets'

export interface ListBookingParams {
  experience_id: number
  /** A traveller buys or moves a ticket, or a business moves a booking. */
  from: 'detail' | 'reschedule' | 'agenda'
  /** "YYYY-MM-DD" */
  date?: string
  detailExperience?: Experience
  /** The tickets of that day, where they are known. */
  bookingSlotCallback?: BookingSlots
  adult_participant?: Count
  child_participant?: Count
  is_private_group?: boolean
  oldBookingId?: number
  oldBookDate?: string
  oldSlotId?: number
  /** The booked slots of that day. */
  slotList?: BookedSlot[]
  experienceData?: MovedExperience
}

/** A business moves people from one time to another, whatever tickets they have: each time once. */
const isFirstOfSlot = ({ slot }: { slot: ExperienceSlot }, i: number, all: { slot: ExperienceSlot }[]) =>
  all.findIndex((each) => each.slot.slot_id === slot.slot_id) === i

export function useListBookingExperience(params: ListBookingParams) {
  const { experience_id, from, oldBookingId, detailExperience } = params
  const { oldBookDate: old_book_date, oldSlotId: old_slot_id } = params
  const isAgenda = from === 'agenda'
  const whenReady = useBuyer()
  // All guests of a slot that a business moves need a place.
  const moved = params.slotList?.find(({ slot_id }) => slot_id === old_slot_id)
  const {
    slots = {},
    guests,
    ...tickets
  } = useTickets(
    experience_id,
    {
      date: params.date || today(),
      slots: params.bookingSlotCallback,
      adult: moved?.total_booked ?? params.adult_participant,
      child: params.child_participant,
      is_private_group: params.is_private_group,
    },
    {
      price: detailExperience?.price,
      more: {
        // A ticket that was bought before may be that of a private group.
        ...(from !== 'detail' && { is_private_group: 1 }),
        ...(isAgenda && { reschedule: 1, old_book_date, old_slot_id }),
      },
    },
  )

  const _onGotoSummary = (slot: ExperienceSlot) =>
    whenReady(() => {
      if (!isAgenda) {
        openOrder({ ...chosenTicket(slot, { experience_id, ...tickets }), from, oldBookingId })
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

  // Whose group had the organizer to itself keeps that on another day. Which kind the old ticket is, nobody knows here.
  const offered = allTickets(slots, tickets.is_private_group || from === 'reschedule')
  const shown = {
    detail: () => offered,
    // A booking that is moved keeps its guests.
    reschedule: () => offered.filter((ticket) => isForGuests(ticket, guests)),
    agenda: () => offered.filter(isFirstOfSlot),
  }
  return {
    ...tickets,
    guests,
    tickets: shown[from](),
    openCalendar: () => (from === 'reschedule' ? service.goBack() : tickets.openCalendar()),
    _onGotoSummary,
  }
}
