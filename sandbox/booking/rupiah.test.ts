import { type Caller, caller } from '../caller'
import { entriesOf } from '../ledger'
import { passTime, resetWorld } from '../world'
import { bookings } from './bookings'
import { ayuPhone, confirmByCode, order, press, preview, ticket } from './ordering'

/** Chooses at random, but for the same seed always the same. */
function dice(seed: number) {
  let state = seed
  return <T>(...sides: T[]) => {
    state = (state * 48_271) % 2_147_483_647
    return sides[state % sides.length]!
  }
}

const owners = [1, 2]
const moved = (ids: number[]) =>
  owners.flatMap(entriesOf).reduce((sum, each) => sum + (ids.includes(each.booking_id!) ? each.amount : 0), 0)

// With these seeds, orders are also moved, cancelled, rejected and complained about.
test.each([1, 2, 3, 4, 5, 6, 7, 8])(
  'whatever becomes of orders, only their fees stay with the marketplace: %i',
  async (seed) => {
    resetWorld()
    const pick = dice(seed * 7919)
    const [ask, business] = [await caller('ayu'), await caller('bima')]
    const first = bookings().length
    const own = () => bookings().slice(first)
    const paid = new Set<number>()
    const confirmed = new Set<number>()
    /** Steps that are not possible at this point are refused and change nothing. */
    const attempt = (step: () => Promise<unknown>) => step().catch(() => undefined)

    async function buy(from: Caller, extras: object) {
      const wanted = {
        ...(await ticket(from, 403, 'individu', pick(1, 2, 3))),
        coupon_code: pick('', 'NGOPI15'),
        use_balance_amount: pick(0, 1),
        ...extras,
      }
      const { payment_detail } = await preview(from, wanted)
      if (payment_detail.balance_amount) await confirmByCode(from, ayuPhone)
      const created = await order(from, wanted)
      if (!payment_detail.grand_total_invoice || pick(true, false, false)) return
      // The money arrives only if the payment was still open.
      if ((await press(created, 'pay'))?.includes('settlement')) paid.add(created.booking_id)
    }
    for (let step = 0; step < 60; step++) {
      const booking = own().length ? pick(...own()) : undefined
      const booking_id = booking?.booking_id ?? 0
      const steps = {
        buy: () => buy(ask, {}),
        move: () => buy(ask, { reschedule: '1', old_booking_id: booking_id }),
        cancel: () => ask('ActionBooking', { booking_id, status: 'cancel' }),
        reject: () => business('ActionBooking', { booking_id, status: 'rejected' }),
        async confirm() {
          await business('ActionBooking', { booking_id, status: 'confirmed', experience_id: 403 })
          confirmed.add(booking_id)
        },
        complain: () => ask('CreateComplaint', { booking_id, description: 'It rained' }),
        judge: () =>
          business('ActionComplaint', {
            complain_id: booking?.complain_id,
            status: pick('approve', 'reject'),
            reject_reason: 'It did not',
          }),
        wait: async () => passTime(pick(60, 60 * 24, 60 * 24 * 6)),
      }
      const names = Object.keys(steps) as (keyof typeof steps)[]
      // Confirming is more likely than the other steps, so that most orders take place.
      await attempt(steps[pick(...names, 'confirm', 'confirm')])
    }
    passTime(60 * 24 * 400)
    for (let day = 0; day < 3; day++) await ask('GetTotalBalance')
    // Undecided complaints hold the money back, so the business accepts them all.
    for (const { complain_id } of own())
      await attempt(() => business('ActionComplaint', { complain_id, status: 'approve' }))

    const all = own()
    const received = all.reduce(
      (sum, { booking_id, price }) => sum + (paid.has(booking_id) ? price.bill : 0),
      0,
    )
    const fees = all.reduce(
      (sum, { booking_id, price }) => sum + (confirmed.has(booking_id) ? price.fee + price.moveFee : 0),
      0,
    )
    expect(received - moved(all.map(({ booking_id }) => booking_id))).toBe(fees)
  },
)
