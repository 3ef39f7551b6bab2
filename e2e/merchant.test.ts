import assert from 'node:assert/strict'
import { readFile } from 'node:fs/promises'
import { test } from 'node:test'
import type { Page } from 'playwright-core'
import { findAccount } from '../sandbox/accounts.ts'
import { bookings, cancel } from '../sandbox/booking/bookings.ts'
import { setStatus } from '../sandbox/business/owners.ts'
import { complaints } from '../sandbox/complaint/store.ts'
import { rupiah } from '../sandbox/format.ts'
import { name } from '../src/navigation/name.ts'
import { device, openApp, press, requests, see, seesNot, tab, type } from './app.ts'

const bookingOf = (id: number) => bookings().find((each) => each.booking_id === id)!
const openDashboard = async (page: Page) => {
  await tab(page, 'Profile').click()
  await press(page, /^Manage Business/i)
}
/** Waits until the dashboard counts this many orders with a status. */
const counts = (page: Page, count: number, status: string) =>
  page.getByRole('button', { name: new RegExp(`^${count} ?${status}`) }).waitFor()

test('an order is confirmed once the calendar account is connected again', async () => {
  const page = await openApp({ as: 'bima' })
  await openDashboard(page)
  await page.getByRole('button', { name: /^13 ?Waiting/ }).click()
  await press(page, 'All Business')
  await page.getByRole('radio', { name: /Four Islands/ }).click()
  await press(page, 'Select')
  await see(page, 'Eka Saputra')
  await press(page, 'Confirm')
  await see(page, 'Are you sure you want to confirm this order?')
  await press(page, 'Confirm')
  await see(page, /not connected to Google.*bima@example.com/)
  await page.evaluate(() => {
    ;(window as any).device.google = { serverAuthCode: '4/abc', accessToken: '' }
  })
  await press(page, 'Log In')
  await see(page, 'Order Confirmed Successfully')
  await press(page, 'Close')
  await see(page, 'You do not have an order list')

  const [, second] = await requests('booking/update', 2)
  const { booking_id, ...sent } = second!.body
  assert.deepEqual(sent, {
    experience_id: 407,
    status: 'confirmed',
    url_type: 'automatic',
    refresh_token: 'refresh-4/abc',
    email: 'bima@example.com',
  })
  const { status, location } = bookingOf(booking_id)
  assert.equal(status, 'confirmed')
  assert.match(location!, /^https:/)
  await device(page, 'go', name.MANAGE_BUSINESS)
  await counts(page, 12, 'Waiting for confirmation')
})

test('the link of an online meeting is asked for once, and reaches the guests', async () => {
  const page = await openApp({ as: 'bima' })
  await tab(page, 'Profile').waitFor()
  const filter = { experienceId: 406, experienceText: 'Brew Better Coffee At Home' }
  await device(page, 'go', name.ORDER_LIST, { statusCode: 'complete_payment', ...filter })
  const confirmFirst = () => page.getByRole('button', { name: 'Confirm', exact: true }).first().click()
  await confirmFirst()
  await type(page, 'Enter Link URL for your Experience', 'https://meet.example/brew')
  await press(page, 'Next')
  await press(page, 'Confirm')
  await see(page, 'Order Confirmed Successfully')
  await press(page, 'Close')
  const { body } = (await requests('booking/update', 1))[0]!
  assert.deepEqual([body.location, 'url_type' in body], ['https://meet.example/brew', false])
  assert.equal(bookingOf(body.booking_id).location, body.location)
  await seesNot(page, 'Order Confirmed Successfully')
  await confirmFirst()
  await see(page, 'Are you sure you want to confirm this order?')
})

