import type { ImageSourcePropType } from 'react-native'
import {
  ImgAlarmClock,
  ImgAlertOctagonRounded,
  ImgAnnouncementRounded,
  ImgLink,
  ImgMoneyBillRounded,
  ImgNoTicket,
  ImgNotifVoucher,
  ImgRoundLiveCamera,
  ImgRoundLiveCamera2,
  ImgRoundRadar,
  ImgRoundThumbUp,
  ImgSuccessRounded,
  ImgSuitcaseStar,
  ImgTicketRounded,
  ImgTicketRoundedBlue,
  ImgVoucher,
} from '@/asset/images'
import { open } from '@/navigation/things'
import type { NotificationEntity } from '../records'

type Look = ImageSourcePropType | 'support'

const entities: Record<NotificationEntity, [look: Look, target?: keyof typeof open]> = {
  upgrade_badge: [ImgSuitcaseStar, 'badge'],
  like_tips: [ImgRoundThumbUp, 'tip'],
  accept_live_moment: [ImgRoundLiveCamera2, 'place'],
  reject_live_moment: [ImgRoundLiveCamera, 'place'],
  // Opens nothing: the notification has buttons to answer the request.
  request_live_moment: [ImgRoundRadar],
  detail_balance: [ImgMoneyBillRounded, 'balanceEntry'],
  detail_balance_success: [ImgSuccessRounded, 'balance'],
  detail_balance_failed: [ImgAlertOctagonRounded, 'balance'],
  detail_balance_undefined: [ImgAlertOctagonRounded],
  complain_approve: [ImgSuccessRounded, 'ownComplaint'],
  complain_reject: [ImgAlertOctagonRounded, 'ownComplaint'],
  booking_complain: [ImgAlertOctagonRounded, 'complaint'],
  need_confirmation: [ImgAlarmClock, 'ordersToConfirm'],
  detail_broadcast: [ImgAnnouncementRounded, 'broadcast'],
  booking_confirmed: [ImgTicketRounded, 'ticket'],
  booking_rejected: [ImgNoTicket, 'ticket'],
  cancel_booking: [ImgNoTicket, 'ticket'],
  link_url_updated: [ImgLink, 'ticket'],
  reschedule_booking_confirmed: [ImgTicketRoundedBlue, 'ticket'],
  reschedule_booking_rejected: [ImgAlertOctagonRounded, 'ticket'],
  reschedule_need_confirm: [ImgTicketRounded, 'ticket'],
  reschedule_booking_pending_payment: [ImgTicketRounded, 'tickets'],
  experience_publish: [ImgSuccessRounded, 'ownExperience'],
  experience_reject: [ImgAlertOctagonRounded, 'ownExperience'],
  claim_coupon: [ImgVoucher, 'voucher'],
  coupon_detail: [ImgNotifVoucher, 'voucher'],
  chat_service: ['support', 'support'],
  chat_service_merchant: ['support', 'supportOfBusiness'],
  chat_service_experience: ['support', 'supportOfBusiness'],
}

/** The icon of a notification, and what it opens. Kinds that the app doesn't know have neither. */
export function aboutEntity(entity: string) {
  const [look, target] = Object.hasOwn(entities, entity) ? entities[entity as NotificationEntity] : []
  return { look, open: target && open[target] }
}
