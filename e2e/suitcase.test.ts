import assert from 'node:assert/strict'
import { test } from 'node:test'
import type { Page } from 'playwright-core'
import { device, openApp, press, requests, see, seesNot } from './app.ts'

/** Drags the top card to one side with the mouse, by the box that would open the place on a click. */
async function swipe(page: Page, side: 'left' | 'right') {
  const by = side === 'left' ? -170 : 170
  // Waits until the card can be dragged.
  await page.getByRole('group', { name: /←/ }).hover()
  await page.mouse.move(195, 660)
  await page.mouse.down()
  await page.mouse.move(195 + by / 2, 664, { steps: 5 })
  await page.mouse.move(195 + by, 666, { steps: 5 })
  await page.mouse.up()
}

/** Chooses a mood, then one of two pictures for each question. */
async function packSuitcase(page: Page) {
  await page.getByRole('tab').first().waitFor()
  await device(page, 'go', 'mood', { from: 'destination' })
  await page.getByRole('radio').nth(2).press('Enter')
  await press(page, 'Next')
  let total = 9
  for (let number = 1; number <= total; number++) {
    const counter = page.getByText(new RegExp(`^${number}/[1-9]`))
    total = Number((await counter.textContent())!.split('/')[1])
    await page
      .getByRole('button')
      .nth(-1 - (number % 2))
      .click()
  }
  const [saved] = await requests('suitcase/save/category', 1)
  const answers = saved!.body.selected_categories as { question_id: number; category_id: number }[]
  assert.equal(answers.length, total)
  return answers
}

async function closeGuide(page: Page) {
  for (const text of ['If you don’t like it', 'If you like']) {
    await press(page, text)
  }
  await seesNot(page, 'If you like')
}

test('around a known position the suitcase is packed at once: its cards are liked, passed and used up', async () => {
  const page = await openApp({
    geolocation: { latitude: -8.5, longitude: 115.26 },
    permissions: ['geolocation'],
  })
  await requests('home/location', 1)
  const answers = await packSuitcase(page)
  assert.equal(new Set(answers.map(({ question_id }) => question_id)).size, answers.length)
  await press(page, 'Take Me There')
  await closeGuide(page)

  const [list] = await requests('suitcase/list', 1)
  assert.deepEqual(list!.body, { page: 1, limit: 5 })
  await swipe(page, 'right')
  await requests('suitcase/like', 1)
  for (let card = 1; card <= 4; card++) {
    await swipe(page, 'left')
    await requests('suitcase/unlike', card)
  }
  await see(page, "You've seen some of the recommendations")
  await press(page, 'Explore')
  await page.getByRole('tab').first().waitFor()
})

test('an unknown position is asked for; five passes end the deck and lead to another mood', async () => {
  const page = await openApp()
  await page.getByRole('tab').first().waitFor()
  await device(page, 'dispatch', { type: 'AUTH_SET', payload: { onActiveLocation: true } })
  await packSuitcase(page)
  await see(page, /activate your location/)
  await page.context().grantPermissions(['geolocation'])
  await page.context().setGeolocation({ latitude: -7.6, longitude: 110.2 })
  await press(page, 'Enable Location')
  const [position] = await requests('home/location', 1)
  assert.deepEqual(position!.body, { lat: -7.6, lng: 110.2 })

  await page.getByRole('tab').first().waitFor()
  await device(page, 'go', 'list_suit', { screen: '' })
  await closeGuide(page)
  await page.getByRole('group', { name: /←/ }).focus()
  for (let card = 1; card <= 5; card++) {
    await page.keyboard.press('ArrowLeft')
    await requests('suitcase/unlike', card)
  }
  await see(page, "You've seen all the recommendations")
  await press(page, 'Change My Preference')
  await page.getByRole('radio').first().waitFor()
})
