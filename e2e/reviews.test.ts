import assert from 'node:assert/strict'
import { join } from 'node:path'
import { test } from 'node:test'
import type { Page } from 'playwright-core'
import { opinionsOf } from '../sandbox/contribution/store.ts'
import { findPlace } from '../sandbox/destinations.ts'
import { uploadedFile } from '../sandbox/uploads.ts'
import { device, openApp, order, press, requests, see, tab, type } from './app.ts'

const files = join(import.meta.dirname, '../sandbox/files')
/** Pantai Sanur */
const place = 1011
const reviews = () => opinionsOf(findPlace(place)).reviews.filter(({ ratings }) => ratings.length)

async function openReviews(as?: string) {
  const page = await openApp({ as, path: `/destination?entity=destination_detail&entity_id=${place}` })
  await tab(page, 'Reviews').click()
  return page
}

async function rate(page: Page, stars: number[]) {
  for (const [question, value] of stars.entries())
    await page
      .getByRole('radiogroup')
      .nth(question)
      .getByRole('radio', { name: `${value}/5` })
      .click()
}

test('a review with a photo and a video is written, refused once, sent once and read at the place', async () => {
  const page = await openReviews('eka')
  const before = reviews().length
  await see(page, `${before} Reviews`)
  await press(page, 'Add Review')
  await press(page, 'Add Media')
  const [chooser] = await Promise.all([
    page.waitForEvent('filechooser'),
    press(page, 'Choose from your gallery collection'),
  ])
  await chooser.setFiles([join(files, 'places/bali-beach.webp'), join(files, 'reviews/film.mp4')])
  await see(page, '2 /10 Photos')
  await page.getByRole('radio', { name: 'Crowded', exact: true }).click()
  await page.getByRole('checkbox', { name: 'First aid' }).click()
  await press(page, 'Next')

  await press(page, 'Submit a Review')
  await see(page, 'Rating is required')
  await rate(page, [5, 4, 4, 4, 4])
  await see(page, 'Highly recommended')
  await type(page, 'Write your full review here', 'The crabs were faster than we were.')
  await order({ path: 'review/create', code: 400, message: 'Come back in a minute' })
  await press(page, 'Submit a Review')
  await see(page, 'Come back in a minute')
  await press(page, 'Close')

  // The review arrives, its files do not: then only they go again.
  await order({ path: 'review/upload', code: 400, message: 'The files were lost' })
  await press(page, 'Submit a Review')
  await see(page, 'The files were lost')
  await press(page, 'Close')
  await press(page, 'Submit a Review')
  await see(page, 'Review Successfully Submitted')
  assert.equal((await requests('review/create')).length, 2)
  await press(page, 'Close')

  await see(page, 'The crabs were faster than we were.')
  await see(page, `${before + 1} Reviews`)
  const [newest] = reviews()
  assert.deepEqual([newest!.ratings, newest!.isCrowded, newest!.measures], [[5, 4, 4, 4, 4], true, [3]])
  const kinds = newest!.files.map(({ file }) => uploadedFile(file)!.type.split('/')[0])
  assert.deepEqual(kinds, ['image', 'video'])
})

test('a review is about its own place and sent once, also after a look elsewhere and a step back', async () => {
  const page = await openReviews('eka')
  await press(page, 'Add Review')
  await press(page, 'Add Media')
  const [chooser] = await Promise.all([
    page.waitForEvent('filechooser'),
    press(page, 'Choose from your gallery collection'),
  ])
  await chooser.setFiles(join(files, 'places/bali-beach.webp'))
  await page.getByRole('radio', { name: 'Crowded', exact: true }).click()
  await press(page, 'Next')
  await see(page, 'Leave a full review')
  await rate(page, [5, 4, 3, 4, 4])

  await device(page, 'go', 'detail_suit', { place_id: 1003 })
  await see(page, 'Pura Ulun Danu Beratan')
  await page.goBack()
  await order({ path: 'review/upload', code: 400, message: 'The files were lost' })
  await press(page, 'Submit a Review')
  await see(page, 'The files were lost')
  await press(page, 'Close')

  await page.goBack()
  await press(page, 'Next')
  await press(page, 'Submit a Review')
  await see(page, 'Review Successfully Submitted')
  const sent = await requests('review/create')
  assert.deepEqual(
    sent.map(({ body }) => Number(body.place_id)),
    [place],
  )
  assert.deepEqual(reviews()[0]!.ratings, [5, 4, 3, 4, 4])
})

test('a review that is reported loses its button; guests sign in first', async () => {
  const guest = await openReviews()
  await guest.getByRole('button', { name: 'Report' }).first().click()
  await see(guest, 'Log In')
  assert.equal((await requests('report/create')).length, 0)

  const page = await openReviews('citra')
  const buttons = page.getByRole('button', { name: 'Report', exact: true })
  await buttons.first().waitFor()
  const before = await buttons.count()
  await buttons.first().click()
  await page.getByRole('radio', { name: 'Something else' }).click()
  await type(page, 'Write your report', 'Too short')
  await press(page, 'Send Report')
  await see(page, 'Message at least 10 characters')
  await type(page, 'Write your report', 'This is another beach')
  await press(page, 'Send Report')
  await see(page, 'Thank you for your report')
  await press(page, 'Close')
  await page.waitForFunction(
    (left) =>
      [...document.querySelectorAll('[role=button], button')].filter((each) => each.textContent === 'Report')
        .length === left,
    before - 1,
  )
  assert.equal((await requests('report/create'))[0]!.body.val, 'This is another beach')
})

test('all reviews: those with a video, and the video itself', async () => {
  const page = await openReviews('citra')
  await press(page, 'Show More')
  await press(page, 'Filter')
  await press(page, 'With Video')
  await press(page, 'Show Review')
  const { body } = (await requests('review/list', 2)).at(-1)!
  assert.deepEqual(body, { limit: 20, place_id: String(place), media: ['video'], isApplied: true })
  await page
    .getByRole('button', { name: /^Photo/ })
    .first()
    .click()
  await press(page, 'Video')
  await page.waitForFunction(() => (document.querySelector('video')?.videoWidth ?? 0) > 0)
  await page.goBack()
  await page.getByRole('button', { name: 'Video' }).waitFor()
})
