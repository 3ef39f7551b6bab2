import { name } from '@/navigation/name'
import type { ExperiencePrice, ExperienceSlot, OrderRequest } from '../records'
import { anyNumber, type Party } from './tickets'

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

interface Choice extends Party {
  experience_id: number
  book_date: string
  price?: Partial<ExperiencePrice>
}

/** A group is ordered in its smallest size, whatever was chosen. */
export const chosenTicket = (
  slot: ExperienceSlot,
  { experience_id, book_date, adult, child, price }: Choice,
): ChosenTicket => ({
  data: {
    experience_id,
    slot_id: slot.slot_id,
    book_date,
    adult_participant: slot.is_group || slot.is_private_group ? slot.min_guest : adult || 1,
    child_participant: child || 0,
    is_private_group: slot.is_private_group,
    is_group: slot.is_group,
    tier_price_id: slot.tier_price_id,
    is_confirmation: 1,
  },
  quota: slot.quota,
  minimalGuest: slot.min_guest || price?.min_participant || 1,
  maximalGuest: slot.max_guest || anyNumber,
})
