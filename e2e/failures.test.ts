import assert from 'node:assert/strict'
import { test } from 'node:test'
import type { Page } from 'playwright-core'
import { name } from '../src/navigation/name.ts'
import { answerWith, device, openApp, press, requests, scroll, see, seesNot, tab } from './app.ts'

async function openHome() {
  const page = await openApp()
  await tab(page, 'Home').waitFor()
  await requests('experience/area', 1)
  return page
}

/** Makes a request fail that the open screen doesn't need. */
async function fail(page: Page) {
  await answerWith({ path: 'api/config', code: 500, message: 'Too busy' })
  await device(page, 'dispatch', { type: 'GET_CONFIG', payload: { key: 'url_faq_en' } })
  await see(page, 'Too busy')
}

test('the error panel lies above an open sheet; back closes it alone', async () => {
  const page = await openHome()
  await tab(page, 'Profile').click()
  await see(page, 'you must first log in')
  await fail(page)
  await page.goBack()
  await seesNot(page, 'Too busy')
  await press(page, 'Register')
  await see(page, 'Invitation Code')
})

test('closing the error panel moves no page', async () => {
  const page = await openHome()
  await see(page, 'Browse Favorite Areas')
  const positions = () =>
    page.evaluate(() => [...document.querySelectorAll('*')].map((box) => box.scrollTop).filter(Boolean))
  await scroll(page, 600, async () => (await positions()).some((position) => position > 500))
  const before = await positions()
  await fail(page)
  await press(page, 'Close')
  await seesNot(page, 'Too busy')
  assert.deepEqual(await positions(), before)
})

test('a part that could not be loaded says so and comes with another try', async () => {
  const page = await openApp({ answers: [{ path: 'experience/area', code: 500, message: 'Too busy' }] })
  await see(page, 'Too busy')
  await press(page, 'Close')
  await see(page, 'Could not load this')
  await press(page, 'Try Again')
  await see(page, 'Yogyakarta')
  await seesNot(page, 'Could not load this')
})

test('nonsense from the server and code that does not come cost one screen', async () => {
  const page = await openHome()
  const detail = /experience\/detail/
  await page.route(detail, async (route) => {
    const response = await route.fetch()
    const json = await response.json()
    json.data.experience.language = 7
    await route.fulfill({ response, json })
  })
  await device(page, 'go', 'dovuzezez_detail_experience', { experience_id: 101 })
  await see(page, 'Something went wrong on this page')
  await page.unroute(detail)
  await press(page, 'Try Again')
  await see(page, 'What to do')

  await page.route('**/*.js', (route) => route.abort())
  await device(page, 'go', 'explore_area')
  await see(page, 'Connection Failed')
  await page.unroute('**/*.js')
  await press(page, 'Try Again')
  await see(page, 'Yogyakarta')
})

test('what the whole app waits for can still wait for a session that is renewed at the second try', async () => {
  const page = await openApp({ as: 'bima' })
  await tab(page, 'Profile').waitFor()
  await device(page, 'go', name.DETAIL_EXPERIENCE, { screen: 'edit', experienceId: 408 })
  await answerWith({ path: 'experience/edit', code: 100 }, { path: 'token/refresh', silent: true })
  await press(page, 'Save')
  await see(page, 'Connection Failed')
  await press(page, 'Try Again')
  await see(page, 'Your experience list')
})
