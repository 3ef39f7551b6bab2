import assert from 'node:assert/strict'
import { join } from 'node:path'
import { test } from 'node:test'
import type { Page } from 'playwright-core'
import { feedback } from '../sandbox/help.ts'
import { openApp, order, press, requests, see, tab, type } from './app.ts'

const calls = (page: Page, what: string): Promise<any[][]> =>
  page.evaluate((name) => (window as any).device.calls.filter(([each]: unknown[]) => each === name), what)

test('feedback with pictures that is refused once goes out again with nothing lost', async () => {
  const page = await openApp({ as: 'ayu' })
  await tab(page, 'Profile').click()
  await press(page, 'Give us feedback')
  await press(page, 'Select category')
  await page.getByRole('radio', { name: 'An idea' }).click()
  await press(page, 'Select')
  await type(page, 'Feedback detail', 'Show me the tides, please. ')
  await press(page, 'Add Media')
  const chooser = page.waitForEvent('filechooser')
  await press(page, 'Choose from your gallery collection')
  const pictures = ['bali-beach', 'lake-temple'].map((file) =>
    join(import.meta.dirname, `../sandbox/files/places/${file}.webp`),
  )
  await (await chooser).setFiles(pictures)
  await press(page, 'Delete 2')
  await press(page, 'Add Media')
  const second = page.waitForEvent('filechooser')
  await press(page, 'Take a new photo')
  await (await second).setFiles(pictures[1]!)
  await page.getByRole('button', { name: 'Delete 2' }).waitFor()

  await order({ path: 'feedback/create', code: 500, message: 'We are full' })
  await press(page, 'Send Feedback')
  await see(page, 'We are full')
  await page.keyboard.press('Escape')
  await see(page, 'An idea')
  await press(page, 'Send Feedback')
  await see(page, 'We have received your input')
  const [sent, ...more] = feedback()
  assert.deepEqual(more, [])
  assert.deepEqual(
    [sent!.category_id, sent!.description, sent!.media.length],
    [6, 'Show me the tides, please. ', 2],
  )
  await press(page, 'Close')
  await see(page, 'Account Settings')
})

test('the invitation code can be copied and shared; the list goes on to the last friend', async () => {
  const page = await openApp({ as: 'ayu' })
  await page.context().grantPermissions(['clipboard-read', 'clipboard-write'])
  await tab(page, 'Profile').click()
  await press(page, /^Invite Friends/)
  await press(page, 'Copy')
  await see(page, 'Invitation Code Copied Successfully')
  assert.equal(await page.evaluate(() => navigator.clipboard.readText()), 'AYU1')
  await press(page, 'Share')
  const [[, link]] = (await calls(page, 'share')) as [string[]]
  assert.match(link!, /entity=referral_code&entity_id=AYU1$/)
  await page.mouse.move(200, 600)
  for (let i = 0; i < 12; i++) await page.mouse.wheel(0, 600)
  const [, next] = await requests('referral/list', 2)
  assert.equal(next!.body.page, 2)
  await press(page, 'Procedure')
  await see(page, 'Share Invitation Code')
})
