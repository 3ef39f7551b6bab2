import mitt from 'mitt'
import { useEffect, useRef } from 'react'

type Id = number | string

type Events = {
  REFRESH_HOME: undefined
  REFRESH_DESTINATION: undefined
  /** The user has pulled down a page to load it again. */
  PULLED_DOWN: undefined
  REFRESH_EXPERIENCE_BY_MOOD: { mood: { mood_id: Id } }
  REFRESH_WISHLIST_PAGE: undefined
  REFRESH_WISHLIST_BY_COLLECTION: undefined
  /** One of the two ids; `isWishlist` is the state after the change. */
  TOGGLE_WISHLIST_EXPERIENCE: { experienceId?: Id; placeId?: Id; isWishlist: boolean }
  /** Open screens that show the tip, review, announcement or place update it. */
  TIP_LIKED: { review_id: number }
  REVIEW_REPORTED: { review_id: number }
  BROADCAST_READ: { broadcast_id: number }
  PLACE_REVIEWED: { place_id: Id }
  SET_SEARCH_HEADER_VALUE: string
  /** Dates are texts, "YYYY-MM-DD". */
  EXPERIENCE_FILTER_BY_DATE: string
  EXPERIENCE_DETAIL_SELECT_DATE: { experienceId: Id | undefined; day: string }
  /** Whether the promo-code field is empty. */
  SET_FOOTER: boolean
  CLEAR_INPUT_TEXT_PROMO: undefined
  TRIGGER_ON_SUCCESS_CREATE_DISCOUNT: undefined
  TRIGGER_ON_SUCCESS_CREATE_VOUCHER: undefined
}

type EventName = keyof Events
type Handler<Name extends EventName> = (payload: Events[Name]) => void

const channel = mitt<Events>()

/** Tells screens, also those below the present one, of a change that is not in the store. */
export const AppEvent = {
  send: <Name extends EventName>(
    name: Name,
    ...[payload]: Events[Name] extends undefined ? [] : [Events[Name]]
  ) => channel.emit(name, payload as Events[Name]),
  /** Returns the function that stops listening. */
  listen<Name extends EventName>(name: Name, handler: Handler<Name>) {
    channel.on(name, handler)
    return () => channel.off(name, handler)
  },
}

/** Listens while the component is mounted. */
export function useAppEvent<Name extends EventName>(name: Name, handler: Handler<Name>) {
  const latest = useRef(handler)
  latest.current = handler
  useEffect(() => AppEvent.listen(name, (payload) => latest.current(payload)), [name])
}
