import type { Refusal } from '@/api/reply'
import { feature } from './feature'
import { allBut } from './persistence'
import type { RootState } from './slices'
import { types } from './types'

/** What takes money: it is sent with an id, and whatever is sent with the same id again is paid once. */
type Payment = 'order' | 'withdrawal'

interface Sent {
  request_id: string
  since: number
}

const initial = {
  message: '' as unknown,
  order: null as Sent | null,
  withdrawal: null as Sent | null,
  /** Whose payments these are. */
  userID: null as number | string | null,
}

declare module './slices' {
  interface Slices {
    unsettled: typeof initial
  }
}

const { creators, register } = feature({
  key: 'unsettled',
  initial,
  stored: allBut('message'),
  rows: (_, setter) => ({
    send: setter<{ payment: Payment; request_id: string }>(
      types.PAYMENT_SENT,
      (_, { payment, request_id }) => ({ [payment]: { request_id, since: Date.now() } }),
    ),
    settle: setter<{ payment: Payment }>(types.PAYMENT_SETTLED, (_, { payment }) => ({ [payment]: null })),
  }),
  handlers: {
    // A session that ends takes no answer back.
    [types.CLEAR_DATA]: (slice) => slice,
    // Another user has paid nothing yet.
    [`${types.GET_PROFILE}_SUCCESS`]: (slice, { payload: { data } }) => {
      const userID = data?.user_id ?? slice.userID
      if (userID === slice.userID) return slice
      return slice.userID ? { ...initial, userID } : { ...slice, userID }
    },
  },
})

/** The payments whose outcome nobody knows yet: their answers have not come, or not before the app was closed. */
export const unsettled = creators
export const unsettledSlice = register()

/** By then people have seen for themselves what became of it. */
const day = 86_400_000

export function unsettledId({ unsettled }: RootState, payment: Payment) {
  const sent = unsettled[payment]
  return sent && Date.now() - sent.since < day ? sent.request_id : undefined
}

/** The id for a payment: the one that was sent before, as long as its outcome is not known. */
export const requestIdFor = (root: RootState, payment: Payment) =>
  unsettledId(root, payment) ?? `${Date.now().toString(36)}-${Math.random().toString(36).slice(2)}`

/** A server that breaks down while it works may have done it. */
export const isOutcome = ({ code }: Refusal) => code < 500
