import type { Page } from '@/api/reply'
import type { OrderRequest } from '@/features/experience/records'

/**
 * What an order costs. Amounts are whole rupiah, and only the server computes them. Texts ending in `_format`
 * are shown as they come.
 */
export interface PaymentDetail {
  /** The price of the tickets. */
  subtotal: number
  subtotal_format: string
  convenience_fee: number
  convenience_fee_format: string
  /** 0 unless the order moves an earlier booking, whose value then is `reschedule_balance_format`. */
  reschedule_fee: number
  reschedule_fee_format: string
  reschedule_balance_format: string
  /** Tickets and fees, before anything is taken off. */
  grand_total: number
  grand_total_format: string
  /** Empty without a voucher. */
  coupon_code: string
  discount_format: string
  balance_amount?: number
  balance_amount_format: string
  /** The bill: what is left to pay. */
  grand_total_invoice: number
  grand_total_invoice_format: string
  /** "GoPay", "ShopeePay" and "Credit Card" are paid on the payment page, anything else by transfer. */
  payment_method: string
}

export interface BookingItem {
  name: string
  price: string
}

/** Asks for an order's price. The fields below are for moving a booking, the balance and vouchers. */
export interface PreviewRequest extends OrderRequest {
  reschedule?: '0' | '1'
  old_booking_id?: number
  use_balance_amount?: 1 | 0 | boolean
  payment_code?: string
  coupon_code?: string
}

export interface OrderBody extends Omit<PreviewRequest, 'is_confirmation' | 'old_booking_id'> {
  is_create: 1
  old_booking_id: number | null
  /** Sent only if the customer's account has no email address. */
  email?: string
}

interface OrderedExperience {
  experience_id: number
  name: string
  image: string
  type: 'online' | 'offline'
  language: string[]
  duration_format: string
}

/** The preview of an order, with its price. */
export interface BookingConfirmation {
  experience: OrderedExperience & { cancellation_terms: string[] | string }
  booking_detail: {
    book_date: string
    adult_participant: number
    child_participant: number
    is_private_group: boolean
    is_group: boolean
    day_name: string
    month_name: string
    date: number
    open_time: string
    close_time: string
    timezone: string
  }
  /** The number begins with "+". */
  customer: { name: string; email?: string; phone_number: string }
  merchant: { bussiness_id: number }
  booking_items: BookingItem[]
  remaining_quota: number
  total_balance: number
  total_balance_format: string
  payment_detail: PaymentDetail
}

export interface PaymentMethodOption {
  /** "gopay" and "shopeepay" need their app. */
  payment_code: string
  name: string
  /** A full address; `icon_s3` is the storage key. */
  icon: string
  icon_s3: string
}

export interface PaymentMethodGroup {
  group: 'bank_transfer' | 'credit_card' | 'e-money'
  group_name: string
  payment_methods: PaymentMethodOption[]
}

/** The address of the payment page is `redirect_url`, then "/?token=" and the `token`. */
export interface PaymentLink {
  redirect_url: string
  token: string
}

export interface CreatedBooking {
  booking_id: number
  /** "No Payment Needed" when balance, voucher or an earlier ticket cover everything. */
  message: string
  midtrans: PaymentLink
}

/** Where to transfer the money: an account number, or for Mandiri a company code and a bill number. */
export interface PaymentInfo {
  bank: string
  va_number: string | { biller_code: string; bill_key: string }
  thumbnail: string
  thumbnail_s3?: string
}

export type BookingStatus = 'new' | 'pending_payment' | 'complete_payment' | 'confirmed' | 'cancel'

/** The outcome of an order, shown after the payment page. */
export interface BookingResult {
  booking_id: number
  booking_number: string
  booking_status: BookingStatus | 'completed'
  created_at_format: string
  book_date_format: string
  expired_at_format: string
  /** In seconds. */
  expired_at_timestamp: number
  experience: OrderedExperience
  booking_items: BookingItem[]
  customer: { email: string }
  payment_detail: PaymentDetail
  payment_info?: PaymentInfo
  payment_link: PaymentLink
}

