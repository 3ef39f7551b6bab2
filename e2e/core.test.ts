import assert from 'node:assert/strict'
import { test } from 'node:test'
import type { ElementHandle } from 'playwright-core'
import {
  answerWith,
  closeBanner,
  device,
  letGo,
  openApp,
  press,
  requests,
  scroll,
  see,
  seesNot,
  tab,
  type,
} from './app.ts'

const config = (key: string) => ({ type: 'GET_CONFIG', payload: { key } })

/** Opens the home and waits until it has asked for its data. */
async function openHome(options?: Parameters<typeof openApp>[0]) {
  const page = await openApp(options)
  await page.getByRole('tab').first().waitFor()
  await requests('experience/area', 1)
  return page
}

test('a first start asks for one token without the session header, a restart for none', async () => {
  const page = await openApp({ isUsed: false })
  await see(page, 'Brighten up your day')
  const asked = await requests('token/get')
  assert.equal(asked.length, 1)
  assert.equal(asked[0]!.headers.vodovuvodo, undefined)
  await page.reload()
  await see(page, 'Brighten up your day')
  assert.equal((await requests('token/get')).length, 1)
})

test('expired requests wait for one renewal and go out once more; nobody sees anything', async () => {
  const page = await openHome()
  const keys = ['url_faq_en', 'url_faq_id', 'withdrawal_fee']
  await answerWith(...keys.map(() => ({ path: 'api/config', code: 100 })))
  for (const key of keys) await device(page, 'dispatch', config(key))
  const sent = await requests('api/config', 6)
  // Each request has its own connection, so a busy server may get them in another order.
  const heard = sent.map(({ query }) => query.key)
  assert.deepEqual([...heard.slice(0, 3).sort(), ...heard.slice(3).sort()], [...keys, ...keys])
  assert.equal((await requests('token/refresh')).length, 1)
  assert.notEqual(sent[3]!.headers.vodovuvodo, sent[0]!.headers.vodovuvodo)
  await seesNot(page, 'Sorry ...')
})

test('a second window goes on with the session that the first one has renewed', async () => {
  const first = await openHome({ as: 'ayu' })
  const second = await first.context().newPage()
  await second.goto(first.url())
  await tab(second, 'My Ticket').waitFor()
  for (const page of [first, second]) {
    await answerWith({ path: 'dovuzezez/list', code: 100 })
    await tab(page, 'My Ticket').click()
    await see(page, 'Surf Your First Wave at Batu Bolong')
  }
  assert.equal((await requests('token/refresh')).length, 2)
})

test('who signs in in one window is the one whom the other shows, too', async () => {
  const first = await openHome({ as: 'eka' })
  const second = await first.context().newPage()
  await second.goto(first.url())
  await tab(second, 'Profile').click()
  await see(second, 'Eka Saputra')
  await first.bringToFront()
  await tab(first, 'Profile').click()
  await press(first, 'Log Out')
  await press(first, 'Yes, Sure')
  await closeBanner(first)
  await tab(first, 'Profile').click()
  await press(first, 'Log In')
  await type(first, 'Email, Mobile No Or Username', 'ayu')
  await type(first, 'Password', 'Kelvaro#2026')
  await press(first, 'Log In')
  await second.bringToFront()
  // The second window has started again, with the question for the day's mood.
  await press(second, 'Skip')
  await tab(second, 'Profile').click()
  await see(second, 'Ayu Lestari')
})

test('a dead session ends as a guest who can go on, also after a restart', async () => {
  const page = await openHome()
  await device(page, 'dispatch', { type: 'AUTH_SET', payload: { isLogin: true } })
  await page.evaluate(() =>
    localStorage.setItem('secure.user_session', '{"token_code":"old","refresh_token":"old"}'),
  )
  await page.waitForFunction(() => localStorage.getItem('slice:authentication')?.includes('"isLogin":true'))
  await page.reload()
  await requests('token/get', 2)
  await closeBanner(page, async () => {
    await see(page, 'Find out more')
    await page.goBack()
  })
  await tab(page, 'Profile').click()
  await see(page, 'you must first log in')
  assert.equal(await page.getByTestId('loading-overlay').count(), 0)
  await page.reload()
  await press(page, 'Skip')
  await tab(page, 'Home').waitFor()
  const [last] = (await requests('experience/mood/list', 1)).slice(-1)
  assert.match(last!.headers.vodovuvodo!, /^[0-9a-f-]{36}$/)
})

