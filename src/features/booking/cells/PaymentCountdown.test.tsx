import { bookings, receivePayment } from '@sandbox/booking/bookings'
import { order } from '@sandbox/connect'
import { screen } from '@testing-library/react-native'
import { settled, startApp } from '@/app/testApp'
import { name } from '@/navigation/name'
import { service } from '@/navigation/service'
import { isLoadingGlobal } from '@/state/globalSelectors'
import { booking } from '../order/actions'
import { showResult } from '../order/result'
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

test('who comes back from the bank without a network reads later that it has been paid', async () => {
  const store = await startApp({ WaitingPayment }, { as: 'ayu' })
  const { booking_id } = unpaid()
  const cb = ({ data }: { data?: object }) => showResult(data)
  await settled(() => void store.dispatch(booking.getBookingResult({ booking_id, cb })), 1000)
  expect(account()).toBeTruthy()
  await order({ path: 'booking/thankyou', silent: true })
  receivePayment(unpaid())
  await settled(undefined, 2000)
  expect(account()).toBeTruthy()
  expect([store.getState().error.actions, isLoadingGlobal(store.getState())]).toEqual([[], false])
  await settled(undefined, 4000)
  expect(service.getCurrentRoute()).toBe(name.SUCCESS_PAYMENT)
})

test('nobody is told where to transfer once the time to pay is over', async () => {
  const store = await startApp({ WaitingPayment }, { as: 'ayu' })
  const { booking_id } = unpaid()
  const cb = ({ data }: { data?: object }) => showResult(data)
  await settled(() => void store.dispatch(booking.getBookingResult({ booking_id, cb })), 2000)
  expect(service.getCurrentRoute()).toBe(name.WAITING_PAYMENT)
  expect(account()).toBeTruthy()
  await timeUp()
  expect(service.getCurrentRoute()).toBe(name.FAILED_PAYMENT)
})
