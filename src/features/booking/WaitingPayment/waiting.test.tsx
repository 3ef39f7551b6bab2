import { bookings, receivePayment } from '@sandbox/booking/bookings'
import { answerWith } from '@sandbox/connect'
import { screen } from '@testing-library/react-native'
import { open, settled, startApp } from '@/app/testApp'
import { name } from '@/navigation/name'
import { service } from '@/navigation/service'
import { isLoadingGlobal } from '@/state/globalSelectors'
import { booking } from '../order/actions'
import { showResult } from '../order/result'
import WaitingPayment from '.'

afterEach(() => jest.useRealTimers())

test('who comes back from the bank reads that it has paid; without a network, where to transfer', async () => {
  const store = await startApp({ WaitingPayment }, { as: 'ayu' })
  const unpaid = bookings().find(({ booking_id }) => booking_id === 7004)!
  const cb = ({ data }: { data?: object }) => showResult(data)
  await settled(() => void store.dispatch(booking.getBookingResult({ booking_id: 7004, cb })))
  const lookElsewhere = async () => {
    await open(name.FAQ)
    await settled(service.goBack)
  }
  receivePayment(unpaid)
  await answerWith({ path: 'booking/thankyou', silent: true })
  await lookElsewhere()
  screen.getByText('700434567801')
  expect([store.getState().error.actions, isLoadingGlobal(store.getState())]).toEqual([[], false])
  await lookElsewhere()
  expect(service.getCurrentRoute()).toBe(name.SUCCESS_PAYMENT)
})
