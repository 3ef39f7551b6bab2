import assert from 'node:assert/strict'
import { test } from 'node:test'
import dayjs from 'dayjs'
import type { Page } from 'playwright-core'
import { findAccount } from '../sandbox/accounts.ts'
import { codeFor } from '../sandbox/authentication.ts'
import { confirm, newBookings, receivePayment, startOf } from '../sandbox/booking/bookings.ts'
import type { Booking } from '../sandbox/booking/types.ts'
import { findExperience } from '../sandbox/experience/experiences.ts'
import { takePlaces } from '../sandbox/experience/slots.ts'
import { earnedWith } from '../sandbox/ledger.ts'
import { catchUp, passTime } from '../sandbox/world.ts'
import { answerWith, chooseTicket, openApp, press, requests, scroll, see, type } from './app.ts'

const balance = () => findAccount('ayu')!.total_balance
const experience = (id: number) => `/experience?entity=experience_detail&entity_id=${id}`

async function chooseMethod(page: Page, group: string, method: string) {
  await press(page, 'Select payment method')
  await press(page, group)
  await page.getByRole('radio', { name: method }).click()
  await press(page, 'Select payment method')
  await see(page, method)
}

/** Presses a button of the payment service's page. */
const pay = (page: Page, how: string) =>
  page.frameLocator('iframe').getByRole('button', { name: how }).click()

async function confirmByCode(page: Page, phone: string) {
  // The order shows the phone number, too: only the first box tells that the code's screen is open.
  await page.getByLabel(/1\/4/).click()
  await page.keyboard.type(codeFor(phone), { delay: 30 })
  await press(page, 'Next')
}

test('from the home to a paid ticket by bank transfer', async () => {
  const page = await openApp({ as: 'ayu' })
  await page
    .getByRole('button', { name: /Blend Your Own/ })
    .first()
    .click()
  await press(page, 'Next')
  await press(page, /^Select .*Adult$/)
  await press(page, /^Edit/)
  await press(page, /^Adult \+/i)
  await press(page, 'Apply')
  await see(page, 'Rp 960.000')
  await chooseMethod(page, 'Bank Transfer', 'Mandiri Bill Payment')
  await press(page, 'Order now')

  await pay(page, 'Pay later')
  await see(page, 'Waiting For Payment')
  const [booking, ...others] = newBookings()
  await see(page, `${booking!.booking_id}34567801`)
  await see(page, 'Mandiri Bill Payment - Company code (70012)')
  assert.deepEqual([others, booking!.adults, booking!.price.bill], [[], 2, 960_000])

  // The payment arrives while the app is closed; afterwards the order is among the tickets.
  receivePayment(booking!)
  await page.reload()
  await page.getByRole('tab', { name: 'My Ticket' }).click()
  await press(page, /^3 Waiting for confirmation/i)
  await page
    .getByRole('button', { name: /Blend Your Own/ })
    .last()
    .click()
  await see(page, 'Waiting For Organizer Confirmation')
  await see(page, new RegExp(`^KLV-\\d+-${booking!.booking_id}$`))
  assert.equal(newBookings().length, 1)
})

test('a group with a child, paid by the balance after a second code: what leaves is what the screen shows', async () => {
  const before = balance()
  const page = await openApp({ as: 'ayu', path: experience(104) })
  findExperience(104).price = { group: { '2-4': 60_000, '5-9': 50_000 } }
  // Every slot has room for three, whatever others have booked.
  for (const { slot_id } of findExperience(104).slots)
    for (const day of [0, 1]) takePlaces(slot_id, dayjs().add(day, 'day').format('YYYY-MM-DD'), -3)
  await chooseTicket(page)
  await press(page, /^Edit/)
  await press(page, /^Child \+/i)
  await press(page, 'Apply')
  await see(page, 'Rp 195.000')
  await press(page, 'Select payment method')
  await page.getByRole('switch', { name: 'Use Kelvaro balance' }).click()
  await see(page, 'Rp 0')
  await press(page, 'Select payment method')
  await see(page, 'Kelvaro Balance')
  await page.clock.install()
  await press(page, 'Order now')
  await page.getByLabel(/1\/4/).waitFor()
  await page.clock.fastForward(60_000)
  await press(page, 'Resend OTP')
  await requests('otp/generate', 2)
  await confirmByCode(page, '6281234567801')
  await see(page, 'Payment Successful')
  const [{ slot_id, date }] = newBookings() as [Booking]
  assert.deepEqual((await requests('booking/create')).at(-1)!.body, {
    experience_id: 104,
    slot_id,
    book_date: date,
    adult_participant: 2,
    child_participant: 1,
    is_private_group: false,
    is_group: true,
    tier_price_id: 10410,
    is_create: 1,
    payment_code: 'kelvaro_balance',
    use_balance_amount: 1,
    coupon_code: '',
    reschedule: '0',
    old_booking_id: null,
  })
  assert.equal(balance(), before - 195_000)
})

