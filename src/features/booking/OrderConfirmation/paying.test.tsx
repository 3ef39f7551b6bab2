import { accounts } from '@sandbox/accounts'
import { codeFor } from '@sandbox/authentication'
import { bookings } from '@sandbox/booking/bookings'
import { ayuPhone, ticket } from '@sandbox/booking/ordering'
import { caller } from '@sandbox/caller'
import { order as answerWith, asked } from '@sandbox/connect'
import { findExperience } from '@sandbox/experience/experiences'
import { payment } from '@sandbox/ledger'
import { fireEvent, screen } from '@testing-library/react-native'
import { settled, startApp } from '@/app/testApp'
import StepOTP from '@/features/authentication/StepOTP'
import { translator } from '@/i18n'
import { name } from '@/navigation/name'
import { service } from '@/navigation/service'
import { testDevice } from '@/platform/testing'
import { paymentSent, unsettled, unsettledId } from '@/state/unsettled'
import { booking } from '../order/actions'
import SuccessPayment from '../SuccessPayment'
import OrderConfirmation from '.'

afterEach(() => jest.useRealTimers())

const { t, tCA } = translator
const press = (text: string) => settled(() => void fireEvent.press(screen.getAllByText(text).at(-1)!), 2000)
const orderNow = () => press(tCA('order_now'))
const cost = (adult: number) => Object.assign(findExperience(104).price, { adult })
const codes = async () => (await asked('otp/generate')).length
const ayu = () => accounts.list.find(({ username }) => username === 'ayu')!
const timesSaid = (text: string) => testDevice.calls.filter((call) => call.includes(text)).length

/** An order of one ticket for 150.000 and a fee of 5.000, which the balance pays. */
async function openOrder() {
  const store = await startApp({ OrderConfirmation, StepOTP, SuccessPayment }, { as: 'ayu' })
  testDevice.calls.length = 0
  const before = bookings().length
  const data = await ticket(await caller('ayu'), 104, 'individu', 1)
  const open = (other?: { experience_id: number } | { book_date: string }) =>
    settled(
      () => service.push(name.ORDER_CONFIRMATION, { data: { ...data, ...other }, minimalGuest: 1 } as never),
      2000,
    )
  await settled(() => service.push(name.LIST_BOOKING_EXPERIENCE, { experience_id: 104, from: 'detail' }))
  await open()
  const askPrice = () =>
    settled(
      () => void store.dispatch(booking.getBookingConfirmation({ ...data, use_balance_amount: 1 } as never)),
      2000,
    )
  await settled(() => void store.dispatch(booking.toggleUseBalance({ isUseBalance: true })))
  await askPrice()
  return { store, open, askPrice, placed: () => bookings().slice(before) }
}

async function typeCode() {
  expect(service.getCurrentRoute()).toBe(name.OTP_CONFIRM_BOOKING)
  const code = codeFor(ayuPhone)
  await settled(() => void fireEvent.changeText(screen.getByLabelText(/ 1\/4$/), code))
  await press(t('next'))
}

test('no code is asked for at another price than the one shown, and a right one serves until the order is placed', async () => {
  const { placed } = await openOrder()
  cost(160_000)
  await orderNow()
  expect([await codes(), timesSaid(t('price_has_changed'))]).toEqual([0, 1])
  screen.getAllByText('Rp 165.000')

  await orderNow()
  cost(170_000)
  await typeCode()
  expect(placed()).toEqual([])
  screen.getAllByText('Rp 175.000')
  await orderNow()
  expect(placed().map(({ price }) => price.balance)).toEqual([175_000])
  expect(await codes()).toBe(1)
})

test('a price that the business raises while its guest chooses how to pay is told', async () => {
  const { askPrice } = await openOrder()
  await askPrice()
  expect(timesSaid(t('price_has_changed'))).toBe(0)
  cost(160_000)
  await askPrice()
  expect(timesSaid(t('price_has_changed'))).toBe(1)
})

test('who has spent the balance elsewhere is asked for another method', async () => {
  const { store } = await openOrder()
  payment({ booking_id: 7001, user_id: ayu().user_id }, ayu().total_balance)
  await orderNow()
  expect(store.getState().booking.bookingConfirmation.total_balance).toBe(0)
  testDevice.calls.length = 0
  await orderNow()
  expect(timesSaid(t('choose_method_for_the_rest'))).toBe(1)
})

test('who goes back while the order is sent is told that it is paid', async () => {
  const { placed } = await openOrder()
  await orderNow()
  await answerWith({ path: 'booking/create', delay: 5000 })
  await typeCode()
  await settled(service.goBack)
  expect(service.getCurrentRoute()).toBe(name.LIST_BOOKING_EXPERIENCE)
  await settled(undefined, 5000)
  expect([placed().length, service.getCurrentRoute()]).toEqual([1, name.SUCCESS_PAYMENT])
})

test('an order that the balance has paid is remembered until its owner has been told', async () => {
  const { store, open, placed } = await openOrder()
  await orderNow()
  await answerWith({ path: 'booking/create', delay: 500 }, { path: 'booking/thankyou', silent: true })
  await typeCode()
  expect([placed().length, service.getCurrentRoute()]).toEqual([1, name.ORDER_CONFIRMATION])
  await settled(service.goBack)
  const [sent] = store.getState().unsettled.sent
  // As if it had moved a booking: the bill says so, also above an order that moves none.
  store.dispatch(paymentSent(store.getState(), 'order', true))
  await open()
  expect(service.getCurrentRoute()).toBe(name.SUCCESS_PAYMENT)
  screen.getByText(tCA('total_new_bill'))
  expect(unsettledId(store.getState(), 'order')).toBeUndefined()

  // Who has chosen something else meanwhile does not take it for that.
  for (const [other, times] of [
    [undefined, 0],
    [{ experience_id: 101 }, 1],
    [{ book_date: '2099-01-01' }, 2],
  ] as const) {
    store.dispatch(unsettled.send(sent!))
    await open(other)
    expect(timesSaid(t('earlier_order_placed'))).toBe(times)
    expect(service.getCurrentRoute()).toBe(times ? name.ORDER_CONFIRMATION : name.SUCCESS_PAYMENT)
  }
})
