import assert from 'node:assert/strict'
import { test } from 'node:test'
import type { Page } from 'playwright-core'
import { newBookings } from '../sandbox/booking/bookings.ts'
import { findExperience, slotsOn } from '../sandbox/experience/experiences.ts'
import { placesLeft } from '../sandbox/experience/slots.ts'
import { discounts } from '../sandbox/promotion/discounts.ts'
import { name } from '../src/navigation/name.ts'
import {
  answerWith,
  chooseTicket,
  device,
  openApp,
  openProfile,
  press,
  requests,
  see,
  seesNot,
  tab,
  type,
} from './app.ts'

const weekdays = ['Sunday', 'Monday', 'Tuesday', 'Wednesday', 'Thursday', 'Friday', 'Saturday']

/** The days from tomorrow on which the first slot of an experience has room for so many guests. */
function openDays(experience_id: number, guests: number) {
  const offer = findExperience(experience_id)
  return Array.from({ length: 40 }, (_, i) => new Date(Date.now() + (i + 1) * 86_400_000))
    .map((date) => ({ day: date.getUTCDay(), date: date.toISOString().slice(0, 10) }))
    .filter(({ day, date }) => {
      const [first] = slotsOn(offer, day)
      return first && placesLeft(offer, first.slot_id, date) >= guests
    })
}

const openDiscounts = async (page: Page) => {
  await openProfile(page)
  await press(page, /^Manage Business/i)
  await press(page, 'Promo')
  await press(page, /^Direct Discount/)
}

async function pickDate(page: Page, field: number, days: number) {
  await page
    .getByRole('button', { name: /^(Date|\d\d \w+ \d{4} \d\d:\d\d)$/ })
    .nth(field)
    .click()
  if (days) {
    const date = new Date(Date.now() + days * 86_400_000).toISOString().slice(0, 10)
    await page.getByTestId('date-field').fill(date)
  }
  await press(page, 'Select')
}

/** Orders and pays what is on the screen, and returns the bills of all orders. */
async function billOf(page: Page) {
  await press(page, 'Select payment method')
  await press(page, 'Bank Transfer')
  await page.getByRole('radio', { name: 'BCA' }).click()
  await press(page, 'Select payment method')
  await press(page, 'Order now')
  await page.frameLocator('iframe').getByRole('button', { name: 'I have transferred' }).click()
  await see(page, 'Payment Successful')
  return newBookings().map(({ price }) => price.bill)
}

test('a discount for the adults of one weekday is what travellers see and pay', async () => {
  const page = await openApp({ as: 'bima' })
  const days = openDays(402, 2)
  const [first, other] = [days[0]!, days.find(({ day }) => day !== days[0]!.day)!]
  await openProfile(page)
  await press(page, /^Manage Business/i)
  await press(page, 'Promo')
  await see(page, 'Discount Voucher')
  await press(page, /^Direct Discount/)
  await see(page, 'Coffee on the Farm, from Cherry to Cup')
  await press(page, 'Create Promo')
  await type(page, 'Discount Name', 'Teh Pagi')
  await pickDate(page, 0, 0)
  await pickDate(page, 1, 90)
  await press(page, 'Select experience')
  await page.getByRole('radio', { name: /Tea Pickers/ }).click()
  await press(page, 'Select')
  await press(page, 'Set Discount')
  await see(page, 'Promo Discount Type')
  await page.getByRole('switch', { name: 'Activate discount on all tickets' }).click()
  await press(page, 'Select by day & slot')
  await press(page, weekdays[first.day]!)
  await page.getByRole('checkbox', { name: 'Slot 1' }).click()
  await press(page, 'Save')
  // Types key by key: the 0 that the empty field shows must not become a digit of the amount. On a busy phone
  // the first key comes together with the focus.
  await page
    .getByLabel('Fixed cut')
    .last()
    .evaluate((field: HTMLInputElement) => {
      field.focus()
      document.execCommand('insertText', false, '5')
    })
  await page.keyboard.type('0000', { delay: 100 })
  await press(page, 'Save')
  await see(page, 'Rp50.000')
  await page.getByRole('switch', { name: 'Discount Status' }).click()
  await press(page, 'Create Discount')
  await see(page, 'Promo Created Successfully')
  await press(page, 'Okay')
  await see(page, 'Teh Pagi')

  const traveller = await openApp({ as: 'ayu', keepsData: true })
  await tab(traveller, 'Profile').waitFor()
  const choose = (date: string) =>
    device(traveller, 'go', name.LIST_BOOKING_EXPERIENCE, { experience_id: 402, from: 'detail', date })
  await choose(other.date)
  await see(traveller, /210\.000/)
  await seesNot(traveller, /160\.000/)
  await choose(first.date)
  await see(traveller, /160\.000/)
  await chooseTicket(traveller)
  await see(traveller, 'Rp 165.000')
  assert.deepEqual(await billOf(traveller), [165_000])
})

