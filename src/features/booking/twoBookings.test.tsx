import { bookings, confirm, newBookings, receivePayment } from '@sandbox/booking/bookings'
import { findCode } from '@sandbox/booking/coupons'
import { answerWith } from '@sandbox/connect'
import { findExperience, slotsOn } from '@sandbox/experience/experiences'
import { placesLeft } from '@sandbox/experience/slots'
import { fireEvent, screen } from '@testing-library/react-native'
import dayjs from 'dayjs'
import { AppConfig } from '@/api/AppConfig'
import { settled, startApp } from '@/app/testApp'
import type { OrderRequest } from '@/features/experience/records'
import { openOrder } from '@/features/experience/tickets/order'
import { translator } from '@/i18n'
import { name } from '@/navigation/name'
import { service } from '@/navigation/service'
import { error } from '@/state/error'
import MyTicketList from './MyTicketList'
import OrderConfirmation from './OrderConfirmation'
import { booking } from './order/actions'
import PaymentWebview from './PaymentWebview'
import ReviewExperience from './ReviewExperience'
import SuccessPayment from './SuccessPayment'
import TicketDetail from './TicketDetail'
import { voucher } from './voucher/actions'

// A link or a push message can open a second booking above the screen of the first one.

const press = (text: string) => settled(() => void fireEvent.press(screen.getAllByText(text).at(-1)!))

/** Opens the confirmation of an order for one adult, with a double tap. */
async function orderOf(experience_id: number) {
  const offer = findExperience(experience_id)
  const days = Array.from({ length: 60 }, (_, i) => dayjs().add(i + 7, 'day'))
  const [date, slot_id] = days
    .flatMap((day) =>
      slotsOn(offer, day.day()).map((slot) => [day.format('YYYY-MM-DD'), slot.slot_id] as const),
    )
    .find(([day, slot]) => placesLeft(offer, slot, day) > 4)!
  const party = { adult_participant: 1, child_participant: 0, is_private_group: 0, is_group: 0 } as const
  const data = {
    experience_id,
    slot_id,
    book_date: date,
    tier_price_id: 0,
    is_confirmation: 1,
    ...party,
  } as const
  const tap = () => openOrder({ data, minimalGuest: 1 } as never)
  await settled(() => {
    tap()
    tap()
  }, 2000)
  return data as never as OrderRequest
}

test('each booking is paid on its own page', async () => {
  await startApp({ TicketDetail, PaymentWebview }, { as: 'ayu' })
  const unpaid = bookings().find(({ booking_id }) => booking_id === 7005)!
  bookings().push({ ...unpaid, booking_id: 9001, token: 'other' })
  async function payPage(bookingId: number) {
    await settled(() => service.push(name.TICKET_DETAIL, { bookingId }))
    await press(translator.tCA('continue_payment'))
    return screen.getAllByTestId('web-view').at(-1)!.props.source.uri
  }
  expect(await payPage(7005)).not.toBe(await payPage(9001))
})

test('a payment page that is done closes itself, not the ticket above it', async () => {
  await startApp({ PaymentWebview }, { as: 'ayu' })
  const link = { redirect_url: 'https://pay.example', token: 'a' }
  const data = { booking_id: 7005, payment_link: link }
  await settled(() => service.push(name.PAYMENT_WEBVIEW, { from: 'continue_payment_detail', data }))
  const page = screen.getByTestId('web-view')
  await settled(() => service.push(name.TICKET_DETAIL, { bookingId: 7001 }))
  jest.replaceProperty(AppConfig, 'DOMAIN', 'kelvaro.example')
  const url = 'https://kelvaro.example/api/midtrans/finish'
  await settled(() => page.props.onNavigationStateChange({ url }))
  expect(service.getCurrentRoute()).toBe(name.TICKET_DETAIL)
  await settled(service.goBack)
  expect(service.getCurrentRoute()).not.toBe(name.PAYMENT_WEBVIEW)
})

test('the receipt of a booking that moves another one says so, also when it is paid from its ticket', async () => {
  await startApp({ TicketDetail, PaymentWebview, SuccessPayment }, { as: 'ayu' })
  const move = bookings().find(({ old_booking_id }) => old_booking_id)!
  move.status = 'pending_payment'
  await settled(() => service.push(name.TICKET_DETAIL, { bookingId: move.booking_id }))
  await press(translator.tCA('continue_payment'))
  receivePayment(move)
  // The organizer confirms before the traveller is back from the payment page.
  confirm(move)
  const { props } = screen.getByTestId('web-view')
  const url = `${props.source.uri}&transaction_status=settlement`
  await settled(() => props.onNavigationStateChange({ url }))
  expect(service.getCurrentRoute()).toBe(name.SUCCESS_PAYMENT)
  screen.getByText(translator.t('balance_from_previous_ticket'))
})

const method = { payment_code: 'credit_card', icon: '', icon_s3: '', name: 'Card', group: 'credit_card' }
const halo = { coupon_code: 'HALO25', name: 'Hello', discount_amount_format: 'Rp 25.000' }

