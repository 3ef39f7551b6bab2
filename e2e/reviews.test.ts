import assert from 'node:assert/strict'
import { join } from 'node:path'
import { test } from 'node:test'
import type { Page } from 'playwright-core'
import { opinionsOf } from '../sandbox/contribution/store.ts'
import { findPlace } from '../sandbox/destination/destinations.ts'
import { uploadedFile } from '../sandbox/uploads.ts'
import { answerWith, openApp, press, requests, see, tab, type } from './app.ts'
import { recordFilm, sizeOf } from './film.ts'

const files = join(import.meta.dirname, '../sandbox/files')
/** Pantai Sanur */
const place = 1011
const reviews = () => opinionsOf(findPlace(place)).reviews.filter(({ ratings }) => ratings.length)

async function openReviews(as?: string) {
  const page = await openApp({ as, path: `/destination?entity=destination_detail&entity_id=${place}` })
  await tab(page, 'Reviews').click()
  return page
}

async function addMedia(page: Page) {
  await press(page, 'Add Media')
  const [chooser] = await Promise.all([
    page.waitForEvent('filechooser'),
    press(page, 'Choose from your gallery collection'),
  ])
  return chooser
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
  const chooser = await addMedia(page)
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
  await answerWith({ path: 'review/create', code: 400, message: 'Come back in a minute' })
  await press(page, 'Submit a Review')
  await see(page, 'Come back in a minute')
  await press(page, 'Close')

  // The review arrives, but its files don't: the next try sends only the files.
  await answerWith({ path: 'review/upload', code: 400, message: 'The files were lost' })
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

test('a film is made smaller while the bar moves, and sent after its review', async () => {
  const page = await openReviews('eka')
  const film = await recordFilm(page)
  await press(page, 'Add Review')
  const chooser = await addMedia(page)
  const broken = { name: 'broken.jpg', mimeType: 'image/jpeg', buffer: Buffer.from('nothing') }
  const plan = { name: 'plan.pdf', mimeType: 'application/pdf', buffer: Buffer.from('%PDF') }
  await chooser.setFiles([broken, film, plan])
  await see(page, '1 /10 Photos')
  await page.getByRole('radio', { name: 'Crowded', exact: true }).click()
  await press(page, 'Next')
  await rate(page, [5, 4, 4, 4, 4])

  const bar = page.getByRole('progressbar', { name: 'Upload File' })
  const parts = new Set<number>()
  await page.exposeFunction('tell', (part: string) => parts.add(Number(part)))
  await page.evaluate(() => {
    const look = () =>
      (window as any).tell(document.querySelector('[aria-label="Upload File"]')?.ariaValueNow ?? 0)
    new MutationObserver(look).observe(document.body, { subtree: true, childList: true, attributes: true })
  })
  await press(page, 'Submit a Review')
  await bar.waitFor()
  await see(page, 'Review Successfully Submitted')
  assert.equal((await requests('review/create')).length, 1)
  const whileMadeSmaller = [...parts].filter((part) => part > 0 && part < 50)
  assert(whileMadeSmaller.length > 3, `the bar stood at ${[...parts]}`)
  const sent = uploadedFile(reviews()[0]!.files[0]!.file)!
  assert.deepEqual(await sizeOf(sent), [404, 720])
  assert(sent.size < film.buffer.length / 2)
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
