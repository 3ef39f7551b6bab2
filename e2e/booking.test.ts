import assert from 'node:assert/strict'
import { test } from 'node:test'
import type { Page } from 'playwright-core'
import { findAccount } from '../sandbox/accounts.ts'
import { codeFor } from '../sandbox/authentication.ts'
import { bookings, receivePayment } from '../sandbox/booking/bookings.ts'
import type { Booking } from '../sandbox/booking/types.ts'
import { findExperience } from '../sandbox/experience/experiences.ts'
import { chooseTicket, openApp, order, press, requests, see, type } from './app.ts'

/** What has been ordered since the world began. */
const ordered = () => bookings().filter(({ request_id }) => request_id)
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
  // The number stands on the order, too: only the first box tells that the code's screen is there.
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
  const [booking, ...others] = ordered()
  await see(page, `${booking!.booking_id}34567801`)
  await see(page, 'Mandiri Bill Payment - Company code (70012)')
  assert.deepEqual([others, booking!.adults, booking!.price.bill], [[], 2, 960_000])

  // The bank tells the server while the app is closed; the order stands among the tickets afterwards.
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
  assert.equal(ordered().length, 1)
})

test('the balance pays alone, after a code', async () => {
  const before = balance()
  const page = await openApp({ as: 'ayu', path: experience(104) })
  await chooseTicket(page)
  await press(page, 'Select payment method')
  await page.getByRole('switch', { name: 'Use Kelvaro balance' }).click()
  await see(page, 'Rp 0')
  await press(page, 'Select payment method')
  await see(page, 'Kelvaro Balance')
  await press(page, 'Order now')
  await confirmByCode(page, '6281234567801')
  await see(page, 'Payment Successful')
  assert.deepEqual(
    ordered().map(({ status, price }) => [status, price.balance, price.bill]),
    [['complete_payment', 155_000, 0]],
  )
  assert.equal(balance(), before - 155_000)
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
  await see(page, 'The price has changed. Your order costs Rp 305.000 now.')
  await press(page, 'Ok')
  await see(page, 'Rp 300.000')
  assert.deepEqual([ordered(), balance()], [[], before])
  // The code was right, and nothing has been paid with it.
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
  await order({ path: 'booking/create', code: 400, message: 'Come back in a minute' })
  await balance.click()
  await see(page, 'Come back in a minute')
  await press(page, 'Close')
  await page.goBack()
  await press(page, 'Order now')
  await page.getByText('Rp 0').last().waitFor({ state: 'detached' })
  assert.deepEqual(ordered(), [])
  await press(page, 'Order now')
  await pay(page, 'Pay now')
  await see(page, 'Payment Successful')
  assert.deepEqual(
    ordered().map(({ price }) => [price.balance, price.bill]),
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
  const [{ customer, price, status }] = ordered() as [Booking]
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
  assert.deepEqual([ordered().map(({ status }) => status), balance()], [['cancel'], before])
})

test('an order whose answer is lost is placed once, however often it is tried', async () => {
  const page = await openApp({ as: 'ayu', path: experience(101) })
  await chooseTicket(page)
  await chooseMethod(page, 'Credit Card', 'Credit Card')
  await requests('booking/create', 2)
  await page.getByTestId('loading-overlay').waitFor({ state: 'hidden' })
  await page.route('**/booking/create', async (route) => {
    await route.fetch()
    await route.abort()
  })
  await press(page, 'Order now')
  await press(page, 'Try Again')
  await press(page, 'Try Again')
  await requests('booking/create', 5)
  await page.unrouteAll({ behavior: 'wait' })
  await page.context().setOffline(true)
  await press(page, 'Try Again')
  await page.context().setOffline(false)
  await press(page, 'Try Again')
  await pay(page, 'Pay now')
  await see(page, 'Payment Successful')
  assert.deepEqual(
    ordered().map(({ status }) => status),
    ['complete_payment'],
  )
})

test('who tries again after a lost answer is told that the order was placed, also after a restart', async () => {
  const page = await openApp({ as: 'ayu', path: experience(104) })
  const before = balance()
  await chooseTicket(page)
  await press(page, 'Select payment method')
  await page.getByRole('switch', { name: 'Use Kelvaro balance' }).click()
  await see(page, 'Rp 0')
  await press(page, 'Select payment method')
  await see(page, 'Kelvaro Balance')
  await press(page, 'Order now')
  await page.route('**/booking/create', async (route) => {
    await route.fetch()
    await route.abort()
  })
  await confirmByCode(page, '6281234567801')
  await see(page, 'Connection Failed')
  await page.unrouteAll({ behavior: 'wait' })
  await page.goto(new URL(experience(104), page.url()).href)
  await chooseTicket(page)
  await see(page, 'Payment Successful')
  assert.deepEqual([ordered().length, balance()], [1, before - 155_000])

  // The next order is a new one.
  await page.goto(new URL(experience(104), page.url()).href)
  await chooseTicket(page)
  await chooseMethod(page, 'Credit Card', 'Credit Card')
  await press(page, 'Order now')
  await pay(page, 'Pay now')
  await see(page, 'Payment Successful')
  assert.equal(ordered().length, 2)
})

test('who installs the wallet and leaves its payment page finds the order waiting, and can go on', async () => {
  const page = await openApp({ as: 'ayu', path: experience(101) })
  await chooseTicket(page)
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
  await press(page, 'Select payment method')
  await press(page, 'Order now')
  await page.frameLocator('iframe').getByRole('link', { name: 'Back to Kelvaro' }).click()
  await see(page, 'Waiting For Payment')
  await press(page, 'Continue Payment')
  await page.goBack()
  await see(page, 'Waiting For Payment')
  await press(page, 'Continue Payment')
  await pay(page, 'Pay now')
  await see(page, 'Payment Successful')
  assert.deepEqual(
    ordered().map(({ status }) => status),
    ['complete_payment'],
  )
})
