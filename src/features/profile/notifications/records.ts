import type { Page } from '../../../api/reply'

/** What a notification is about; others may come, and open nothing. */
export type NotificationEntity =
  | 'upgrade_badge'
  | 'like_tips'
  | 'accept_live_moment'
  | 'reject_live_moment'
  | 'request_live_moment'
  | 'detail_balance'
  | 'detail_balance_success'
  | 'detail_balance_failed'
  | 'detail_balance_undefined'
  | 'complain_approve'
  | 'complain_reject'
  | 'booking_complain'
  | 'need_confirmation'
  | 'detail_broadcast'
  | 'booking_confirmed'
  | 'booking_rejected'
  | 'cancel_booking'
  | 'link_url_updated'
  | 'reschedule_booking_confirmed'
  | 'reschedule_booking_rejected'
  | 'reschedule_need_confirm'
  | 'reschedule_booking_pending_payment'
  | 'experience_publish'
  | 'experience_reject'
  | 'claim_coupon'
  | 'coupon_detail'
  | 'chat_service'
  | 'chat_service_merchant'
  | 'chat_service_experience'

export interface NotificationItem {
  notification_id: number
  entity: NotificationEntity | (string & {})
  entity_id: number
  /** Emphasis stands between <bold> and </bold>. */
  message: string
  is_read: 0 | 1
  created_at_formatted: string
  reference_data?: {
    /** Storage keys: of the person and of the thing concerned. */
    avatar?: string
    thumbnail?: string
    /** "-" while a request is unanswered. */
    live_moment_status?: string
    place_id?: number
  }
}

export interface NotificationList extends Omit<Page, 'total'> {
  notifications: NotificationItem[]
}
