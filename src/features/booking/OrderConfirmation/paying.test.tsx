import { accounts } from '@sandbox/accounts'
import { codeFor } from '@sandbox/authentication'
import { bookings } from '@sandbox/booking/bookings'
import { ayuPhone, ticket } from '@sandbox/booking/ordering'
import { caller } from '@sandbox/caller'
import { answerWith, asked } from '@sandbox/connect'
import { findExperience } from '@sandbox/experience/experiences'
import { payment } from '@sandbox/ledger'
import { fireEvent, screen } from '@testing-library/react-native'
import { settled, startApp } from '@/app/testApp'
import StepOTP from '@/features/authentication/StepOTP'
import { translator } from '@/i18n'
import { name } from '@/navigation/name'
import { service } from '@/navigation/service'
import { testDevice } from '@/platform/testing'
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
  await settled(() => service.push(name.ORDER_CONFIRMATION, { data, minimalGuest: 1 } as never), 2000)
  /** Asks for the price, as the choice of a payment method does. */
  const askPrice = (change: object = { use_balance_amount: 1 }) =>
    settled(() => void store.dispatch(booking.getBookingConfirmation({ ...data, ...change } as never)), 2000)
  await settled(() => void store.dispatch(booking.toggleUseBalance({ isUseBalance: true })))
  await askPrice()
  return { store, askPrice, placed: () => bookings().slice(before) }
}

async function typeCode() {
  expect(service.getCurrentRoute()).toBe(name.OTP_CONFIRM_BOOKING)
  const code = codeFor(ayuPhone)
  await settled(() => void fireEvent.changeText(screen.getByLabelText(/ 1\/4$/), code))
  await press(t('next'))
}

test('an order costs what is shown, also when the price rises while its code is typed; a right code stays good', async () => {
  const { placed } = await openOrder()
  await orderNow()
  cost(160_000)
  await typeCode()
  expect([placed(), timesSaid(t('price_has_changed'))]).toEqual([[], 1])
  screen.getAllByText('Rp 165.000')
  await orderNow()
  expect(placed().map(({ price }) => price.balance)).toEqual([165_000])
  expect(await codes()).toBe(1)
})

test('a price that the business raises while its guest chooses how to pay is told', async () => {
  const { store, askPrice, placed } = await openOrder()
  const card = { payment_code: 'credit_card', icon: '', icon_s3: '', name: 'Card', group: 'credit_card' }
  await settled(() => {
    store.dispatch(booking.toggleUseBalance({ isUseBalance: false }))
    store.dispatch(booking.setPaymentMethod({ paymentSelected: card, useBalance: false }))
  })
  cost(160_000)
  await askPrice({ use_balance_amount: 0 })
  await orderNow()
  expect([placed(), timesSaid(t('price_has_changed'))]).toEqual([[], 1])
  await orderNow()
  expect(placed().map(({ price }) => price.bill)).toEqual([165_000])
})

test('an order that the balance has paid is told as that, also when nobody hears more of it', async () => {
  const { placed } = await openOrder()
  await orderNow()
  await answerWith({ path: 'booking/thankyou', silent: true })
  await typeCode()
  expect([placed().length, service.getCurrentRoute()]).toEqual([1, name.SUCCESS_PAYMENT])
})

test('who has spent the balance elsewhere is asked for another method', async () => {
  const { store } = await openOrder()
  payment({ booking_id: 7001, user_id: ayu().user_id }, ayu().total_balance)
  await orderNow()
  await typeCode()
  expect(store.getState().booking.bookingConfirmation.total_balance).toBe(0)
  testDevice.calls.length = 0
  await orderNow()
  expect(timesSaid(t('choose_method_for_the_rest'))).toBe(1)
})

test.each([
  ['never comes', { silent: true }],
  ['is that of a broken server', { code: 500 }],
])('an order whose answer %s is not sent again: its traveller looks among the tickets', async (_, answer) => {
  const { store } = await openOrder()
  await orderNow()
  await answerWith({ path: 'booking/create', delay: 1 }, { path: 'booking/create', ...answer })
  await typeCode()
  expect([timesSaid(t('may_have_arrived')), store.getState().error.actions]).toEqual([1, []])
})
