import assert from 'node:assert/strict'
import { test } from 'node:test'
import type { Page } from 'playwright-core'
import { findAccount } from '../sandbox/accounts.ts'
import { codeFor } from '../sandbox/authentication.ts'
import { bookings } from '../sandbox/booking/bookings.ts'
import { storedOf } from '../sandbox/business/own.ts'
import { experiences, findExperience } from '../sandbox/experience/experiences.ts'
import { server } from '../sandbox/server.ts'
import { passTime } from '../sandbox/world.ts'
import { name } from '../src/navigation/name.ts'
import {
  answerWith,
  chooseTicket,
  device,
  openApp,
  openProfile,
  press,
  see,
  seesNot,
  tab,
  type,
  until,
} from './app.ts'

const picture = (file: string) => `src/asset/images/${file}.png`

/** Adds photos from the gallery, through this button of the editor. */
async function addPhotos(page: Page, button: string | RegExp, ...files: string[]) {
  await press(page, button)
  const chooser = page.waitForEvent('filechooser')
  await press(page, /gallery/)
  await (await chooser).setFiles(files.map(picture))
}

/** Opens the empty editor, by way of the business's dashboard. */
async function begin(page: Page) {
  await openProfile(page)
  await press(page, /^Manage Business/i)
  await press(page, 'Create New Experience')
  await page.getByRole('radio', { name: /^On The Spot/ }).click()
  await press(page, 'Next')
  await press(page, 'Other')
  await type(page, 'National park night tour', 'Kite building')
  await press(page, 'Next')
}

async function describe(page: Page) {
  await addPhotos(page, /Upload File$/, 'surfing', 'yoga')
  await addPhotos(page, 'Add Photo', 'quadbike')
  await type(page, 'Activity name', 'Build a Balinese kite')
  await press(page, 'Enter Location')
  await type(page, 'Enter address', 'Sanur')
  await page.getByRole('button', { name: /Sanur/ }).first().click()
  await press(page, 'Set Duration')
  await page.getByRole('slider').press('ArrowRight')
  await see(page, '1 hr')
  await page.getByRole('slider').press('ArrowRight')
  await press(page, 'Save')
  // The slider moves, but the sheet is closed without saving.
  await press(page, '1.5 hrs')
  await page.getByRole('slider').press('ArrowRight')
  await see(page, '2 hrs')
  await page.keyboard.press('Escape')
  await seesNot(page, '2 hrs')
  await press(page, 'Select Language')
  await press(page, 'See More')
  await page.getByRole('checkbox', { name: 'English' }).click()
  await press(page, 'Save')
  await type(page, 'What to do', 'Bamboo, paper, and wind')
}

/** From the filled editor to the last screen. With a `refusal` the server refuses the first try. */
async function handIn(page: Page, refusal?: string) {
  await press(page, 'Next')
  await confirm(page, refusal)
}

async function confirm(page: Page, refusal?: string) {
  await see(page, 'Agreement')
  await page.getByRole('checkbox', { name: 'Yes, I agree.' }).click()
  await page.frameLocator('iframe').getByText('What you offer').waitFor()
  await press(page, 'I agree')
  await press(page, 'Next')
  await see(page, 'OTP code sent!')
  await page.getByLabel(/1\/4/).click()
  await page.keyboard.type(codeFor(findAccount('bima')!.phone_number), { delay: 30 })
  await press(page, 'Next')
  if (refusal) {
    await see(page, refusal)
    await press(page, 'Close')
    await press(page, 'Next')
  }
  await see(page, /in the curation process/)
}

const edit = (page: Page, experienceId: number) =>
  device(page, 'go', name.DETAIL_EXPERIENCE, { screen: 'edit', experienceId })

