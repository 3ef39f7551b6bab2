import assert from 'node:assert/strict'
import { test } from 'node:test'
import { isDeepStrictEqual } from 'node:util'
import type { Page } from 'playwright-core'
import { now, passTime } from '../sandbox/world.ts'
import { openApp, press, requests, scroll, scrollingEnds, see, tab, type, until } from './app.ts'
import { texts } from './texts.ts'

const t = await texts('en')
const ubud = { latitude: -8.5069, longitude: 115.2625 }

const openTab = async (page: Page, name = t('destination')) => {
  await tab(page, name).click()
  return page
}

/** Scrolls until the next page is requested, and checks that the request is otherwise the same. */
async function turnPage(page: Page) {
  const before = await requests('home/search')
  const { page: _, ...question } = before.at(-1)!.body
  await scroll(page, 1500, async () => (await requests('home/search')).length > before.length)
  const { page: number, ...next } = (await requests('home/search'))[before.length]!.body
  assert.deepEqual({ number, ...next }, { number: 2, ...question })
}

/** Opens the place in the middle of the list, and finds it there again after the way back. */
async function comeBack(page: Page) {
  await scrollingEnds(page)
  const placeAt = (height: number) =>
    page.evaluate((y) => document.elementFromPoint(195, y)?.closest('[role=button]')?.textContent, height)
  // Between two cards there is no place: then the card below is taken.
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
  const page = await openApp({ geolocation: ubud, permissions: ['geolocation'] })
  await requests('home/location', 1)
  await openTab(page)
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
  const near = { page: 1, limit: 20, order: 'nearby', latlng: `${ubud.latitude},${ubud.longitude}` }
  const asked = async () => (await requests('home/search')).at(-1)!.body
  assert.deepEqual(await asked(), { ...near, category_id: '1' })
  await turnPage(page)
  await page.mouse.wheel(0, -20_000)
  await press(page, 'Beach')
  await until('every kind again', async () => isDeepStrictEqual(await asked(), near))
})

test('a search keeps its filter on the next page and after a further choice', async () => {
  const page = await openTab(await openApp())
  // At midnight in Bali no place is crowded.
  passTime(((40 - new Date(now()).getUTCHours()) % 24) * 60)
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
  const { area_id: _, ...everywhere } = question
  assert.deepEqual((await requests('home/search')).at(-1)!.body, {
    ...{ page: 1, ...everywhere },
    ...{ category_id: '4', query: 'Tegallalang' },
  })
})

/** The request for how crowded a place in Papua is now, by the clock there. */
function nowInPapua() {
  const there = new Date(Date.now() + 9 * 3_600_000)
  const from = there.getUTCHours() - (there.getUTCHours() % 2)
  const time = (hour: number, minute: string) => `${String(hour).padStart(2, '0')}:${minute}`
  const band = { hours_start: time(from, '00'), hours_end: time(from + 1, '59') }
  return { place_id: '9003', day: there.getUTCDay() || 7, ...band }
}

test('a place is as crowded as it usually is now, by its own clock, and at another time', async () => {
  const page = await openApp({ path: '/?entity=destination_detail&entity_id=9003' })
  await page.getByRole('heading', { name: 'Kampung Arborek' }).waitFor()
  const before = nowInPapua()
  await tab(page, t('details')).click()
  const [first] = await requests('crowd_level', 1)
  assert.ok([before, nowInPapua()].some((now) => isDeepStrictEqual(first!.body, now)))
  const choose = async (now: RegExp, next: string) => {
    await page.getByRole('button', { name: now }).last().click()
    await page.getByRole('radio', { name: next }).click()
    await press(page, t('apply'))
  }
  await choose(/day$/, t('saturday'))
  await choose(/\d\d\.00 - /, '10.00 - 12.00')
  // The number of requests depends on the day and the hour at which this test runs.
  const asked = async () => (await requests('crowd_level', 1)).at(-1)!.body
  const choice = { place_id: '9003', day: 6, hours_start: '10:00', hours_end: '11:59' }
  await until('the question for that time', async () => isDeepStrictEqual(await asked(), choice))
  await see(page, t('crowd_densinty'))
  await page.goBack()
  await tab(page, t('destination')).waitFor()
})