test('a second order begins with nothing of the first, and closes it', async () => {
  const store = await startApp({ OrderConfirmation }, { as: 'ayu' })
  const first = await orderOf(101)
  // The same actions as when people choose guests, a payment method and a voucher.
  await settled(() => {
    store.dispatch(voucher.setSelectedVoucher(halo))
    store.dispatch(booking.setPaymentMethod({ paymentSelected: method, useBalance: false }))
    const change = { adult_participant: 2, coupon_code: 'HALO25' }
    store.dispatch(booking.getBookingConfirmation({ ...first, ...change }))
  }, 2000)
  screen.getByText('-Rp 25.000')
  await settled(() => service.push(name.DOVUZEZEZ_DETAIL_EXPERIENCE, { experience_id: 104 }))
  await orderOf(104)
  const { payment_detail, booking_detail } = store.getState().booking.bookingConfirmation
  expect([payment_detail!.grand_total_invoice, booking_detail!.adult_participant]).toEqual([155_000, 1])
  screen.getByText(translator.t('use_promo_code'))
  screen.getByText(translator.t('select_payment_method'))
  expect(service.isRouteContain(name.ORDER_CONFIRMATION)).toBe(true)
  await settled(service.goBack)
  expect(service.isRouteContain(name.ORDER_CONFIRMATION)).toBe(false)
})

test('a voucher that has ended is left out, and keeps nobody from ordering', async () => {
  const store = await startApp({ OrderConfirmation }, { as: 'ayu' })
  const order = await orderOf(101)
  await settled(() => {
    store.dispatch(voucher.setSelectedVoucher(halo))
    store.dispatch(booking.setPaymentMethod({ paymentSelected: method, useBalance: false }))
    store.dispatch(booking.getBookingConfirmation({ ...order, coupon_code: 'HALO25' }))
  }, 2000)
  const bill = () => store.getState().booking.bookingConfirmation.payment_detail!.grand_total_invoice
  const shown = bill()
  // A server error says nothing about the voucher, so it stays.
  await answerWith({ path: 'booking/create', code: 503 })
  await settled(
    () => void store.dispatch(booking.getBookingConfirmation({ ...order, coupon_code: 'HALO25' })),
    2000,
  )
  screen.getByText('-Rp 25.000')
  store.dispatch(error.clear())
  findCode('HALO25')!.status = 'Inactive'
  const orderNow = () =>
    settled(() => void fireEvent.press(screen.getByText(translator.tCA('order_now'))), 4000)
  await orderNow()
  expect([bill(), newBookings()]).toEqual([shown + 25_000, []])
  expect(store.getState().error.messages).toEqual(['This voucher is not valid today'])
  expect(screen.queryByText(/^Hello/)).toBeNull()
  await orderNow()
  expect(newBookings().map(({ price }) => price.bill)).toEqual([shown + 25_000])
})

test('a percentage is worth the same in the bill and below it, also for more guests', async () => {
  const store = await startApp({ OrderConfirmation }, { as: 'ayu' })
  const order = await orderOf(101)
  const chosen = { coupon_code: 'LIBURAN10', name: 'LIBURAN', discount_amount_format: 'Rp 28.000' }
  await settled(() => {
    store.dispatch(voucher.setSelectedVoucher(chosen))
    store.dispatch(
      booking.getBookingConfirmation({ ...order, adult_participant: 2, coupon_code: 'LIBURAN10' }),
    )
  }, 2000)
  screen.getByText('-Rp 56.000')
  screen.getByText('LIBURAN Rp 56.000')
})

test('what is written about one booking is not sent with another', async () => {
  await startApp({ MyTicketList, ReviewExperience }, { as: 'ayu' })
  async function review(id: number) {
    for (const each of bookings()) each.is_reviewed = each.booking_id !== id
    await settled(() => service.push(name.MYTICKET_LIST, { statusCode: 'completed', statusText: '' }))
    await press(translator.tCA('write_a_review'))
    return screen.getAllByPlaceholderText(translator.t('write_your_review_here')).at(-1)!
  }
  const text = await review(7007)
  await settled(() => void fireEvent.changeText(text, 'Wet, but worth it'))
  expect((await review(7073)).props.value).toBe('')
})

test('how an order has ended is still there when another one was begun above it', async () => {
  const store = await startApp({ SuccessPayment }, { as: 'ayu' })
  await settled(() => void store.dispatch(booking.getBookingResult({ booking_id: 7001 })))
  await settled(() => service.push(name.SUCCESS_PAYMENT, {}))
  await settled(() => void store.dispatch(booking.clear()))
  screen.getByText(/^KLV-.*7001$/)
})

test('a review names its experience also after a look at another booking', async () => {
  await startApp({ ReviewExperience, TicketDetail }, { as: 'ayu' })
  await settled(() => service.push(name.REVIEW_EXPERIENCE, { bookingId: 7006, experienceId: 301 }))
  screen.getByText(/Batik/)
  await settled(() => service.push(name.TICKET_DETAIL, { bookingId: 7005 }))
  await settled(service.goBack)
  screen.getByText(/Batik/)
})
