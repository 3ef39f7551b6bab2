import assert from 'node:assert/strict'
import { test } from 'node:test'
import { isDeepStrictEqual } from 'node:util'
import type { Page } from 'playwright-core'
import { now, wait } from '../sandbox/world.ts'
import { openApp, press, requests, rest, scroll, see, tab, type, until } from './app.ts'
import { texts } from './texts.ts'

const t = await texts('en')
const ubud = { latitude: -8.5069, longitude: 115.2625 }

const openTab = async (page: Page, name = t('destination')) => {
  await tab(page, name).click()
  return page
}

/** Scrolls until the server has been asked for another page, and compares what was asked. */
async function turnPage(page: Page) {
  const before = await requests('home/search')
  const { page: _, ...question } = before.at(-1)!.body
  await scroll(page, 1500, async () => (await requests('home/search')).length > before.length)
  const { page: number, ...next } = (await requests('home/search'))[before.length]!.body
  assert.deepEqual({ number, ...next }, { number: 2, ...question })
}

/** Opens the place in the middle of the list, and finds it there again after the way back. */
async function comeBack(page: Page) {
  await rest(page)
  const placeAt = (height: number) =>
    page.evaluate((y) => document.elementFromPoint(195, y)?.closest('[role=button]')?.textContent, height)
  // Between two of them there is none.
  const height = (await placeAt(420)) ? 420 : 460
  const before = await placeAt(height)
  assert.ok(before)
  await page.mouse.click(195, height)
  await press(page, t('goto_route'))
  await page.keyboard.press('Escape')
  await page.goBack()
  await until(before, async () => (await placeAt(height)) === before)
}

test('the tab knows what is near, and goes on with the kind and the order that were chosen', async () => {
  const page = await openTab(await openApp({ geolocation: ubud, permissions: ['geolocation'] }))
  await page
    .getByRole('button', { name: /Pasar Seni Ubud/ })
    .first()
    .waitFor()
  await press(page, t('closest'))
  await press(page, 'Beach')
  await page
    .getByRole('button', { name: /Pantai Sanur/ })
    .last()
    .waitFor()
  const { body } = (await requests('home/search')).at(-1)!
  assert.deepEqual(body, {
    page: 1,
    limit: 20,
    order: 'nearby',
    category_id: '1',
    latlng: `${ubud.latitude},${ubud.longitude}`,
  })
  await turnPage(page)
})

test('a search keeps its filter on the next page and after a further choice', async () => {
  const page = await openTab(await openApp())
  // At midnight in Bali no place is crowded.
  wait(((40 - new Date(now()).getUTCHours()) % 24) * 60)
  await press(page, t('placeholder_search'))
  await press(page, t('crowd_quiet'))
  await press(page, t('filter'))
  await press(page, t('rating_search'))
  await press(page, 'Bali')
  await press(page, t('show_results'))
  await page.getByRole('heading', { name: 'Bali' }).waitFor()
  const question = { limit: 20, crowd_level: 'Lengang', order: 'rating', area_id: '1' }
  assert.deepEqual((await requests('home/search')).at(-1)!.body, { page: 1, ...question })
  await turnPage(page)
  await comeBack(page)
  await page.mouse.wheel(0, -20_000)
  await press(page, 'Waterfall')
  await page
    .getByRole('button', { name: /Air Terjun Sekumpul/ })
    .last()
    .waitFor()
  assert.deepEqual((await requests('home/search')).at(-1)!.body, { page: 1, ...question, category_id: '4' })

  await type(page, t('placeholder_search'), ' Tegallalang ')
  await page.keyboard.press('Enter')
  await see(page, t('searchNotFound'))
  assert.equal((await requests('home/search')).at(-1)!.body.query, 'Tegallalang')
})

test('on another day at another time a place is as crowded as it usually is then', async () => {
  const page = await openApp({ path: '/?entity=destination_detail&entity_id=2002' })
  await page.getByRole('heading', { name: 'Kota Tua Jakarta' }).waitFor()
  await tab(page, t('details')).click()
  const choose = async (now: RegExp, next: string) => {
    await page.getByRole('button', { name: now }).last().click()
    await page.getByRole('radio', { name: next }).click()
    await press(page, t('apply'))
  }
  await choose(/day$/, t('saturday'))
  await choose(/\d\d\.00 - /, '18.00 - 20.00')
  // How often it asks depends on the day and the hour of the journey.
  const asked = async () => (await requests('crowd_level', 1)).at(-1)!.body
  const choice = { place_id: '2002', day: 6, hours_start: '18:00', hours_end: '19:59' }
  await until('the question for that time', async () => isDeepStrictEqual(await asked(), choice))
  await see(page, t('crowd_densinty'))
  await page.goBack()
  await tab(page, t('destination')).waitFor()
})
