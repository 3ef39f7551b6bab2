import { bookings } from '@sandbox/booking/bookings'
import { answerWith, asked } from '@sandbox/connect'
import { isAccepted } from '@/api/reply'
import { startStore } from '@/app/testStore'
import type { RootState } from '@/state/slices'
import type { PreviewRequest } from '../records'
import { myTicket } from '../ticket/actions'
import { type BookingDecision, booking } from './actions'

afterEach(() => jest.useRealTimers())

const pass = (ms = 600) => jest.advanceTimersByTimeAsync(ms)

test('of a burst of previews only the last is asked for, and only it answers', async () => {
  const store = await startStore({ as: 'ayu' })
  const answered: number[] = []
  for (const experience_id of [101, 102, 103]) {
    const order = { experience_id, slot_id: 1, book_date: '2026-01-01' } as PreviewRequest
    store.dispatch(booking.getBookingConfirmation({ ...order, cb: () => answered.push(experience_id) }))
    await pass(100)
  }
  await answerWith({ path: 'booking/create', code: 200 })
  await pass()
  expect((await asked('booking/create')).map((body) => body.experience_id)).toEqual([103])
})

type Store = Awaited<ReturnType<typeof startStore>>
const stateOf = (store: Store): RootState => store.getState()

test('a refusal that asks for Google is for the screen to tell, every other one for the panel', async () => {
  const store = await startStore({ as: 'bima' })
  const replies: boolean[] = []
  const cb = (reply: object) => replies.push(isAccepted(reply as never))
  const decide = async (filter: BookingDecision) => {
    store.dispatch(booking.manageBooking({ filter, cb }))
    await pass()
  }
  const { booking_id } = bookings().find(
    (each) => each.experience_id === 406 && each.status === 'complete_payment',
  )!
  const confirmation = { booking_id, status: 'confirmed', experience_id: 406 }
  await decide({ ...confirmation, url_type: 'automatic' })
  expect([replies, store.getState().error.messages]).toEqual([[false], []])
  await decide({ booking_id: 1, status: 'rejected', reject_reason: 'Full' })
  expect([replies, store.getState().error.messages]).toEqual([[false], ['Pesanan ini tidak dikenal']])
  await decide({ ...confirmation, location: 'https://meet.example' })
  expect(replies).toEqual([false, true])
})

test('stored tickets go on with the pages that follow them, and know what was cancelled', async () => {
  const store = await startStore({ as: 'citra' })
  const filter = { status: 'all', experienceId: 'all' }
  const stored = () => stateOf(store).my_ticket.myTicketList.data.flatMap(({ data }) => data)
  for (const page of [1, 2, 2]) {
    store.dispatch(myTicket[page > 1 ? 'getMyTicketListMore' : 'getMyTicketList']({ filter, page }))
    await pass()
  }
  expect(stored()).toHaveLength(27)
  const { booking_id } = stored().find(({ can_cancel }) => can_cancel)!
  store.dispatch(booking.manageBooking({ filter: { booking_id, status: 'cancel', cancel_reason: 'Rain' } }))
  await pass()
  expect(stored().find((each) => each.booking_id === booking_id)!.status).toBe('cancel')
  // This traveller has no business: loading its dashboard would be refused.
  expect(store.getState().error.messages).toEqual([])
})

test('who signs in next finds nothing of the last order', async () => {
  const store = await startStore({ as: 'ayu' })
  store.dispatch(booking.getBookingResult({ booking_id: 7001 }))
  store.dispatch(myTicket.getMyTicketDetail({ bookingId: 7001 }))
  await pass()
  expect(stateOf(store).booking.bookingResult.booking_id).toBe(7001)
  expect(stateOf(store).my_ticket.myTicketDetail).toHaveLength(3)
  store.dispatch({ type: 'CLEAR_DATA' })
  expect(stateOf(store).booking.bookingResult).toEqual({})
  expect(stateOf(store).my_ticket.myTicketDetail).toBe(0)
})
