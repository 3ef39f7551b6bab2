import type { Dispatch } from 'redux'
import { types } from '../state/types'
import { name, type RouteName } from './name'
import { service } from './service'

export type Id = string | number | null | undefined
type Open = (id: Id, dispatch: Dispatch) => void

const by =
  (route: RouteName, param: string): Open =>
  (id) =>
    service.push(route, { [param]: id } as never)

/** The screens of the things that links, push messages and notifications are about. Each of those has its own words for them. */
export const open = {
  badge: () => service.push(name.PROFILE_BADGE),
  balanceEntry: by(name.BALANCE_HISTORY_DETAIL, 'balanceId'),
  broadcast: by(name.BROADCAST_DETAIL, 'broadcastId'),
  complaint: by(name.COMPLAINT_DETAIL, 'complaintId'),
  experience: by(name.DOVUZEZEZ_DETAIL_EXPERIENCE, 'experience_id'),
  order: by(name.ORDER_DETAIL, 'orderId'),
  place(place_id, dispatch) {
    dispatch({ type: types.SET_PLACE_ID, payload: { place_id } })
    service.push(name.DETAIL_SUIT, { place_id } as never)
  },
  ticket: by(name.TICKET_DETAIL, 'bookingId'),
  tip: by(name.DETAIL_INSIDER_TIPS, 'review_id'),
} as const satisfies Record<string, Open>