test('a draft is there again after a restart, with all that was written', async () => {
  const page = await openApp({ as: 'bima' })
  await begin(page)
  await type(page, 'Activity name', 'Kites')
  await press(page, 'Save')
  await see(page, /The duration of your event has/)
  await describe(page)
  // The upload of the photos hangs: nothing is lost when it is cancelled.
  await page.route('**/experience/create', () => {})
  await press(page, 'Save')
  await press(page, 'Cancel')
  await page.unroute('**/experience/create')
  await press(page, 'Save')
  await see(page, 'Your experience list')
  await press(page, 'Draft')
  await see(page, 'Build a Balinese kite')

  await page.reload()
  await tab(page, 'Profile').waitFor()
  await edit(page, experiences.list.at(-1)!.experience_id)
  for (const text of ['1.5 hrs', /Denpasar/, 'English']) await see(page, text)
  assert.equal(
    await page.getByRole('textbox', { name: 'What to do' }).inputValue(),
    'Bamboo, paper, and wind',
  )
  assert.equal(experiences.list.at(-1)!.hours, 1.5)
  assert.equal(await page.getByRole('button', { name: /^Delete \d/ }).count(), 3)
})

test('prices are agreed to before they are saved, and sent with the draft', async () => {
  const page = await openApp({ as: 'bima' })
  await begin(page)
  await type(page, 'Activity name', 'Kites')
  await press(page, 'Set Duration')
  await press(page, 'Save')
  await press(page, 'Manage Price')
  await page.getByRole('checkbox', { name: 'Apply to all individuals' }).click()
  await type(page, 'Set Ticket Price', '175000')
  await type(page, 'min 1', '5')
  await type(page, 'max 1', '5')
  await see(page, /number of guests does not match/)
  await type(page, 'max 1', '8')
  await type(page, 'Price Ticket 1', '150000')
  await page.getByRole('button', { name: 'Save', disabled: true }).waitFor()
  await page.getByRole('checkbox', { name: 'Yes, I agree.' }).click()
  await press(page, 'I agree')
  await press(page, 'Save')

  await press(page, 'Edit Price')
  assert.equal(await page.getByRole('textbox', { name: 'Child' }).inputValue(), '175.000')
  await page.getByRole('checkbox', { name: 'Yes, I agree.', checked: false }).waitFor()
  await type(page, 'Child', '90000')
  await page.goBack()
  await press(page, 'Save')
  await see(page, 'Your experience list')
  const { adult, child, group } = experiences.list.at(-1)!.price
  assert.deepEqual([adult, child, group], [175000, 175000, { '5-8': 150000 }])

  // A draft without a photo can be continued, too.
  await press(page, 'Draft')
  await press(page, /^Kites/)
  await see(page, 'Experience Details')
})

test('an experience is handed in with a code, and booked once it has been looked at', async () => {
  const page = await openApp({ as: 'bima' })
  await tab(page, 'Profile').waitFor()
  await device(page, 'go', name.MENU_EXPERIENCE, { screen: 'edit', experienceId: 408 })
  await press(page, /^Your Experience Ideas/)
  await page.getByRole('radio', { name: /^On The Spot/, checked: true }).waitFor()
  await press(page, 'Next')
  await press(page, 'Culture')
  await page.getByRole('checkbox').first().click()
  await press(page, 'Next')
  await type(page, 'Activity name', 'Latte Art for Three')
  await answerWith({ path: 'experience/edit', code: 400, message: 'Come back in a minute' })
  await handIn(page, 'Come back in a minute')
  await press(page, 'View Experience List')
  await see(page, 'Your experience list')
  const { status, about } = findExperience(408)
  assert.deepEqual([status, about.themes], ['In Progress', ['culture']])

  passTime(5)
  const guest = await openApp({
    as: 'ayu',
    keepsData: true,
    path: '/experience?entity=experience_detail&entity_id=408',
  })
  await see(guest, 'Latte Art for Three')
  await chooseTicket(guest)
  await see(guest, 'Total Invoice')
})

test('two experiences that are open at once are not mixed up', async () => {
  const page = await openApp({ as: 'bima' })
  await tab(page, 'Profile').waitFor()
  const rename = async (id: number, text: string) => {
    const [before] = findExperience(id).name
    // Waits until the experience is loaded.
    const title = page.getByRole('textbox', { name: 'Activity name' }).filter({ visible: true }).last()
    await until(before, async () => (await title.inputValue()) === before)
    await title.fill(text)
    await press(page, 'Next')
    await see(page, text)
  }
  await edit(page, 402)
  await rename(402, 'First')
  const other = findExperience(401).name[0]
  await device(page, 'go', name.MENU_EXPERIENCE, { screen: 'edit', experienceId: 401 })
  await press(page, /^Experience Details/)
  await rename(401, 'Second')
  for (const below of ['Edit Price', 'Experience Details', 'First']) {
    await page.goBack()
    await see(page, below)
  }
  await confirm(page)
  assert.deepEqual([findExperience(402).name[0], findExperience(401).name[0]], ['First', other])
})