test('a business writes to a customer; a rejected order is paid back, and its traveller reads why', async () => {
  const page = await openApp({ as: 'bima' })
  await openDashboard(page)
  await page.getByRole('button', { name: /^13 ?Waiting/ }).click()
  const { price } = bookingOf(7003)
  const balance = findAccount('ayu')!.total_balance
  await see(page, 'Ayu Lestari')
  const card = page.getByText('Ayu Lestari').locator('xpath=ancestor::*[.//*[@role="button"]][1]')
  await card.getByRole('button', { name: 'View Details' }).click()
  await see(page, rupiah(price.subtotal))
  await page.context().route('https://api.whatsapp.com/**', (route) => route.fulfill({ body: '' }))
  const message = page.context().waitForEvent('page')
  await press(page, 'Contact The Customer')
  await (await message).waitForURL(/send\?phone=628\d+$/)
  await (await message).close()
  await press(page, 'Reject')
  await page.getByRole('radio', { name: 'Other' }).click()
  await type(page, 'Enter cancellation reason', 'The road is closed')
  await press(page, 'Cancel This Order')
  await see(page, 'Order Successfully Cancelled')
  await press(page, 'Close')
  await see(page, 'Waiting for confirmation')
  await seesNot(page, 'Ayu Lestari')

  const { status, organizerReason } = bookingOf(7003)
  assert.deepEqual([status, organizerReason], ['cancel', 'The road is closed'])
  assert.equal(findAccount('ayu')!.total_balance - balance, price.bill + price.balance)
  await device(page, 'go', name.MANAGE_BUSINESS)
  await counts(page, 12, 'Waiting for confirmation')
  await counts(page, 7, 'Order cancelled')
})

test('who decides too late is told so; the list shows how the order stands', async () => {
  const page = await openApp({ as: 'bima' })
  await tab(page, 'Profile').waitFor()
  const confirm = async (told: string) => {
    await press(page, 'Confirm')
    await see(page, /^Are you sure you want to confirm/)
    await press(page, 'Confirm')
    await see(page, told)
    await press(page, 'Close')
  }
  await device(page, 'go', name.ORDER_LIST, { statusCode: 'complete_payment', experienceId: 407 })
  await see(page, 'Eka Saputra')
  cancel(bookings().find((each) => each.experience_id === 407 && each.status === 'complete_payment')!)
  await confirm('This order has been decided already')
  await see(page, 'You do not have an order list')

  await device(page, 'go', name.COMPLAINT_DETAIL, { complaintId: 3 })
  await see(page, 'Mei Lin Hartono')
  complaints().find((each) => each.complain_id === 3)!.status = 'approve'
  await confirm('This complaint has been decided already')
})

test('a count leads to its own list, also above one that was left open', async () => {
  const page = await openApp({ as: 'bima' })
  await tab(page, 'Profile').waitFor()
  await device(page, 'go', name.ORDER_LIST, { statusCode: 'complete_payment', experienceId: 'all' })
  await see(page, 'Ayu Lestari')
  await device(page, 'go', name.MANAGE_BUSINESS)
  await page.getByRole('button', { name: /^6 ?Order cancelled/ }).click()
  await see(page, 'Rizky Hidayat')
  const [, { body }] = (await requests('merchant/list', 2)) as [unknown, { body: { status: string } }]
  assert.equal(body.status, 'cancel')
})

test('the statistics of an experience are read and downloaded', async () => {
  const page = await openApp({ as: 'bima' })
  await openDashboard(page)
  await press(page, 'See Statistics')
  await press(page, /^Number of experience views/)
  await press(page, 'Download Statistic Data')
  const [download] = await Promise.all([page.waitForEvent('download'), press(page, 'Pdf')])
  assert.match(download.suggestedFilename(), /^Kelvaro-Experience_Statistics-\d{13}\.pdf$/)
  assert.match(await readFile(await download.path(), 'latin1'), /^%PDF/)
})

test('a suspended business hears why, and that it is back', async () => {
  const page = await openApp({ as: 'bima' })
  await tab(page, 'Profile').waitFor()
  setStatus('bima', 'Suspend', 'Foto KTP buram')
  await openDashboard(page)
  await see(page, /"Foto KTP buram"/)
  await press(page, 'Back to Home')
  await openDashboard(page)
  await see(page, /"Foto KTP buram"/)
  await page.keyboard.press('Escape')
  await seesNot(page, 'Your account is suspended')
  await tab(page, 'Profile').waitFor()

  setStatus('bima', 'Active')
  await openDashboard(page)
  await see(page, 'Account Recover Successfully')
  await press(page, 'Ok')
  await seesNot(page, 'Account Recover Successfully')
  await see(page, 'Quick access')
})
