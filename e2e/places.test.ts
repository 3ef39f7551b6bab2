import assert from 'node:assert/strict'
import { join } from 'node:path'
import { test } from 'node:test'
import type { Page } from 'playwright-core'
import { answerWith, device, openApp, press, requests, see, tab, type } from './app.ts'

const photo = join(import.meta.dirname, '../sandbox/files/places/bali-beach.webp')

async function addPhoto(page: Page, source = 'Choose from your gallery collection') {
  await press(page, 'Add Media')
  const [chooser] = await Promise.all([page.waitForEvent('filechooser'), press(page, source)])
  await chooser.setFiles(photo)
}
const tick = (page: Page, role: 'radio' | 'checkbox', name: string) =>
  page.getByRole(role, { name, exact: true }).click()
/** Gives every question this many stars. */
async function rate(page: Page, stars: number) {
  for (const star of await page.getByRole('radio', { name: `${stars}/5` }).all()) await star.click()
}
const openPlace = (as: string | undefined, place_id: number, keepsData = false) =>
  openApp({ as, keepsData, path: `/?entity=destination_detail&entity_id=${place_id}` })

test('who asks for a live moment sees what another traveller answers, and the answer is sent once', async () => {
  const ayu = await openPlace('ayu', 1001)
  await press(ayu, /Request/)
  await see(ayu, 'Live moment request has been sent')
  await press(ayu, 'Close')
  await see(ayu, /^In 00:5\d$/)
  await press(ayu, /Request/)
  await see(ayu, 'You just requested a live moment')

  const bima = await openApp({ as: 'bima', keepsData: true })
  await tab(bima, 'Destination').waitFor()
  await device(bima, 'go', 'notification')
  await bima.getByRole('button', { name: 'Accept' }).first().click()
  await see(bima, 'Pura Tanah Lot')
  await addPhoto(bima)
  await press(bima, 'Select')
  await see(bima, '1 /10 Photos')
  await tick(bima, 'radio', 'Crowded')
  await tick(bima, 'checkbox', 'First aid')
  await answerWith({ path: 'review/upload', code: 400, message: 'Come back in a minute' })
  await press(bima, 'Send Live Update')
  await see(bima, 'Come back in a minute')
  await press(bima, 'Close')
  await press(bima, 'Send Live Update')
  await see(bima, 'Live Update Sent')
  await press(bima, 'Go to Homepage')
  await tab(bima, 'Destination').waitFor()
  const [sent, ...more] = await requests('review/create')
  assert.deepEqual(
    [sent!.body, more],
    [
      {
        ...{ live_moment_id: 2, rating: [], text: null, crowd_level: 3 },
        ...{ is_full_review: '0', amenities_id: [4] },
      },
      [],
    ],
  )

  await ayu.goto(`${new URL(ayu.url()).origin}/?entity=destination_detail&entity_id=1001`)
  await press(ayu, 'Kelvaro Live Moments')
  await see(ayu, 'According to Bima Pratama, the current state is')
  await see(ayu, 'Crowded')
})

test('a tip with a photo stays written when the server refuses it, and others like it', async () => {
  const ayu = await openPlace('ayu', 1003)
  await press(ayu, 'Add Tips')
  await press(ayu, 'Add Tips')
  assert.equal(await ayu.getByText('Required', { exact: true }).count(), 2)
  await type(ayu, 'What is the title for your tip?', 'Low tide')
  await type(ayu, 'What are the details for your tips?', 'Walk across at ten.')
  await addPhoto(ayu)
  await see(ayu, '1/10 Photos')
  await answerWith({ path: 'insider_tips/create', code: 400, message: 'Come back in a minute' })
  await press(ayu, 'Add Tips')
  await see(ayu, 'Come back in a minute')
  await press(ayu, 'Close')
  await see(ayu, '1/10 Photos')
  await press(ayu, 'Add Tips')
  await see(ayu, 'Tips Added Successfully')
  await press(ayu, 'Close')

  const guest = await openPlace(undefined, 1003, true)
  await see(guest, 'Low tide')
  await press(guest, 'Like 0')
  await see(guest, 'Log In')
  const citra = await openPlace('citra', 1003, true)
  await press(citra, /Low tide/)
  await see(citra, 'Walk across at ten.')
  await press(citra, 'Like 0')
  await citra.getByRole('button', { name: 'Like 1' }).last().waitFor()
  await citra.goBack()
  await press(citra, 'Like 1')
  await citra.getByRole('button', { name: 'Like 0' }).last().waitFor()
  assert.equal((await requests('like_unlike')).length, 2)
})