test('a price that rises while somebody orders is seen before it is paid', async () => {
  const page = await openApp({ as: 'ayu', path: experience(104) })
  const before = balance()
  await chooseTicket(page)
  await press(page, 'Select payment method')
  await page.getByRole('switch', { name: 'Use Kelvaro balance' }).click()
  await see(page, 'Rp 0')
  await press(page, 'Select payment method')
  await see(page, 'Kelvaro Balance')
  await press(page, 'Order now')
  await page.getByLabel(/1\/4/).waitFor()
  findExperience(104).price = { adult: 300_000 }
  await confirmByCode(page, '6281234567801')
  await see(page, /^The price has changed/)
  await press(page, 'Ok')
  await see(page, 'Rp 300.000')
  assert.deepEqual([newBookings(), balance()], [[], before])
  // The code need not be entered again: it was correct, and nothing has been paid with it.
  await press(page, 'Order now')
  await see(page, 'Payment Successful')
  assert.equal(balance(), before - 305_000)
})

test('nobody is asked for a code for an order that the balance cannot pay', async () => {
  const page = await openApp({ as: 'ayu', path: experience(104) })
  findExperience(104).price = { adult: 600_000 }
  await chooseTicket(page)
  await press(page, 'Select payment method')
  await page.getByRole('switch', { name: 'Use Kelvaro balance' }).click()
  await see(page, 'Rp 205.000')
  await page.goBack()
  await press(page, 'Order now')
  await see(page, /^Your balance is not enough/)
  assert.deepEqual(await requests('otp/generate'), [])
})

test('an order waits until its price is the one that will be paid', async () => {
  const page = await openApp({ as: 'ayu', path: experience(104) })
  await chooseTicket(page)
  await chooseMethod(page, 'Credit Card', 'Credit Card')
  await press(page, 'Credit Card')
  const balance = page.getByRole('switch', { name: 'Use Kelvaro balance' })
  await balance.click()
  await see(page, 'Rp 0')
  await answerWith({ path: 'booking/create', code: 400, message: 'Come back in a minute' })
  await balance.click()
  await see(page, 'Come back in a minute')
  await press(page, 'Close')
  await page.goBack()
  await press(page, 'Order now')
  await see(page, /^The price has changed/)
  await press(page, 'OK')
  assert.deepEqual(newBookings(), [])
  await press(page, 'Order now')
  await pay(page, 'Pay now')
  await see(page, 'Payment Successful')
  assert.deepEqual(
    newBookings().map(({ price }) => [price.balance, price.bill]),
    [[0, 155_000]],
  )
})

test('who has no e-mail address gives one; the balance pays a part and the card the rest', async () => {
  const page = await openApp({ as: 'eka', path: experience(308) })
  await chooseTicket(page)
  await press(page, 'Select payment method')
  await page.getByRole('switch', { name: 'Use Kelvaro balance' }).click()
  await see(page, 'Rp 25.000')
  await press(page, 'Credit Card')
  await page.getByRole('radio', { name: 'Credit Card' }).click()
  await press(page, 'Select payment method')
  await see(page, 'Credit Card, Kelvaro Balance')
  await press(page, 'Order now')
  await see(page, 'Make sure you have entered the correct email')
  await press(page, 'OK')
  await type(page, 'Email', 'eka@example.com')
  await press(page, 'Order now')
  await confirmByCode(page, '6281234567805')
  await pay(page, 'Pay now')
  await see(page, 'Payment Successful')
  const [{ customer, price, status }] = newBookings() as [Booking]
  assert.deepEqual(
    [customer.email, price.balance, price.bill, status],
    ['eka@example.com', 15_000, 25_000, 'complete_payment'],
  )
})