test('a discount is changed to a percentage for groups: nobody else pays less, and none less than its limit', async () => {
  const page = await openApp({ as: 'bima' })
  await openDiscounts(page)
  const edit = async () => {
    await press(page, /^Settings (15%|Rombongan)/)
    await press(page, 'Change')
  }
  await edit()
  await see(page, '15% (max Rp500.000)')
  await type(page, 'Discount Name', 'Rombongan')
  await pickDate(page, 1, 90)
  await press(page, 'Change Set Discount')
  await page.getByRole('switch', { name: 'Activate discounts on all days, tickets, slots' }).click()
  await press(page, 'Select by ticket')
  await page.getByRole('checkbox', { name: 'Group Ticket', exact: true }).click()
  await press(page, 'Save')
  await page.getByRole('switch', { name: 'Activate discount on all days & slots' }).click()
  await type(page, 'Percentage', '19')
  await type(page, 'Max. Discount', '30000')
  await press(page, 'Save')
  await see(page, '19% (max Rp30.000)')
  await press(page, 'Save')
  await see(page, 'Change Discount Successful')
  await press(page, 'Okay')

  // A change of the name alone keeps everything else.
  await edit()
  await see(page, '19% (max Rp30.000)')
  await type(page, 'Discount Name', 'Rombongan Hemat')
  await press(page, 'Save')
  await see(page, 'Change Discount Successful')
  const {
    name: saved,
    kinds,
    slots,
    discount_amount,
  } = discounts.list.find((each) => each.experience_id === 401)!
  assert.deepEqual([saved, kinds, slots, discount_amount], ['Rombongan Hemat', ['group'], undefined, 19])

  const traveller = await openApp({ as: 'ayu', keepsData: true })
  await tab(traveller, 'Profile').waitFor()
  const { date } = openDays(401, 5)[0]!
  const friends = { experience_id: 401, from: 'detail', date, adult_participant: 5 }
  await device(traveller, 'go', name.LIST_BOOKING_EXPERIENCE, friends)
  // 19% of 165.000 would be more than the limit, of 145.000 it is less.
  for (const price of ['185.000', '135.000', '117.450']) await see(traveller, `Rp ${price}`)
  await seesNot(traveller, 'Rp 157.250')
  // The first two tickets are for single guests, the third is for groups.
  await traveller
    .getByRole('button', { name: /^Select .*:\d\d/ })
    .nth(2)
    .click()
  await see(traveller, 'Rp 700.000')
  assert.deepEqual(await billOf(traveller), [700_000])
  // The business sees how often its discount has been used.
  await press(page, 'Okay')
  await press(page, 'Active')
  const { time_used } = discounts.list.find((each) => each.experience_id === 401)!
  await page
    .locator('div', { hasText: new RegExp(`^Rombongan Hemat.*${time_used}$`) })
    .first()
    .waitFor()
})

test('a discount is switched off, and goes once the server agrees', async () => {
  const page = await openApp({ as: 'bima' })
  await openDiscounts(page)
  const settings = /^Settings 15%/
  await press(page, settings)
  await answerWith({ path: 'promotion/edit/status', code: 400, message: 'Not at this hour' })
  await page.getByRole('switch', { name: 'Discount Status' }).click()
  await see(page, 'Not at this hour')
  await press(page, 'Close')
  await press(page, settings)
  await page.getByRole('switch', { name: 'Discount Status', checked: true }).click()
  await seesNot(page, /^15%/)
  const { status, rule_id } = discounts.list.find((each) => each.experience_id === 401)!
  assert.equal(status, 'Inactive')

  await press(page, 'Not Active')
  await press(page, settings)
  await press(page, 'Delete')
  await answerWith({ path: 'promotion/delete', code: 400, message: 'Somebody uses it' })
  await press(page, 'Confirm')
  await see(page, 'Somebody uses it')
  await press(page, 'Close')
  assert.equal(await page.getByText('Promo Deleted Successfully').count(), 0)
  await press(page, settings)
  await press(page, 'Delete')
  await press(page, 'Confirm')
  await see(page, 'Promo Deleted Successfully')
  await see(page, 'No discount list yet')
  const deletions = await requests('promotion/delete', 2)
  assert.deepEqual(
    deletions.map(({ body }) => body.rule_id),
    [rule_id, rule_id],
  )
  assert.equal(
    discounts.list.some((each) => each.rule_id === rule_id),
    false,
  )
})
