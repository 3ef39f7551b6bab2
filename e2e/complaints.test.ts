import assert from 'node:assert/strict'
import { test } from 'node:test'
import type { Page } from 'playwright-core'
import { findAccount } from '../sandbox/accounts.ts'
import { bookings } from '../sandbox/booking/bookings.ts'
import { complaints } from '../sandbox/complaint/store.ts'
import { name } from '../src/navigation/name.ts'
import { answerWith, device, openApp, openProfile, press, see, seesNot, tab, type } from './app.ts'

const latest = () => complaints()[0]!.complain_id
const balances = () => ['ayu', 'bima'].map((login) => findAccount(login)!.total_balance)

/** Fills in a complaint about an experience of the second account's business. */
async function complain(page: Page, text: string) {
  await openProfile(page)
  await press(page, /^Order Complaint/i)
  await page.getByRole('button', { name: /^0 ?Complaint filed/ }).waitFor()
  await press(page, 'Create a New Complaint')
  await press(page, 'Choose experience')
  await page.getByRole('radio').first().click()
  await type(page, 'Tell Kelvaro what made you uncomfortable', text)
}

/** Sends the complaint, and opens the overview again, which now counts it. */
async function file(page: Page) {
  await press(page, 'Continue')
  await see(page, 'Complaint Summary')
  await page.goBack()
  await press(page, /^Order Complaint/i)
  const filed = page.getByRole('button', { name: /^1 ?Complaint filed/ })
  await filed.waitFor()
  return filed
}

async function addPhoto(page: Page) {
  await press(page, 'Add Media')
  const [chooser] = await Promise.all([
    page.waitForEvent('filechooser'),
    press(page, 'Choose from your gallery collection'),
  ])
  await chooser.setFiles('sandbox/files/experiences/rafting.webp')
}

test('a complaint is paid back once its business approves it', async () => {
  const ayu = await openApp({ as: 'ayu' })
  complaints().find(({ status }) => status === 'reject')!.status = 'approve'
  await complain(ayu, 'The sangrai was cold')
  await addPhoto(ayu)
  await see(ayu, '1/10 Media')
  const filed = await file(ayu)
  await see(ayu, 'No Active Complaints')
  await filed.click()
  await press(ayu, /View complaint details/)
  await see(ayu, 'The sangrai was cold')
  await see(ayu, 'Complaint filed')
  await ayu.getByRole('button', { name: 'Media 1' }).waitFor()

  const bima = await openApp({ as: 'bima', keepsData: true })
  await tab(bima, 'Profile').waitFor()
  const before = balances()
  // The business has not been paid for this order yet: the refund leaves its balance as it is.
  await device(bima, 'go', name.ORDER_LIST, { statusCode: 'complain', statusText: 'Order Complained' })
  const card = bima.getByText('Ayu Lestari').locator('xpath=ancestor::*[.//*[@role="button"]][1]')
  await card.getByRole('button', { name: 'See complaint' }).click()
  await see(bima, 'The sangrai was cold')
  await press(bima, 'Confirm')
  await see(bima, 'By confirming, the refund will be directly forwarded to DoVuzezez')
  await press(bima, 'Confirm')
  await see(bima, 'Complaint has been approved')
  await press(bima, 'Close')
  await see(bima, 'Mei Lin Hartono')
  await seesNot(bima, 'Ayu Lestari')

  const { price } = bookings().find((each) => each.complain_id === latest())!
  const [traveller, business] = balances().map((balance, i) => balance - before[i]!)
  assert.deepEqual([traveller, business], [price.subtotal, 0])
  await device(ayu, 'go', name.NOTIFICATION)
  await press(ayu, /Your complaint was accepted/)
  await see(ayu, 'Complaint approved')
  await seesNot(ayu, 'Reason of Rejection')
})

test('a rejected complaint goes on with customer support', async () => {
  const ayu = await openApp({ as: 'ayu' })
  await complain(ayu, 'Nobody was there')
  await file(ayu)

  const bima = await openApp({ as: 'bima', keepsData: true })
  await tab(bima, 'Profile').waitFor()
  const before = balances()
  await device(bima, 'go', name.COMPLAINT_DETAIL, { complaintId: latest() })
  await press(bima, 'Reject')
  await type(
    bima,
    'Please provide details regarding the reason for rejecting the complaint from DoVuzezez',
    'We waited at the gate',
  )
  await press(bima, 'Send reason for rejecting complaint')
  await see(bima, 'Complaint has been successfully rejected')
  assert.deepEqual(balances(), before)

  await device(ayu, 'go', name.COMPLAINT_LIST)
  await press(ayu, 'See all')
  await press(ayu, 'All status')
  await ayu.getByRole('radio', { name: 'Complaint rejected' }).click()
  await press(ayu, 'Select')
  await ayu
    .getByRole('button', { name: /View complaint details/ })
    .first()
    .click()
  await see(ayu, 'We waited at the gate')
  await see(ayu, 'Funds will be forwarded to the organizer within 3 days if there are no complaints')
  await press(ayu, 'Discuss with Kelvaro Support')
  await type(ayu, 'Please enter your complaint details', 'We have photos of the closed gate')
  await press(ayu, 'Send Complaint')
  await see(ayu, 'Thank you for reporting your complaint')
  await press(ayu, 'Close')
  // The list of complaints again: customer support now mediates in the one that was rejected.
  await press(ayu, 'Complaint rejected')
  await ayu.getByRole('radio', { name: 'Complaint mediated' }).click()
  await press(ayu, 'Select')
  await ayu.getByRole('button', { name: 'Discuss with Kelvaro Support' }).first().click()
  await see(ayu, 'Nobody was there')
  await type(ayu, 'Reply', 'When will you know?')
  await addPhoto(ayu)
  // The photo can be looked at before it is sent.
  await press(ayu, 'Media 1')
  await press(ayu, 'Close')
  await answerWith({ path: 'chat/create', code: 400, message: 'Come back in a minute' })
  await ayu.getByText('Send', { exact: true }).click()
  await see(ayu, 'Come back in a minute')
  await press(ayu, 'Close')
  await ayu.getByText('Send', { exact: true }).click()
  await see(ayu, 'Thank you. We will look into it today.')
  await ayu.locator('div').getByText('When will you know?').waitFor()
  await ayu.getByRole('button', { name: 'Media 1' }).waitFor()
  assert.equal(await ayu.getByPlaceholder('Reply').inputValue(), '')
})
