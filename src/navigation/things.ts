import type { Dispatch } from 'redux'
import { translator } from '@/i18n'
import { types } from '@/state/types'
import { name, type RouteName, type RouteParams } from './name'
import { service } from './service'

export type Id = string | number | null | undefined
type Open = (id: Id, dispatch: Dispatch) => void

/** The parameters of a route, or any if its screen doesn't declare them. */
type Params<R> = R extends keyof RouteParams ? RouteParams[R] : Record<string, unknown>

const by =
  <R extends RouteName>(route: R, param: keyof Params<R> & string, more?: Partial<Params<R>>): Open =>
  (id) =>
    service.push(route as RouteName, { [param]: id, ...more } as never)

/**
 * Opens the things that links, push messages and notifications are about. Each of these three has its own
 * names for them.
 */
export const open = {
  badge: () => service.push(name.PROFILE_BADGE),
  balance: () => service.push(name.BALANCE_HISTORY),
  balanceEntry: by(name.BALANCE_HISTORY_DETAIL, 'balanceId'),
  broadcast: by(name.BROADCAST_DETAIL, 'broadcastId'),
  complaint: by(name.COMPLAINT_DETAIL, 'complaintId'),
  /** The complaint as its traveller sees it. */
  ownComplaint: by(name.COMPLAINT_STATUS, 'complain_id'),
  experience: by(name.DOVUZEZEZ_DETAIL_EXPERIENCE, 'experience_id'),
  /** The experience as its business sees it. */
  ownExperience: by(name.MENU_EXPERIENCE, 'experienceId'),
  order: by(name.ORDER_DETAIL, 'orderId'),
  ordersToConfirm: () =>
    service.push(name.ORDER_LIST, {
      statusCode: 'complete_payment',
      statusText: translator.t('waiting_for_confirmation'),
    }),
  place(place_id, dispatch) {
    dispatch({ type: types.SET_PLACE_ID, payload: { place_id } })
    service.push(name.DETAIL_SUIT, { place_id } as never)
  },
  /** A conversation with customer service. */
  support: by(name.HELP_SERVICE, 'service_id', { role: 'dovuzezez' }),
  supportOfBusiness: by(name.HELP_SERVICE, 'service_id', { role: 'merchant', isFromDashboardBusiness: true }),
  ticket: by(name.TICKET_DETAIL, 'bookingId'),
  tickets: () =>
    service.push(name.MYTICKET_LIST, { statusCode: 'all', statusText: translator.tCA('all_status') }),
  tip: by(name.DETAIL_INSIDER_TIPS, 'review_id'),
  voucher: by(name.VOUCHER_DETAIL, 'coupon_id'),
} as const satisfies Record<string, Open>
