import assert from 'node:assert/strict'
import { test } from 'node:test'
import { closeBanner, device, openApp, press, requests, see, tab, type } from './app.ts'

const indonesian = { locale: 'id-ID' }

test('a member reads and asks in the profile’s language, also on cards that stay open; after the sign-out in the phone’s', async () => {
  const page = await openApp(indonesian)
  const pageLanguage = () => page.evaluate(() => document.documentElement.lang)
  await page
    .getByRole('button', { name: /Racik Parfummu/ })
    .first()
    .click()
  await tab(page, 'Ulasan').waitFor()
  assert.equal(await pageLanguage(), 'id')
  await page.getByRole('checkbox').last().click()
  await press(page, 'Masuk')
  await type(page, 'Email, No. HP Atau Username', 'ayu')
  await type(page, 'Kata Sandi', 'Kelvaro#2026')
  await press(page, 'Masuk')
  await tab(page, 'Reviews').waitFor()
  assert.equal(await pageLanguage(), 'en')
  const latest = async () => (await requests()).at(-1)!.headers.lang
  assert.equal(await latest(), 'en')

  await device(page, 'dispatch', { type: 'AUTH_LOGOUT' })
  await requests('user/logout', 1)
  await closeBanner(page)
  await tab(page, 'Beranda').waitFor()
  await see(page, 'Kategori Populer')
  assert.equal(await latest(), 'id')
})

test('the texts of a language are fetched again when they could not be loaded at the start', async () => {
  const page = await openApp(indonesian)
  await tab(page, 'Beranda').waitFor()
  let refused = 0
  await page.route('**/*.js', async (route) => {
    const response = await route.fetch()
    const isFirst = (await response.text()).includes('Coba Kembali') && !refused++
    return isFirst ? route.abort() : route.fulfill({ response })
  })
  await page.reload()
  await tab(page, 'Beranda').waitFor()
  assert.equal(refused, 2)
  await page.unrouteAll({ behavior: 'wait' })
})

test('after a restart and a sign-out nobody is introduced again, and everybody reads their own language', async () => {
  const page = await openApp({ ...indonesian, isUsed: false })
  const greeting = await page.waitForFunction(
    () => document.querySelector('[role=heading], h1, h2')?.textContent,
  )
  assert.match((await greeting.jsonValue())!, /^Bikin harimu/)
  for (let i = 0; i < 3; i++) await press(page, 'Lanjutkan')
  await press(page, 'Lewati')
  await press(page, 'Tolak')
  await closeBanner(page)
  await tab(page, 'Profil').click()
  await press(page, 'Masuk')
  await type(page, 'Email, No. HP Atau Username', 'ayu')
  await type(page, 'Kata Sandi', 'Kelvaro#2026')
  await press(page, 'Masuk')
  await tab(page, 'Profile').waitFor()

  await page.reload()
  await press(page, 'Skip')
  await tab(page, 'Home').waitFor()
  const afterRestart = await requests('user/profile')
  assert.equal(afterRestart.at(-1)!.headers.lang, 'en')

  await device(page, 'dispatch', { type: 'AUTH_LOGOUT' })
  await requests('user/logout', 1)
  await closeBanner(page)
  await tab(page, 'Beranda').waitFor()
  await page.reload()
  await press(page, 'Lewati')
  await tab(page, 'Beranda').waitFor()
})
