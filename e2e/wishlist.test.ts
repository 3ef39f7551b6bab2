import assert from 'node:assert/strict'
import { test } from 'node:test'
import type { Page } from 'playwright-core'
import { findCollection } from '../sandbox/saved.ts'
import { answerWith, device, letGo, openApp, press, pressTwice, requests, see, seesNot, tab } from './app.ts'

/** The heart on the card of an experience or a place. */
const heart = (page: Page, thing: string, checked?: boolean) =>
  page
    .locator('div')
    .filter({ hasText: thing, has: page.getByRole('checkbox') })
    .last()
    .getByRole('checkbox', { name: 'Wishlist', checked })

/** The picture that opens a city or a collection. */
const tile = (page: Page, name: string) => page.getByRole('button', { name, exact: true })

const perfume = 'Blend Your Own Perfume'

test('a heart says the same on the card, the detail, the tab and in its collection', async () => {
  const page = await openApp({ as: 'ayu' })
  await page.getByRole('button', { name: perfume }).first().click()
  await tab(page, 'Reviews').waitFor()
  const own = page.getByRole('checkbox', { name: 'Wishlist' }).last()
  await own.click()
  await press(page, 'Islands')
  await see(page, 'Saved to wishlist')
  await page.goBack()
  await heart(page, perfume, true).waitFor()

  await tab(page, 'Wishlist').click()
  await tile(page, 'Jakarta (1)').waitFor()
  await press(page, 'Islands (5)')
  await heart(page, perfume, true).click()
  await see(page, 'Removed from your wishlist')
  await seesNot(page, perfume)
  await page.goBack()
  await tile(page, 'Islands (4)').waitFor()
  await tile(page, 'Jakarta (1)').waitFor({ state: 'hidden' })
  await tab(page, 'Home').click()
  await heart(page, perfume, false).waitFor()
  const sent = (await requests('experience/wishlist')).map(({ body }) => body)
  assert.deepEqual(sent, [{ collection_id: 2, experience_id: 203 }, { experience_id: 203 }])
})

test('a place begins a new collection, whose name survives a refusal', async () => {
  const page = await openApp({ as: 'ayu' })
  await tab(page, 'Wishlist').click()
  await press(page, 'Bali (3)')
  await heart(page, 'Tanah Lot', true).click()
  await see(page, 'Removed from your wishlist')
  await heart(page, 'Tanah Lot', false).click()
  await press(page, 'Create Your Wishlist')
  await page.getByPlaceholder('Name').fill('Sunsets with the whole family')
  await see(page, '20/20')
  await answerWith({ path: 'collection/add', code: 500, message: 'Too many collections' })
  // Beneath the dialog lies a card that opens its place.
  await pressTwice(page, 'Save')
  await see(page, 'Too many collections')
  await press(page, 'Try Again')
  await see(page, 'Successfully created wishlist')
  await heart(page, 'Tanah Lot', true).waitFor()
  await page.goBack()
  await press(page, 'Sunsets with the who (1)')
  await see(page, 'Pura Tanah Lot')
  const [removed] = await requests('wishlist/manage')
  assert.deepEqual(removed!.body, { place_id: 1001, active: '0' })
  const named = await requests('api/collection/add')
  assert.deepEqual(named.at(-1)!.body, { place_id: 1001, name: 'Sunsets with the who' })
})

test('a shared collection is copied, renamed, shared and deleted', async () => {
  const page = await openApp({ as: 'ayu' })
  findCollection(4).things.push({ kind: 'experience_id', id: 203 })
  await heart(page, perfume, false).click()
  await press(page, 'Islands')
  await heart(page, perfume, true).waitFor()
  const link = 'https://kelvaro.example/collection?entity=copy_collection&entity_id=4&title=Akhir%20Pekan'
  await device(page, 'openLink', link)
  await heart(page, 'Kawah Putih', false).waitFor()
  await press(page, 'Save to your wishlist')
  await see(page, 'Akhir Pekan Added Successfully')
  await heart(page, 'Kawah Putih', false).waitFor()
  await press(page, 'View Collection')

  await press(page, 'Settings')
  await press(page, 'Edit Collection')
  await page.getByPlaceholder('Name').fill('Bandung')
  await press(page, 'Save')
  await page.getByRole('heading', { name: 'Bandung' }).waitFor()
  await press(page, 'Settings')
  await press(page, 'Share Collection')
  const calls: unknown[][] = await page.evaluate(() => (window as any).device.calls)
  const shared = calls.find(([what]) => what === 'share')
  assert.match(String(shared?.[1]), /entity=copy_collection&entity_id=5&/)

  await press(page, 'Delete Collection')
  await press(page, 'Confirm')
  await see(page, 'Your collection was deleted')
  await page.getByRole('button', { name: 'Save to your wishlist' }).waitFor()
  await page.goBack()
  // The experience stays saved: another collection still holds it.
  await heart(page, perfume, true).waitFor()
})

test('a place that a link opened is saved and removed again and again; its card follows', async () => {
  const page = await openApp({ as: 'ayu' })
  await tab(page, 'Wishlist').click()
  await press(page, 'Islands (4)')
  await press(page, 'Settings')
  await press(page, 'Edit Collection')
  await page.getByPlaceholder('Name').fill('Lautan')
  await press(page, 'Save')
  await page.goBack()
  await tile(page, 'Lautan (4)').waitFor()

  await tab(page, 'Destination').click()
  await heart(page, 'Piaynemo', false).waitFor()
  await device(
    page,
    'openLink',
    'https://kelvaro.example/destination?entity=destination_detail&entity_id=9001',
  )
  await page.getByRole('heading', { name: 'Piaynemo' }).waitFor()
  const own = page.getByRole('checkbox', { name: 'Wishlist Piaynemo' }).last()
  for (const _ of [1, 2]) {
    await own.click()
    await press(page, 'Lautan')
    await own.and(page.locator(':checked, [aria-checked=true]')).click()
    await own.and(page.locator('[aria-checked=false]')).waitFor()
  }
  await own.click()
  await press(page, 'Lautan')
  await own.and(page.locator('[aria-checked=true]')).waitFor()
  await page.goBack()
  await heart(page, 'Piaynemo', true).waitFor()
  const sent = (await requests('wishlist/manage')).map(({ body }) => body)
  const [save, remove] = [
    { collection_id: 2, place_id: '9001', active: '1' },
    { place_id: '9001', active: '0' },
  ]
  assert.deepEqual(sent, [save, remove, save, remove, save])

  // Somebody signs in anew, and the collections are still loading: the old ones must not show.
  for (const isLogin of [false, true])
    await device(page, 'dispatch', { type: 'AUTH_SET', payload: { isLogin } })
  await answerWith({ path: 'collection/list', isHeld: true })
  await page
    .getByRole('checkbox', { name: /^Wishlist/, checked: false })
    .first()
    .click()
  await see(page, 'Create Your Wishlist')
  assert.equal(await page.getByRole('button', { name: 'Lautan', exact: true }).count(), 0)
  letGo()
  await page.getByRole('button', { name: 'Lautan', exact: true }).waitFor()
})