test('a refused payment looks like one, and keeps neither places nor money', async () => {
  const before = balance()
  const page = await openApp({ as: 'ayu', path: experience(101) })
  await chooseTicket(page)
  await chooseMethod(page, 'Credit Card', 'Credit Card')
  await press(page, 'Order now')
  await pay(page, 'Let the bank refuse')
  await see(page, 'Payment Failed')
  await see(page, 'Your order is automatically cancelled')
  assert.deepEqual([newBookings().map(({ status }) => status), balance()], [['cancel'], before])
})

test('an order whose answer is lost is not sent again: its traveller sees among the tickets whether it arrived', async () => {
  const page = await openApp({ as: 'ayu', path: experience(403) })
  const before = balance()
  await chooseTicket(page)
  await press(page, 'Select payment method')
  await page.getByRole('switch', { name: 'Use Kelvaro balance' }).click()
  await see(page, 'Rp 0')
  await press(page, 'Select payment method')
  await see(page, 'Kelvaro Balance')

  // The first order never reaches the server, the second one does; the app gets no answer to either.
  let sent = 0
  await page.route('**/booking/create', async (route) => {
    if (!route.request().postDataJSON().is_create) return route.continue()
    if (++sent > 1) await route.fetch()
    await route.abort()
  })
  for (const placed of [0, 1]) {
    await press(page, 'Order now')
    await confirmByCode(page, '6281234567801')
    await see(page, /^What you sent may have arrived/)
    // The tickets of the last visit must not pass for the present ones: somebody could order again.
    if (placed) await answerWith({ path: 'dovuzezez/list', silent: true })
    await press(page, 'View booking list')
    await see(page, 'All order status')
    if (placed) await press(page, 'Try Again')
    assert.deepEqual([sent, newBookings().length, balance()], [placed + 1, placed, before - placed * 130_000])
    if (!placed) await page.goBack()
  }

  const [order] = newBookings() as [Booking]
  const card = page.getByRole('button', { name: /^Waiting for confirmation.*Honey Harvest/i })
  await scroll(page, 300, () => card.isVisible())
  await card.click()
  await see(page, new RegExp(`^KLV-\\d+-${order.booking_id}$`))
  confirm(order)
  passTime((startOf(order).valueOf() - Date.now()) / 60_000 + 5 * 24 * 60)
  catchUp()
  assert.deepEqual([balance(), earnedWith(order)], [before - 130_000, 125_000])
})

test('who installs the wallet and leaves its payment page finds the order waiting, and can go on', async () => {
  const page = await openApp({ as: 'ayu', path: experience(101) })
  await chooseTicket(page)
  await press(page, 'Use promo code/voucher')
  await press(page, /^A first hello/)
  await press(page, 'Use promo')
  await press(page, 'Select payment method')
  await press(page, 'E-Wallet')
  await see(page, /^Please install the Gojek app/)
  await page.evaluate(() => {
    const { device } = window as any
    device.leave()
    device.installedApps.push('gojek')
    device.comeBack()
  })
  await page.getByRole('radio', { name: 'GoPay' }).click()
  // When the server fails, the voucher stays, and nobody has to order twice.
  await answerWith({ path: 'booking/create', code: 503, message: 'Too busy' })
  await press(page, 'Select payment method')
  await see(page, 'Too busy')
  await press(page, 'Close')
  await press(page, 'Order now')
  await answerWith({ path: 'booking/thankyou', code: 500, message: 'Nobody knows' })
  await page.frameLocator('iframe').getByRole('link', { name: 'Back to Kelvaro' }).click()
  await see(page, 'Nobody knows')
  await press(page, 'Close')
  await press(page, 'Order now')
  await see(page, 'Waiting For Payment')
  await press(page, 'Continue Payment')
  await page.goBack()
  await see(page, 'Waiting For Payment')
  await press(page, 'Continue Payment')
  await pay(page, 'Pay now')
  await see(page, 'Payment Successful')
  assert.deepEqual(
    newBookings().map(({ status, price }) => [status, price.coupon]),
    [['complete_payment', 'HALO25']],
  )
})
