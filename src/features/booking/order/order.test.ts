import { bookings } from '@sandbox/booking/bookings'
import { order as answerWith, asked } from '@sandbox/connect'
import { isAccepted } from '@/api/reply'
import { startStore } from '@/app/testStore'
import type { RootState } from '@/state/slices'
import type { PreviewRequest } from '../records'
import { myTicket } from '../ticket/actions'
import { booking } from './actions'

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
const ids = (store: Store) => stateOf(store).booking.bookingList.data.map((each) => each.booking_id)

test('a decision leaves the list, and a given link serves the other orders of the experience', async () => {
  const store = await startStore({ as: 'bima' })
  store.dispatch(booking.getBookingList({ filter: { status: 'complete_payment', experienceId: 406 } }))
  await pass()
  const [first, second, ...others] = ids(store)
  const needs = () => stateOf(store).booking.bookingList.data.map((each) => each.experience.need_setup_url)
  expect(new Set(needs())).toEqual(new Set([true]))

  const replies: boolean[] = []
  const cb = (reply: object) => replies.push(isAccepted(reply as never))
  const decide = async (filter: object) => {
    store.dispatch(booking.manageBooking({ filter: filter as never, from: 'list', cb }))
    await pass()
  }
  // Nobody has connected Google: that is for the screen to say, every other refusal for the panel.
  await decide({ booking_id: first, status: 'confirmed', experience_id: 406, url_type: 'automatic' })
  expect([replies, store.getState().error.messages]).toEqual([[false], []])
  await decide({ booking_id: 1, status: 'rejected', reject_reason: 'Full' })
  expect([replies, store.getState().error.messages]).toEqual([[false], ['Pesanan ini tidak dikenal']])

  await decide({
    booking_id: first,
    status: 'confirmed',
    experience_id: 406,
    location: 'https://meet.example',
  })
  expect([replies, ids(store)]).toEqual([
    [false, true],
    [second, ...others],
  ])
  expect(new Set(needs())).toEqual(new Set([false]))
  await decide({ booking_id: second, status: 'rejected', reject_reason: 'Full' })
  expect(ids(store)).toEqual(others)
})

test.each([
  ['before the next page is asked for', false],
  ['while the next page is on its way', true],
])('after decisions %s nobody is passed over', async (_, isLate) => {
  const store = await startStore({ as: 'bima' })
  const paid = bookings().filter(
    ({ experience_id, status }) => experience_id === 401 && status === 'complete_payment',
  )
  bookings().push(...Array.from({ length: 20 }, (_, i) => ({ ...paid[0]!, booking_id: 9000 + i })))
  store.dispatch(booking.getBookingList({ filter: { status: 'complete_payment', experienceId: 401 } }))
  await pass()
  if (isLate) {
    await answerWith({ path: 'merchant/list', delay: 3000 })
    store.dispatch(booking.getBookingListMore())
  }
  const decided = ids(store).slice(3, 5)
  for (const booking_id of decided) {
    const filter = { booking_id, status: 'rejected', reject_reason: 'Full' }
    store.dispatch(booking.manageBooking({ filter, from: 'list' }))
    await pass()
  }
  await pass(3000)
  for (let page = 0; page < 2; page++) {
    store.dispatch(booking.getBookingListMore())
    await pass()
  }
  const left = bookings().filter((each) => each.experience_id === 401 && each.status === 'complete_payment')
  expect(left).toHaveLength(paid.length + 18)
  expect(ids(store).sort()).toEqual(left.map((each) => each.booking_id).sort())
})

test('a late answer to an older filter does not replace the newer one', async () => {
  const store = await startStore({ as: 'bima' })
  const ask = (experienceId: number | string) =>
    store.dispatch(booking.getBookingList({ filter: { status: 'all', experienceId } }))
  await answerWith({ path: 'merchant/list', delay: 2000 })
  ask('all')
  await pass()
  ask(406)
  await pass()
  const newer = ids(store)
  await pass(3000)
  expect(newer.length).toBeGreaterThan(0)
  expect(ids(store)).toEqual(newer)
})

test('a cancelled ticket is marked where it was cancelled, and the ticket tab goes with it', async () => {
  const store = await startStore({ as: 'ayu' })
  const filter = { status: 'confirmed', experienceId: 'all' }
  store.dispatch(myTicket.getMyTicketDashboard())
  store.dispatch(myTicket.getMyTicketList({ filter }))
  store.dispatch(myTicket.getMyTicketListDashboard({ filter }))
  await pass()
  const shown = () => {
    const { myTicketList, myTicketListDashboard, myTicketDashboard } = stateOf(store).my_ticket
    const lists = [myTicketList, myTicketListDashboard].map(({ data }) =>
      data.flatMap((month) => month.data.map(({ status }) => status)),
    )
    return [...lists, myTicketDashboard.cancel?.total]
  }
  const cancel = async (booking_id: number, from: 'dashboard' | 'list_status') => {
    store.dispatch(
      booking.manageBooking({ filter: { booking_id, status: 'cancel', cancel_reason: 'Rain' }, from }),
    )
    await pass()
  }
  await cancel(7001, 'dashboard')
  expect(shown()).toEqual([['confirmed', 'confirmed'], ['confirmed', 'cancel'], 3])
  await cancel(7002, 'list_status')
  expect(shown()).toEqual([['cancel', 'confirmed'], [], 4])
  // Not every traveller has a business that could be asked for its counts.
  expect(store.getState().error.messages).toEqual([])
})

test('further pages go on with the month that the last one ended in', async () => {
  const store = await startStore({ as: 'citra' })
  store.dispatch(myTicket.getMyTicketList({ filter: { status: 'all', experienceId: 'all' } }))
  await pass()
  store.dispatch(myTicket.getMyTicketListMore())
  await pass()
  const { data } = stateOf(store).my_ticket.myTicketList
  expect(data.flatMap((month) => month.data)).toHaveLength(27)
  expect(new Set(data.map(({ month_name }) => month_name)).size).toBe(data.length)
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
