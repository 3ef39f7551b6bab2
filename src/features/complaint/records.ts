import type { Page } from '@/api/reply'

export interface Attachment {
  /** A storage key, or for "foursquare" an address. */
  file: string
  image_source: 'kelvaro' | 'foursquare'
}

export interface ServiceMessage {
  /** The writer's name. */
  created_by: string
  /** The writer's picture, a storage key. */
  thumbnail: string
  /** 1 if the business has written it. */
  is_merchant: 0 | 1
  created_at_format: string
  time: string
  description: string
  files: Attachment[]
}

/** A conversation with customer service about one subject: the first message, and the replies to it. */
export interface ServiceChat {
  contact_us: ServiceMessage & {
    name: string
    /** "Solved" closes the conversation. */
    status: string
    status_name: string
  }
  chat_list: ServiceMessage[]
  /** The booked experience, if the conversation is about a complaint. */
  experience?: { name: string; thumbnail: string; created_at_format: string; booking_number: string }
  complain?: { description: string }
}

export type ComplaintStatus = 'pending' | 'approve' | 'reject' | 'review_admin'

interface Experience {
  name: string
  /** A storage key. */
  image: string
  type: 'online' | 'offline'
}

/** A traveller's complaint about a booking, as the traveller and the business get it. */
export interface Complaint {
  complain: { complain_id: number; booking_id: number; description: string; reject_reason: string }
  status: ComplaintStatus
  status_name: string
  created_at_format: string
  booking_id: number
  booking: { booking_number: string; created_at_format: string }
  experience: Experience & {
    thumbnail: string
    language: string[]
    duration_format: string
    book_date_format: string
  }
  customer: { name: string; avatar: string; phone_number: string }
  files: (Attachment & { thumbnail: string })[]
  /** What the business may do now; an approval pays the traveller back. */
  can_reject: boolean
  can_refund: boolean
  /** The conversation with customer service about the complaint; 0 when there is none. */
  service_id: number
  /** 1 as long as the traveller can discuss the complaint with customer service. */
  show_discussion_section: number
}

export interface ComplaintListItem {
  complain_id: number
  status_name: string
  experience: Experience
  total_participant: number
  month_name: string
  date: number
  day_name: string
  open_time: string
  close_time: string
  timezone: string
  service_id: number
}

export interface ComplaintMonthGroup {
  month_name: string
  data: ComplaintListItem[]
}

/** Complaints in a plain list or grouped by month, depending on the request. */
export interface ComplaintList<Entry = ComplaintListItem | ComplaintMonthGroup> extends Page {
  complains: Entry[]
}

export type ComplaintSummary = Record<ComplaintStatus, { total: number; status_name: string }>

/** A booking that its traveller can complain about. */
export interface ComplaintBooking {
  booking_id: number
  booking_number: string
  book_date_format: string
  experience: Pick<Experience, 'name' | 'image'>
}