/** Fills in the first step of adding a place. */
async function beginPlace(page: Page, name: string) {
  await tab(page, 'Destination').waitFor()
  await device(page, 'go', 'add_place')
  await type(page, 'Name', name)
  await press(page, 'Add place category')
  await press(page, 'Beach')
  await page.getByRole('checkbox').nth(1).click()
  await page.getByRole('checkbox').nth(0).click()
  await press(page, 'Save Category')
  await type(page, 'Address', 'sanur')
  await press(page, /Pantai Sanur/)
  await type(page, 'Place Description', 'Coconuts and a view')
}

test('a new place by the map pin, with its hours, can be looked at', async () => {
  const page = await openApp({ as: 'ayu' })
  await beginPlace(page, 'Teras Kelapa')
  await press(page, 'Change Pin')
  const map = page.getByTestId('map')
  await page.getByTestId('map-pin').waitFor()
  // Zooms out, so that the new pin is far from the town that was typed.
  await map.press('Shift+Minus')
  await page
    .locator('.leaflet-map-pane:not(.leaflet-zoom-anim) > .leaflet-proxy[style*="scale(1024)"]')
    .waitFor({ state: 'attached' })
  await map.click({ position: { x: 40, y: 80 } })
  const { body: point } = (await requests('search/address', 1)).at(-1)!
  await press(page, 'Choose This Location')
  await press(page, 'Next')
  if (await page.getByText('None of above').isVisible()) await press(page, 'Next')

  await see(page, 'What do you think about this place?')
  await addPhoto(page)
  await tick(page, 'radio', 'Uncrowded')
  await tick(page, 'checkbox', 'Clean toilets')
  await rate(page, 4)
  await see(page, 'Highly recommended')
  await press(page, 'Next')

  await press(page, 'Add opening hour')
  await press(page, 'Add opening hour')
  for (const day of ['Monday', 'Friday']) await press(page, day)
  await tick(page, 'checkbox', 'Open 24hr')
  await press(page, 'Save')
  await press(page, 'Edit Opening Hour')
  await press(page, 'Saturday')
  await tick(page, 'checkbox', 'Open 24hr')
  await press(page, 'Save')
  await press(page, 'Save Opening Hour')
  await see(page, 'Monday - Saturday')
  await answerWith({ path: 'place/add', code: 400, message: 'Come back in a minute' })
  await press(page, 'Next')
  await see(page, 'Come back in a minute')
  await press(page, 'Try Again')
  await press(page, 'View added places')
  assert.equal((await requests('place/add')).length, 2)
  await page.getByRole('heading', { name: 'Teras Kelapa' }).waitFor()
  assert.ok(point.lat && point.lng)
  await page.goBack()
  await tab(page, 'Destination').waitFor()
})

test('a place that is known already gets a review instead', async () => {
  const page = await openApp({ as: 'ayu' })
  await beginPlace(page, 'Sanur')
  await press(page, 'Next')
  await see(page, 'Wow, is this the place you want to add?')
  await page.getByRole('radio', { name: /^Pantai Sanur/ }).click()
  await press(page, 'Next')
  await addPhoto(page)
  await tick(page, 'radio', 'Crowded')
  await tick(page, 'checkbox', 'Clean toilets')
  await rate(page, 5)
  await press(page, 'Next')
  await see(page, 'Review Successfully Submitted')
  const [sent] = await requests('review/create', 1)
  assert.deepEqual(sent!.body, {
    ...{ place_id: 1011, responder: 1, text: '', crowd_level: 3, amenities_id: [2] },
    rating: [1, 2, 3, 4, 5].map((rating_id) => ({ rating_id, rating_value: 5 })),
  })
  // The way back does not lead into the form that has been sent.
  await page.goBack()
  await tab(page, 'Destination').waitFor()
  await device(page, 'go', 'add_place')
  await see(page, 'Add place category')
})
