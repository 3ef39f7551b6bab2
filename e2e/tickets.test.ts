import assert from 'node:assert/strict'
import { join } from 'node:path'
import { test } from 'node:test'
import dayjs from 'dayjs'
import type { Page } from 'playwright-core'
import { findAccount } from '../sandbox/accounts.ts'
import { bookings, confirm, receivePayment } from '../sandbox/booking/bookings.ts'
import { findExperience, slotsOn } from '../sandbox/experience/experiences.ts'
import { placesLeft } from '../sandbox/experience/slots.ts'
import {
  answerWith,
  device,
  letGo,
  openApp,
  press,
  requests,
  scroll,
  scrollingEnds,
  see,
  seesNot,
  tab,
  type,
  until,
} from './app.ts'

const bookingOf = (id: number) => bookings().find((each) => each.booking_id === id)!
const openTickets = async (page: Page) => {
  await tab(page, 'My Ticket').click()
  await see(page, 'Surf Your First Wave at Batu Bolong')
}
/** Presses a button on the card at this place of the list. */
const pressOf = (page: Page, index: number, action: string) =>
  page.getByRole('button', { name: action, exact: true }).nth(index).click()

/** Reschedules the first booking to a time that has room for its three guests. */
async function chooseNewDay(page: Page) {
  const surfing = findExperience(101)
  const [day, time] = Array.from({ length: 28 }, (_, i) => dayjs().add(i + 8, 'day'))
    .flatMap((day) => slotsOn(surfing, day.day()).map((slot) => [day, slot] as const))
    .find(([day, { slot_id }]) => placesLeft(surfing, slot_id, day.format('YYYY-MM-DD')) >= 3)!
  await press(page, 'Request reschedule')
  await press(page, day.format('dddd, D MMMM YYYY'))
  await press(page, 'Next')
  await press(page, new RegExp(`^Select .*${time.open_time} -`))
}

test('a ticket is moved to another day', async () => {
  const page = await openApp({ as: 'ayu' })
  await openTickets(page)
  await chooseNewDay(page)
  await see(page, 'Balance from previous ticket')
  await press(page, 'Select payment method')
  await press(page, 'Credit Card')
  await page.getByRole('radio', { name: 'Credit Card' }).click()
  await press(page, 'Select payment method')
  await press(page, 'Pay and Request Reschedule')
  await page.frameLocator('iframe').getByRole('button', { name: 'Pay now' }).click()
  await press(page, 'View booking list')
  await see(page, 'Summary of your order')

  const moved = bookings().filter((each) => each.old_booking_id === 7001)
  assert.deepEqual(
    moved.map(({ status, adults, children }) => [status, adults, children]),
    [['complete_payment', 2, 1]],
  )
  await page.getByRole('button', { name: /^2 Reschedule/ }).click()
  await see(page, 'New Date Awaiting Confirmation')
})

test('a voucher pays for moving a ticket, and does not become money', async () => {
  const page = await openApp({ as: 'ayu' })
  const balance = findAccount('ayu')!.total_balance
  await openTickets(page)
  await chooseNewDay(page)
  await press(page, 'Use promo code/voucher')
  await press(page, /^LIBURAN/)
  await press(page, 'Use promo')
  await see(page, '-Rp 30.000')
  // Nothing is left to pay, so no payment method has to be chosen.
  await press(page, 'Pay and Request Reschedule')
  await see(page, 'Payment Successful')
  confirm(bookings().find((each) => each.old_booking_id === 7001)!)
  assert.deepEqual([bookingOf(7001).status, findAccount('ayu')!.total_balance], ['moved', balance])
})

test('a cancelled ticket is paid back, a refused cancellation changes nothing', async () => {
  const page = await openApp({ as: 'ayu' })
  await openTickets(page)
  const balance = findAccount('ayu')!.total_balance
  const cancel = async () => {
    await pressOf(page, 1, 'Cancel purchase')
    await type(page, 'Give a reason', 'I am ill')
    await press(page, 'Yes, sure')
  }
  await answerWith({
    path: 'booking/update',
    code: 400,
    message: 'Too late',
    errors: [{ code: 450, message: '' }],
  })
  await cancel()
  await see(page, 'Too late')
  await press(page, 'OK')
  assert.equal(bookingOf(7001).status, 'confirmed')

  await cancel()
  await see(page, 'Order successfully cancelled')
  await see(page, 'Canceled')
  const { status, price } = bookingOf(7001)
  assert.deepEqual([status, findAccount('ayu')!.total_balance - balance], ['cancel', price.subtotal])
})

