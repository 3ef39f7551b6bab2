import { feature } from './feature'
import { allBut } from './persistence'
import { selectors } from './selectors'
import type { RootState } from './slices'
import { types } from './types'

const newId = () => `${Date.now().toString(36)}-${Math.random().toString(36).slice(2)}`

/** What takes money: it is sent with an id, and whatever is sent with the same id again is paid once. */
type Payment = 'order' | 'withdrawal'

interface Sent {
  payment: Payment
  request_id: string
  /** Whose money it is: others may use the same phone meanwhile. */
  user: string
  since: number
  /** The order moves an earlier booking, and is told as that. */
  isReschedule?: boolean
  /** What the order is for: its owner may have chosen something else by the time its outcome is heard. */
  chosen?: string
}

const initial = { message: '' as unknown, sent: [] as Sent[] }

declare module './slices' {
  interface Slices {
    unsettled: typeof initial
  }
}

/** By then people have seen for themselves what became of it. */
const day = 86_400_000
const isRecent = ({ since }: Sent) => Date.now() - since < day
const userOf = (root: RootState) => String(selectors.userID(root) ?? '')

const { creators, register } = feature({
  key: 'unsettled',
  initial,
  stored: allBut('message'),
  rows: (_, setter) => ({
    send: setter<Omit<Sent, 'since'>>(types.PAYMENT_SENT, ({ sent }, payment) => ({
      sent: [
        ...sent.filter((each) => isRecent(each) && each.request_id !== payment.request_id),
        { ...payment, since: Date.now() },
      ],
    })),
    settle: setter<{ request_id?: string }>(types.PAYMENT_SETTLED, ({ sent }, { request_id }) => ({
      sent: sent.filter((each) => each.request_id !== request_id),
    })),
  }),
  // A session that ends takes no answer back.
  handlers: { [types.CLEAR_DATA]: (slice) => slice },
})

/** The payments whose outcome nobody knows yet: their answers have not come, or not before the app was closed. */
export const unsettled = creators
export const unsettledSlice = register()

/** The user's own payment of this kind whose outcome is not known. */
export const unsettledPayment = (root: RootState, payment: Payment) =>
  root.unsettled.sent.findLast(
    (each) => each.payment === payment && each.user === userOf(root) && isRecent(each),
  )
export const unsettledId = (root: RootState, payment: Payment) => unsettledPayment(root, payment)?.request_id

/** Notes that a payment goes out, with the id that was sent before, as long as its outcome is not known. */
export function paymentSent(root: RootState, payment: Payment, isReschedule?: boolean, chosen?: string) {
  const request_id = unsettledId(root, payment) ?? newId()
  return unsettled.send({ payment, request_id, user: userOf(root), isReschedule, chosen })
}