test('the error panel joins messages and retries; without a location it leads to the settings', async () => {
  const page = await openHome({
    geolocation: { latitude: -8.5, longitude: 115.2 },
    permissions: ['geolocation'],
  })
  const answer = (message: string, code = 500) => ({ path: 'api/config', code, message })
  await answerWith(answer('Too busy'), answer('Try later'), answer('Too busy'))
  for (const key of ['url_faq_en', 'url_faq_id', 'withdrawal_day'])
    await device(page, 'dispatch', config(key))
  await see(page, 'Too busy, Try later')
  await press(page, 'Try Again')
  await seesNot(page, 'Too busy, Try later')
  assert.equal((await requests('api/config', 6)).length, 6)

  await answerWith(answer('Where are you?', 102))
  await device(page, 'dispatch', config('url_faq_en'))
  await press(page, 'Enable Location')
  await device(page, 'leave')
  await device(page, 'comeBack')
  await seesNot(page, 'Where are you?')
  await requests('api/config', 8)
  const last = (await requests()).map(({ path }) => path).filter((path) => /location|config/.test(path))
  assert.deepEqual(last.slice(-2), ['/api/home/location', '/api/config'])
})

test('without a network the panel says so, and a retry helps', async () => {
  const page = await openHome()
  await page.context().setOffline(true)
  await device(page, 'dispatch', config('url_faq_en'))
  await see(page, 'Connection Failed')
  await page.context().setOffline(false)
  await press(page, 'Try Again')
  await seesNot(page, 'Connection Failed')
})

test('a link for members waits for the sign-in', async () => {
  const page = await openHome()
  await device(page, 'openLink', 'https://kelvaro.example/?entity=reject_booking&entity_id=12')
  await see(page, "Let's Start Your Adventure")
})

test('a start link opens once, also after the way back and a reload', async () => {
  const page = await openApp({ path: '/?entity=experience_detail&entity_id=101' })
  await tab(page, 'Reviews').waitFor()
  await page.goBack()
  await tab(page, 'Home').waitFor()
  await page.reload()
  await tab(page, 'Home').waitFor()
  await requests('experience/area', 2)
  assert.equal((await requests('experience/detail')).length, 1)
})

for (const entity of ['experience_detail&entity_id=101', 'destination_detail&entity_id=1001'])
  test(`the tabs of ${entity} stay at the top while it scrolls`, async () => {
    const page = await openApp({ path: `/?entity=${entity}` })
    await tab(page, 'Reviews').waitFor()
    let steps = 0
    await scroll(page, 200, async () => steps++ === 5)
    const { y } = (await tab(page, 'Reviews').boundingBox())!
    assert.ok(y > 0 && y < 100, `${y}`)
  })

test('the language changes the texts and what the server is told', async () => {
  const page = await openHome({ locale: 'id-ID' })
  await tab(page, 'Beranda').waitFor()
  await device(page, 'dispatch', { type: 'TOGGLE_LANG', selectedLang: 'en' })
  await tab(page, 'Home').waitFor()
  await device(page, 'dispatch', config('url_faq_en'))
  const [before] = await requests('experience/area')
  const [after] = await requests('api/config', 1)
  assert.deepEqual([before!.headers.lang, after!.headers.lang], ['id', 'en'])
})

test('an update is offered, fetched and can not be put off', async () => {
  const page = await openHome()
  await device(page, 'update.offer')
  await see(page, 'Update Now')
  await page.keyboard.press('Escape')
  await press(page, 'Update Now')
  await device(page, 'update.progress', 0.1234)
  await see(page, '12%')
  await device(page, 'update.progress', 1)
  await see(page, 'Successfully updated')
})

