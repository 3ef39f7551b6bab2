import assert from 'node:assert/strict'
import { test } from 'node:test'
import dayjs from 'dayjs'
import type { Page } from 'playwright-core'
import { bookings } from '../sandbox/booking/bookings.ts'
import { experiences, findExperience } from '../sandbox/experience/experiences.ts'
import { name } from '../src/navigation/name.ts'
import { device, openApp, press, requests, scroll, scrollingEnds, see, seesNot, tab, type } from './app.ts'

/** A traveller's ticket for a class of the second account's business. */
const visit = () => bookings().find((each) => each.booking_id === 7002)!

async function openAgenda(page: Page) {
  await tab(page, 'Profile').click()
  await press(page, /^Manage Business/i)
  await press(page, 'Agenda')
  await see(page, 'Brew Better Coffee At Home')
}

test('guests are told of a link that the business sets, and their ticket opens it', async () => {
  const page = await openApp({ as: 'bima' })
  const setLink = async (link: string) => {
    await press(page, /^Change Slot/)
    await type(page, 'URL Link for your Experience', link)
    await press(page, 'Save')
    await see(page, link)
  }
  await openAgenda(page)
  await page.getByRole('button', { name: 'Manage URL Links' }).first().click()
  await see(page, 'https://meet.example/kopi-lereng')
  await setLink('https://meet.example/new')

  const traveller = await openApp({ as: 'ayu', keepsData: true })
  await tab(traveller, 'Profile').waitFor()
  await device(traveller, 'go', name.NOTIFICATION)
  await press(traveller, /changed where you meet/)
  await see(traveller, 'https://meet.example/new')
  await device(traveller, 'leave')
  await setLink('https://meet.example/other')
  await device(traveller, 'comeBack')
  await see(traveller, 'https://meet.example/other')
  await press(traveller, 'Follow Experience Here')
  await traveller.waitForFunction(() =>
    (window as any).device.calls.some(
      ([call, url]: string[]) => call === 'open' && url === 'https://meet.example/other',
    ),
  )
})

test('the agenda scrolls back to its beginning after a day further down was opened', async () => {
  const page = await openApp({ as: 'bima' })
  await openAgenda(page)
  const next = page.getByText('Brew Better Coffee At Home').first()
  await scroll(page, 500, async () => !(await next.isVisible()))
  await page.getByRole('button', { name: 'Reschedule' }).last().click()
  await see(page, 'Select a slot')
  await page.goBack()
  await see(page, 'Business Agenda')
  for (let step = 0; step < 8; step++) {
    await page.mouse.wheel(0, -300)
    // The list sorts its cells in the document shortly after it has stopped scrolling.
    await page.waitForTimeout(150)
    await scrollingEnds(page)
  }
  const month = page.getByRole('heading', { name: dayjs(visit().date).format('MMMM YYYY') })
  assert.ok((await month.boundingBox())!.y > 0)
})

test('the agenda names the one filter that holds', async () => {
  const page = await openApp({ as: 'bima' })
  await openAgenda(page)
  await press(page, 'All Business')
  await page.getByRole('radio', { name: /^Brew Better/ }).click()
  await press(page, 'Select')
  await seesNot(page, /Tea Pickers/)
  await press(page, 'Choose Time')
  await page.getByTestId('date-field').fill('2030-01-31')
  await press(page, 'Select')
  await see(page, '31 Jan 2030')
  await press(page, 'All Business')
  await page.getByRole('radio', { name: /Tea Pickers/ }).click()
  await press(page, 'Select')
  await see(page, 'Reschedule')
  await see(page, 'Choose Time')
})

test('guests who are moved to another day see it on their ticket, and are told why', async () => {
  const page = await openApp({ as: 'bima' })
  await openAgenda(page)
  const { date, slot_id } = visit()
  await page.getByRole('button', { name: 'Reschedule' }).first().click()
  await press(page, /^Select Slot/)
  const days = page.getByRole('button', { name: /\d{4}$/, disabled: false })
  await days.nth(9).click()
  await press(page, 'Next')
  await see(page, 'Choose a new slot')
  await page
    .getByRole('button', { name: /^Select Slot/, disabled: false })
    .first()
    .click()
  await see(page, /^Online - /)
  await type(page, 'What are the details for your information', 'The roaster is being repaired')
  await press(page, 'Save')
  await see(page, 'Rescheduled successfully')
  await press(page, 'Close')
  await see(page, 'Business Agenda')

  const [request] = await requests('booking/reschedule', 1)
  const { body } = request!
  assert.deepEqual([body.old_book_date, body.old_slot_id], [date, slot_id])
  assert.notEqual(body.book_date, date)
  assert.equal(visit().date, body.book_date)
  const traveller = await openApp({ as: 'ayu', keepsData: true })
  await tab(traveller, 'Profile').waitFor()
  await device(traveller, 'go', name.NOTIFICATION)
  await press(traveller, /The roaster is being repaired/)
  const day = new Date(body.book_date).toLocaleDateString('en', { month: 'long', timeZone: 'UTC' })
  await see(traveller, new RegExp(day))
})

