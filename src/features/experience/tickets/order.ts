import { name } from '@/navigation/name'
import { service } from '@/navigation/service'
import type { ExperienceSlot, OrderRequest } from '../records'
import { type Count, noLimit } from './tickets'

/** The parameters of the order confirmation: a ticket, and the guests it is for. */
export interface ChosenTicket {
  data: OrderRequest
  /** All places of the slot, the taken ones included. */
  quota: number
  /** How many guests this ticket takes. */
  minimalGuest: number
  maximalGuest: number
  /** "reschedule" if the ticket replaces the booking `oldBookingId`. */
  from?: 'detail' | 'reschedule'
  oldBookingId?: number
}

declare module '@/navigation/name' {
  interface RouteParams {
    [name.ORDER_CONFIRMATION]: ChosenTicket
  }
}

interface Choice {
  experience_id: number
  /** "YYYY-MM-DD" */
  date: string
  adult: Count
  child: Count
}

/** A group ticket begins with the smallest number of guests it allows. The order screen can add more. */
export const chosenTicket = (
  slot: ExperienceSlot,
  { experience_id, date, adult, child }: Choice,
): ChosenTicket => ({
  data: {
    experience_id,
    slot_id: slot.slot_id,
    book_date: date,
    adult_participant: slot.is_group || slot.is_private_group ? slot.min_guest : adult,
    child_participant: child || 0,
    is_private_group: slot.is_private_group,
    is_group: slot.is_group,
    tier_price_id: slot.tier_price_id,
    is_confirmation: 1,
  },
  quota: slot.quota,
  minimalGuest: slot.min_guest || 1,
  maximalGuest: slot.max_guest || noLimit,
})

/** Closes any other order first: the store holds the price and the choices of one order only. */
export function openOrder(ticket: ChosenTicket) {
  // The second tap of a double tap opens nothing.
  if (service.getCurrentRoute() === name.ORDER_CONFIRMATION) return
  service.close(name.ORDER_CONFIRMATION, name.PAYMENT_METHOD)
  service.push(name.ORDER_CONFIRMATION, ticket)
}