test('the keyboard alone reaches only what lies in front, and is back where it was afterwards', async () => {
  const page = await openHome()
  const walk = async () => {
    for (let i = 0; i < 6; i++) {
      await page.keyboard.press('Tab')
      const isBehind = () => !!document.activeElement?.closest('[aria-hidden=true]')
      assert.equal(await page.evaluate(isBehind), false)
    }
  }
  await tab(page, 'Profile').press('Enter')
  await see(page, 'you must first log in')
  await walk()
  // Timers run late, as on a busy machine.
  await page.evaluate(() => {
    const { setTimeout } = window
    window.setTimeout = ((run: () => void, delay = 0) => setTimeout(run, delay + 150)) as typeof setTimeout
  })
  await page.keyboard.press('Escape')
  await page.waitForFunction(() => document.activeElement?.getAttribute('aria-label') === 'Profile')
  await device(page, 'go', 'modal_referral_voucher_regis')
  await see(page, 'View Voucher')
  await walk()
})

test('who answers a question by keyboard goes on from where it was asked', async () => {
  const page = await openHome()
  const button = (name: string) => page.getByRole('button', { name, exact: true }).last()
  const isAt = async (element: ElementHandle | null) =>
    page.waitForFunction((each) => each === document.activeElement, element)
  // Keeps the element itself: more cards may still load above it, and change its number.
  const heart = await page.getByRole('checkbox', { name: 'Wishlist' }).nth(1).elementHandle()
  await heart!.press('Space')
  await button('Log In').press('Enter')
  await button('Cancel').press('Enter')
  await isAt(heart)

  const bar = page.getByRole('button', { name: /^Activate your location/ })
  await bar.press('Enter')
  await see(page, /^Allow Kelvaro to access your location/i)
  await page.keyboard.press('Enter')
  await isAt(await bar.elementHandle())
})

test('at a desk a row follows the mouse that drags it, and opens nothing', async () => {
  const page = await openHome({ viewport: { width: 1200, height: 900 } })
  const area = page.getByRole('button', { name: 'Bandung', exact: true })
  await area.scrollIntoViewIfNeeded()
  const { x, y } = (await area.boundingBox())!
  await page.mouse.move(x + 60, y + 40)
  await page.mouse.down()
  await page.mouse.move(x - 40, y + 40, { steps: 5 })
  await page.mouse.up()
  assert.equal((await area.boundingBox())!.x, x - 100)
  await see(page, 'Browse Favorite Areas')
  assert.ok(await area.isVisible())
})

test('at a desk a sheet that is dragged out of the window is closed', async () => {
  const page = await openHome({ viewport: { width: 1200, height: 900 } })
  await device(page, 'go', 'dovuzezez_detail_experience', { experience_id: 101 })
  const guests = page.getByRole('button', { name: /Choose Guest/ })
  await guests.click()
  const sheet = page.getByRole('dialog')
  // The sheet can be dragged once it has stopped moving.
  await sheet.getByRole('button').last().click({ trial: true })
  const { y } = (await sheet.getByRole('heading').first().boundingBox())!
  await page.mouse.move(600, y)
  await page.mouse.down()
  await page.mouse.move(600, 880, { steps: 10 })
  await page.mouse.move(600, 1500, { steps: 5 })
  await page.mouse.up()
  await sheet.waitFor({ state: 'detached' })
  await guests.click({ trial: true })
})

test('a tap beside a small button counts', async () => {
  const page = await openHome()
  await device(page, 'go', 'login')
  const link = page.getByRole('button', { name: 'Forget Password?' })
  // Waits until the button can be pressed: a new screen ignores taps for a moment.
  await link.click({ trial: true })
  const { x, y } = (await link.boundingBox())!
  await page.touchscreen.tap(x + 20, y - 10)
  await see(page, 'Forget your password?')
})

test('a tap counts although the picture below it changes meanwhile', async () => {
  const page = await openApp({ as: 'ayu', answers: [{ path: 'user/profile', isHeld: true }] })
  const picture = tab(page, 'Profile').locator('img')
  await picture.and(page.locator('[src*=no_profile]')).waitFor()
  await tab(page, 'Profile').hover()
  await page.mouse.down()
  letGo()
  await picture.and(page.locator('[src^=blob]')).waitFor()
  await page.mouse.up()
  await see(page, 'Personal Information')
})
