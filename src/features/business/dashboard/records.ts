import type { Page } from '@/api/reply'
import type { BookedSlot, MovedExperience } from '@/features/experience/records'

/** A day on which guests come to an experience. */
export interface AgendaEntry {
  date: string
  month_name: string
  /** Sent back to the server exactly as it came. */
  book_date: string
  total_participant: number
  adult_participant: number
  child_participant: number
  experience: Omit<MovedExperience, 'adult_participant' | 'child_participant'>
  slots: BookedSlot[]
}

export interface AgendaMonth {
  month_name: string
  datas: AgendaEntry[]
}

export interface AgendaList extends Page {
  agendas: AgendaMonth[]
}

interface AgendaDate extends Pick<AgendaEntry, 'date' | 'month_name' | 'book_date'> {
  experience_id: number
}

export interface AgendaDateList extends Page {
  agendas: AgendaDate[]
}

/** Where the guests of a day meet, slot by slot. */
export interface MeetingPlaces {
  experience: Pick<AgendaEntry['experience'], 'experience_id' | 'name' | 'thumbnail' | 'type'>
  slots: {
    agenda_id: number
    slot: number
    /** A link, or the name of a place. */
    location: string
    open_time: string
    close_time: string
    total_participant: { total_adult: number; total_child: number }
    avatars: string[]
  }[]
}

/** A message to the guests of chosen slots, as the server expects it. */
export interface Broadcast {
  /** `{ experience_id, slot_id }`, each written as JSON twice. */
  agenda: string[]
  /** "YYYY-MM-DD" */
  from_date: string
  to_date: string
  title: string
  description: string
  /** "immediately", or how long before the slot begins: "1 hours". */
  delivery_time: string
}

/** The texts of a broadcast, and when guests get it. */
export type BroadcastMessage = Pick<Broadcast, 'title' | 'description' | 'delivery_time'>

/** A broadcast as its lists and its page show it. */
export interface BroadcastView extends BroadcastMessage {
  broadcast_group: number
  broadcast_date: string
  experiences: {
    name: string
    thumbnail: string
    is_all_slot: 0 | 1
    slots: { slot_id: number; open_time: string; close_time: string }[]
  }[]
}

export interface BroadcastList extends Page {
  broadcasts: BroadcastView[]
}

export interface BroadcastDetail {
  format: BroadcastView
  raw: Omit<Broadcast, 'agenda'> & {
    experience_ids: number[]
    slots_experience: { experience_id: number; slots: { slot_id: number }[] }[]
  }
}

/** The slots of an experience between two days, whose guests can get a broadcast. */
export interface BroadcastSlotGroup {
  experience_id: number
  name: string
  slots: BroadcastSlotRow[]
}

interface BroadcastSlotRow {
  /** One id for each day with a slot at this time. */
  slot_id: number[]
  open_time: string
  close_time: string
  day_name: string | string[]
}

/** A booked slot that the business moves to another day. */
export interface MovedSlot {
  experience_id: number
  book_date: string
  old_book_date: string
  adult_participant: number
  child_participant: number
  is_private_group: boolean | 0 | 1
  tier_price_id: number
  slot_id: number
  old_slot_id: number
  reschedule_reason: string
}
