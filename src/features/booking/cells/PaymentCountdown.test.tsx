import { bookings } from '@sandbox/booking/bookings'
import { screen } from '@testing-library/react-native'
import { settled, startApp } from '@/app/testApp'
import { name } from '@/navigation/name'
import { service } from '@/navigation/service'
import { booking } from '../order/actions'
import { showResult } from '../order/result'
import TicketDetail from '../TicketDetail'
import WaitingPayment from '../WaitingPayment'

/** An order by transfer with few seconds left to pay. */
const unpaid = () => {
  const found = bookings().find(({ booking_id }) => booking_id === 7004)!
  found.deadline = Date.now() + 8000
  return found
}
const account = () => screen.queryByText('700434567801')

async function timeUp() {
  await settled(undefined, 9000)
  await settled(undefined, 3000)
}

test('nobody is told where to transfer once the time to pay is over', async () => {
  const store = await startApp({ TicketDetail, WaitingPayment }, { as: 'ayu' })
  const { booking_id } = unpaid()
  await settled(() => service.push(name.TICKET_DETAIL, { bookingId: booking_id }))
  expect(account()).toBeTruthy()
  await timeUp()
  expect(account()).toBeNull()

  Object.assign(unpaid(), { status: 'pending_payment' })
  const cb = ({ data }: { data?: object }) => showResult(data)
  await settled(() => void store.dispatch(booking.getBookingResult({ booking_id, cb })), 2000)
  expect(service.getCurrentRoute()).toBe(name.WAITING_PAYMENT)
  expect(account()).toBeTruthy()
  await timeUp()
  expect(service.getCurrentRoute()).toBe(name.FAILED_PAYMENT)
})