test('a business sets who may come, what is paid back, and until when guests can take another time', async () => {
  const page = await openApp({ as: 'bima' })
  await tab(page, 'Profile').waitFor()
  await edit(page, 402)
  const chooseLimit = async (button: string | RegExp, limit: string) => {
    await page.getByRole('button', { name: button }).first().click()
    await page.getByRole('radio', { name: limit, exact: true }).click()
    await press(page, 'Select')
  }
  await press(page, 'Edit Terms & Cancellation')
  await type(page, 'Minimum', '12')
  await press(page, 'Add special requirements')
  await type(page, 'Special Requirements', 'Bring a hat')
  await page.getByRole('radio', { name: /^There is no refund/ }).click()
  await page.getByRole('radio', { name: 'Special cancellation policy' }).click()
  await chooseLimit('Choose a time limit', '1 day before')
  await chooseLimit('Choose a time limit', '2 hours before')
  await type(page, 'Refund (%)', '150')
  // Another limit for the full refund clears the limit of the partial refund, which depends on it.
  await chooseLimit('1 day before', '3 hours before')
  await page.getByRole('button', { name: 'Save', disabled: true }).waitFor()
  await chooseLimit('Choose a time limit', '1 hour before')
  await page.getByRole('radio', { name: 'Special rescheduling policy' }).click()
  await press(page, '48 hours before')
  await page.getByRole('radio', { name: /^Other/ }).click()
  await type(page, 'Enter day', '20')
  await press(page, 'Select')
  await see(page, '14 days')
  await type(page, 'Enable reschedule fee', '75000')
  await press(page, 'Save')

  await see(page, /up to 3 hours before/)
  await press(page, 'Edit Terms & Cancellation')
  await see(page, '14 days')
  await press(page, 'Save')
  await see(page, 'Bring a hat')
  await handIn(page)
  const { minimum_age, cancellation_terms, max_reschedule_time, reschedule_fee } = storedOf(
    findExperience(402),
    'In Progress',
    'en',
  )
  assert.deepEqual(
    { minimum_age, cancellation_terms, max_reschedule_time, reschedule_fee },
    {
      minimum_age: '12',
      cancellation_terms: [
        { limit: '3 hours', percent: '100' },
        { limit: '1 hours', percent: '150' },
      ],
      max_reschedule_time: '14 hari sebelum',
      reschedule_fee: '75000',
    },
  )
})

test('a business gives one slot a price of its own, and keeps the price of the others', async () => {
  const page = await openApp({ as: 'bima' })
  await tab(page, 'Profile').waitFor()
  await device(page, 'go', name.MENU_EXPERIENCE, { experienceId: 402, screen: 'edit' })
  await press(page, /^Set Price/)
  await press(page, /Individual Ticket/)
  await page.getByRole('switch').click()
  await type(page, 'Adult', '325000')
  await press(page, 'Save')
  await see(page, 'Ticket price per slot active')
  await page.getByRole('checkbox', { name: 'Yes, I agree.' }).click()
  await press(page, 'I agree')
  await press(page, 'Save')
  // Saving leads back to the menu of the experience.
  await see(page, 'Experience Details')
  const { slots } = findExperience(402)
  const prices = [...new Set(slots.map(({ adult }) => adult))]
  assert.deepEqual(prices, [210000, 325000])
})

/** Sets the time at which a slot starts or ends. */
async function setTime(page: Page, field: RegExp, time: string) {
  await press(page, field)
  await page.getByTestId('time-field').fill(time)
  await press(page, 'Select')
}