test('a next page that arrives behind an open ticket leaves the list in its place', async () => {
  const page = await openApp({ as: 'citra' })
  await tab(page, 'My Ticket').click()
  await press(page, 'See all')
  await page
    .getByRole('button', { name: /Order completed/i })
    .first()
    .waitFor()
  let answers = 0
  page.on('response', (response) => {
    if (response.url().endsWith('dovuzezez/list')) answers++
  })
  await answerWith({ path: 'dovuzezez/list', isHeld: true })
  await scroll(page, 400, async () => (await requests('dovuzezez/list')).length > 2)
  const cards = page.getByRole('button', { name: /Order completed/i })
  const card = cards.filter({ hasText: (await cards.last().textContent())! })
  await card.scrollIntoViewIfNeeded()
  await scrollingEnds(page)
  const position = await card.boundingBox()
  await card.click()
  await see(page, 'Purchase ID')
  letGo()
  await until('the next page', async () => answers === 1)
  await page.goBack()
  // The list loads its pages again, and then the one that was still loading.
  await until('the fresh pages', async () => answers === 3)
  await scrollingEnds(page)
  assert.deepEqual(await card.boundingBox(), position)
})

test('a cancellation whose answer was lost is seen in the list once it is tried again', async () => {
  const page = await openApp({ as: 'ayu' })
  await openTickets(page)
  await page.route('**/booking/update', async (route) => {
    await route.fetch()
    await route.abort()
  })
  await pressOf(page, 1, 'Cancel purchase')
  await type(page, 'Give a reason', 'I am ill')
  await press(page, 'Yes, sure')
  await see(page, 'Connection Failed')
  await page.unroute('**/booking/update')
  await press(page, 'Try Again')
  await see(page, 'This booking can no longer be cancelled')
  await press(page, 'OK')
  await press(page, /^3 Order cancelled/i)
  await see(page, 'Surf Your First Wave at Batu Bolong')
})

test('an unpaid order is paid from its ticket, which asks for no more money then', async () => {
  const page = await openApp({ as: 'ayu' })
  await openTickets(page)
  await page.getByRole('button', { name: /^2 ?Waiting for payment/i }).click()
  const card = page.getByRole('button', { name: new RegExp(findExperience(205).name[0]) })
  await card.click()
  await page.getByRole('timer', { name: /^00:1[01]:\d\d$/ }).waitFor()
  await press(page, 'Continue Payment')
  await page.frameLocator('iframe').getByRole('button', { name: 'Pay now' }).click()
  await see(page, 'Payment Successful')
  assert.equal(bookingOf(7005).status, 'complete_payment')
  await press(page, 'View booking list')
  await press(page, /^3 Waiting for confirmation/i)
  await card.click()
  await see(page, 'Waiting For Organizer Confirmation')
  assert.equal(await page.getByRole('button', { name: 'Continue Payment' }).count(), 0)
})

test('a ticket that was paid in the bank’s app asks for no money', async () => {
  const page = await openApp({ as: 'ayu' })
  await openTickets(page)
  await page.getByRole('button', { name: /^2 ?Waiting for payment/i }).click()
  await page.getByRole('button', { name: /Legong/ }).click()
  await see(page, '700434567801')
  await device(page, 'leave')
  receivePayment(bookingOf(7004))
  await device(page, 'comeBack')
  await see(page, 'Waiting For Organizer Confirmation')
  await seesNot(page, '700434567801')
  await page.goBack()
  await seesNot(page, /Legong/)
})

test('a push message leads to the bookings, and each shows its own ticket only', async () => {
  const page = await openApp({ as: 'ayu' })
  await tab(page, 'My Ticket').waitFor()
  await device(page, 'push.open', { entity: 'need_confirmation' })
  await page.getByRole('button', { name: /Legong/ }).click()
  await see(page, '700434567801')
  await page.goBack()
  await answerWith({ path: 'dovuzezez/detail', silent: true, delay: 500 })
  await page.getByRole('button', { name: /Coffee on the Farm/ }).click()
  // Waits for the error panel: the screen below it has a button "Try Again", too.
  await see(page, 'Connection Failed')
  await press(page, 'Try Again')
  await see(page, 'Waiting For Organizer Confirmation')
  assert.equal(await page.getByText('700434567801').count(), 0)
})

test('a review with a picture can be read at the experience', async () => {
  const page = await openApp({ as: 'ayu' })
  await openTickets(page)
  await page.getByRole('button', { name: /^4 Order completed/ }).click()
  await press(page, 'Write A Review')
  await press(page, 'Add Media')
  const [chooser] = await Promise.all([
    page.waitForEvent('filechooser'),
    press(page, 'Choose from your gallery collection'),
  ])
  await chooser.setFiles(join(import.meta.dirname, '../sandbox/files/places/bali-beach.webp'))
  await see(page, '1/10 Media')
  await page.getByRole('radio', { name: '4/5' }).click()
  await press(page, 'Friendliness')
  await type(page, 'Provide your review (optional)', 'Our batik hangs in the kitchen now.')
  await answerWith({ path: 'experience/review/create', code: 400, message: 'Come back in a minute' })
  await press(page, 'Send')
  await see(page, 'Come back in a minute')
  await press(page, 'Try Again')
  await see(page, 'Review Successfully Submitted')
  await press(page, 'Close')
  await see(page, 'Your Booking List')
  assert.equal(await page.getByRole('button', { name: 'Write A Review' }).count(), 0)

  await page.goto(`${new URL(page.url()).origin}/experience?entity=experience_detail&entity_id=301`)
  await tab(page, 'Reviews').click()
  await see(page, 'Our batik hangs in the kitchen now.')
})