/** A booking in the traveller's list. */
export interface TicketItem {
  booking_id: number
  /** What is "completed" here is "complete" in `BookingRecord`. */
  status: BookingStatus | 'completed'
  status_name: string
  /** The earlier booking that this one replaces, on another day. */
  old_booking_id?: number
  complain_id?: number
  can_cancel: boolean
  can_reschedule: boolean
  can_review: boolean
  month_name: string
  date: number
  day_name: string
  open_time: string
  close_time: string
  timezone: string
  total_participant: number
  adult_participant: number
  child_participant: number
  experience: {
    experience_id: number
    name: string
    image: string
    cancellation_terms: { description: string }[]
  }
}

export interface TicketMonthSection {
  month_name: string
  data: TicketItem[]
}

export interface TicketList extends Page {
  bookings: TicketMonthSection[]
}

/** One ticket of a booking. */
export interface BookingRecord {
  booking_id: number
  booking_number: string
  ticket_number: string
  status: BookingStatus | 'complete'
  status_name: string
  reject_reason?: string
  old_booking_id?: number
  book_date_format: string
  /** The day of the booking, to ask for its announcements with. */
  book_date_only: string
  slot_id: number
  calendar_url: string
  /** The deadline for the payment, in seconds. */
  expired_at_timestamp: number
  adult_participant: number
  child_participant: number
  booking_type: string
  /** The link of an online meeting, or the meeting place. */
  location: string
  lat?: number
  lng?: number
  total_broadcast: number
  payment_method: string
  payment_info?: PaymentInfo
  payment_link: PaymentLink
  payment_detail: PaymentDetail
  booking_items: BookingItem[]
  customer: { email: string }
  merchant: { name: string }
  experience: {
    experience_id: number
    name: string
    image: string
    thumbnail: string
    type: 'online' | 'offline'
    /** Only "Published" experiences can be opened. */
    status: string
  }
}

export interface OrderStatusCount {
  total: number
  status_name: string
  images?: string[]
}

export type TicketStatus =
  'confirmed' | 'reschedule' | 'pending_payment' | 'complete_payment' | 'completed' | 'cancel' | 'complain'
export type TicketSummary = Record<TicketStatus, OrderStatusCount>

export interface BookedExperienceOption {
  experience_id: number | 'all'
  name: string
}

/** An organizer's announcement to the guests of a slot. */
export interface TicketBroadcast {
  broadcast_id: number
  title: string
  description: string
  created_at_format: string
  is_read: boolean
}

export interface TicketBroadcastDetail extends TicketBroadcast {
  experience: { name: string; thumbnail: string }
}

export interface TicketBroadcastList extends Page {
  broadcasts: TicketBroadcast[]
}

/** A booking in the business's list of orders. */
export interface MerchantOrder {
  booking_id: number
  status: string
  status_name: string
  created_at_format: string
  book_date_format: string
  customer: { name: string; avatar: string; phone_number: string }
  experience: {
    experience_id: number
    name: string
    /** Whether the link of an online meeting is made by Google ("automatic") or typed by the organizer. */
    url_type: 'automatic' | 'manual'
    /** A manual link is still missing. */
    need_setup_url: boolean
  }
  can_refund?: boolean
  complain_id?: number
  /** The conversation with the support; 0 when there is none. */
  service_id: number
}

export interface MerchantOrderDetail extends MerchantOrder {
  booking_number: string
  booking_type: string
  adult_participant: number
  child_participant: number
  booking_items: BookingItem[]
  payment_detail: PaymentDetail
  payment_method: string
  total_income_format: string
  old_booking_id?: number
  reject_reason?: string
}

export interface MerchantOrderList extends Page {
  bookings: MerchantOrder[]
}