test('a new experience gets its slots, its price and its terms, is handed in and looked at, and then sold', async () => {
  const page = await openApp({ as: 'bima' })
  await begin(page)
  await describe(page)
  await press(page, 'Add Booking Slot')
  await press(page, 'Monday')
  await press(page, 'Thursday')
  await setTime(page, /^Monday Slot 1 Start/, '09:00')
  // The end follows from the duration of 1.5 hours.
  await press(page, /^Monday Slot 1 End 10.30/)
  await page.keyboard.press('Escape')
  await type(page, 'Max. Visitor Monday Slot 1', '8')
  await type(page, 'Max. Visitor Thursday Slot 1', '12')
  for (const deadline of ['1 day before', '3 hours before']) {
    await page.getByRole('button', { name: 'Select timeout' }).first().click()
    await page.getByRole('radio', { name: deadline }).click()
    await press(page, 'Select')
    await seesNot(page, '0 hour before')
  }
  await press(page, 'Save')
  await see(page, '09.00 - 10.30 (WIB)')
  await see(page, 'Maximum 12 Person')

  await press(page, 'Edit Booking Slot')
  await see(page, '3 hours before')
  await press(page, 'Thursday')
  await press(page, 'Save')
  await seesNot(page, 'Maximum 12 Person')

  await press(page, 'Manage Price')
  await page.getByRole('checkbox', { name: 'Apply to all individuals' }).click()
  await type(page, 'Set Ticket Price', '175000')
  await page.getByRole('checkbox', { name: 'Yes, I agree.' }).click()
  await press(page, 'I agree')
  await press(page, 'Save')
  await see(page, 'Rp 175.000/ Person')
  await press(page, 'Set Requirements & Cancellation')
  await type(page, 'Minimum', '12')
  await press(page, 'Save')
  await page.getByRole('checkbox', { name: 'Happy' }).click()
  await handIn(page)
  const { slots } = experiences.list.at(-1)!
  assert.deepEqual(
    slots.map(({ day, open_time, close_time, quota }) => [day, open_time, close_time, quota]),
    [[1, '09:00', '10:30', 8]],
  )

  const { experience_id } = experiences.list.at(-1)!
  await server.request('/sandbox/curation', { method: 'POST', body: JSON.stringify({ experience_id }) })
  const guest = await openApp({
    as: 'ayu',
    keepsData: true,
    path: `/experience?entity=experience_detail&entity_id=${experience_id}`,
  })
  await see(guest, 'Build a Balinese Kite')
  await press(guest, /^Select .*09:00/)
  await see(guest, 'Total Invoice')
  await press(guest, /^Edit/)
  await press(guest, /^Adult \+/i)
  await press(guest, 'Apply')
  await see(guest, 'Rp 360.000')
  await press(guest, 'Select payment method')
  await press(guest, 'Credit Card')
  await guest.getByRole('radio', { name: 'Credit Card' }).click()
  await press(guest, 'Select payment method')
  await press(guest, 'Order now')
  await guest.frameLocator('iframe').getByRole('button', { name: 'Pay now' }).click()
  await see(guest, 'Payment Successful')
  const [booking] = bookings().filter((each) => each.experience_id === experience_id)
  assert.deepEqual([booking?.status, booking?.adults, booking?.price.bill], ['complete_payment', 2, 360_000])

  await device(page, 'go', name.ORDER_LIST, { statusCode: 'all', statusText: 'All Status' })
  await see(page, 'Build a Balinese Kite')
})

test('an experience on sale gets other slots from its menu', async () => {
  const page = await openApp({ as: 'bima' })
  await tab(page, 'Profile').waitFor()
  await device(page, 'go', name.MENU_EXPERIENCE, { experienceId: 402, screen: 'edit' })
  const before = findExperience(402).slots.length
  await press(page, /^Edit Booking Slot/i)
  await press(page, 'Add Slot Monday')
  await type(page, 'Max. Visitor Monday Slot 2', '7')
  await press(page, 'Save')
  await see(page, 'Experience Details')
  const open = findExperience(402).slots.filter(({ isRemoved }) => !isRemoved)
  assert.equal(open.length, before + 1)
  assert.equal(open.filter(({ quota }) => quota === 7).length, 1)
})