test('a broadcast reaches those who hold a ticket, and is gone for them once it is deleted', async () => {
  const page = await openApp({ as: 'bima' })
  await tab(page, 'Profile').click()
  await press(page, /^Manage Business/i)
  await press(page, 'Broadcast')
  await see(page, 'Bring a jacket!')
  await press(page, 'Create Broadcast')
  await press(page, 'Choose business')
  await page.getByRole('radio', { name: /Brew Better/ }).click()
  await press(page, 'Select')
  const { date, slot_id } = visit()
  await page
    .getByRole('button', { name: /^\d\d \w{3} \d{4}$/ })
    .last()
    .click()
  await page.getByTestId('date-field').fill(date)
  await press(page, 'Select')
  await press(page, 'Choose business')
  await page.getByRole('radio', { name: /Honey/ }).click()
  await press(page, 'Select')
  await press(page, /Delete .*Honey/)
  await seesNot(page, /Honey/)
  await page.getByRole('checkbox', { name: /20:00/ }).click()
  await press(page, 'Next')
  await press(page, 'Choose a time limit')
  await page.getByRole('radio', { name: 'Send now' }).click()
  await press(page, 'Select')
  await type(page, 'What is the title for your Information?', 'Have the kettle ready')
  await type(page, 'What are the details for your Information?', 'We begin with hot water.')
  await press(page, 'Next')
  await see(page, 'Your broadcast message was sent successfully')
  await press(page, 'Close')
  await see(page, 'Business Agenda')
  const { body } = (await requests('broadcast/create', 1))[0]!
  const [part] = body.agenda.map((text: string) => JSON.parse(JSON.parse(text)))
  assert.equal(part.experience_id, 406)
  assert.ok(part.slot_id.includes(slot_id))

  const traveller = await openApp({ as: 'ayu', keepsData: true })
  await tab(traveller, 'Profile').waitFor()
  await device(traveller, 'go', name.NOTIFICATION)
  await press(traveller, /Have the kettle ready/)
  await see(traveller, 'We begin with hot water.')
  const slot = { experienceId: 406, bookDate: date, slotId: slot_id }
  await device(traveller, 'go', name.BROADCAST_TICKET_LIST, slot)
  await see(traveller, 'Have the kettle ready')

  await device(page, 'go', name.LIST_BROADCAST)
  await page.getByRole('button', { name: 'Show more' }).first().click()
  await press(page, 'Delete Broadcast')
  await see(page, 'Bring a jacket!')
  await device(traveller, 'go', name.HOME)
  await device(traveller, 'go', name.BROADCAST_TICKET_LIST, slot)
  await traveller.getByText('Have the kettle ready').last().waitFor({ state: 'hidden' })
})

test('a stored broadcast opens as it was sent, and keeps its slots when only its words change', async () => {
  const page = await openApp({ as: 'bima' })
  await tab(page, 'Profile').waitFor()
  await device(page, 'go', name.LIST_BROADCAST)
  await press(page, 'Edit Broadcast')
  await page.getByRole('checkbox', { name: 'Broadcast all slots', checked: true }).waitFor()
  await press(page, 'Next')
  await see(page, '1 day before')
  await type(page, 'What is the title for your Information?', 'Bawa jaket dan topi!')
  await press(page, 'Next')
  await see(page, 'Bawa jaket dan topi!')
  const { body } = (await requests('broadcast/edit', 1))[0]!
  const { slot_id, date } = bookings().find(
    (each) => each.experience_id === 402 && each.status === 'confirmed',
  )!
  assert.deepEqual(
    [body.broadcast_group, body.from_date, body.delivery_time, JSON.parse(JSON.parse(body.agenda[0]))],
    [4, date, '1 days', { experience_id: 402, slot_id: [slot_id] }],
  )
})

test('an experience is taken off sale from its menu, and a suspended one leads to customer service', async () => {
  const page = await openApp({ as: 'bima' })
  await tab(page, 'Profile').waitFor()
  await device(page, 'go', name.MENU_EXPERIENCE, { experienceId: 401 })
  await press(page, 'Cancel Publish Experience')
  await press(page, 'Confirm')
  await see(page, 'Quick access')
  assert.equal(findExperience(401).status, 'Draft')

  const suspended = experiences.list.find(({ status }) => status === 'Suspended')!
  await device(page, 'go', name.MENU_EXPERIENCE, { experienceId: suspended.experience_id })
  await press(page, 'Contact Kelvaro CS')
  await see(page, new RegExp(`why my Experience has been suspended.*${suspended.name[0]}`))
  await page.goBack()
  await see(page, 'Quick access')
})
