import { name } from '@/navigation/name'
import { service } from '@/navigation/service'
import type { ExperienceSlot, OrderRequest } from '../records'
import { anyNumber, type Count } from './tickets'

/** What the order confirmation is opened with: a ticket, and the party that it is for. */
export interface ChosenTicket {
  data: OrderRequest
  /** All places of the slot, the taken ones included. */
  quota: number
  /** How many guests this ticket takes. */
  minimalGuest: number
  maximalGuest: number
  /** "reschedule": the ticket takes the place of that of `oldBookingId`. */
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

/** A group begins as the smallest one that the ticket takes; the order can make it larger. */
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
  maximalGuest: slot.max_guest || anyNumber,
})

/** One order at a time: the store holds what it costs, and what was chosen for it. */
export function openOrder(ticket: ChosenTicket) {
  // A second tap finds it open.
  if (service.getCurrentRoute() === name.ORDER_CONFIRMATION) return
  service.close(name.ORDER_CONFIRMATION, name.PAYMENT_METHOD)
  service.push(name.ORDER_CONFIRMATION, ticket)
}
