import { caller } from '@sandbox/caller'
import { answerWith, asked } from '@sandbox/connect'
import { startStore } from '@/app/testStore'
import { AppEvent } from '@/widgets/events'
import type { DestinationReviews } from '../destination/records'
import type { ReviewFile } from '../records'
import { writereview } from './actions'

afterEach(() => jest.useRealTimers())

const pass = (ms = 1000) => jest.advanceTimersByTimeAsync(ms)
const path = 'experience/review/create'

test('a review with its files that is given up ends without a word, refused it can be sent again', async () => {
  const store = await startStore({ as: 'ayu' })
  const cb = jest.fn()
  const onDone = jest.fn()
  const review = {
    ...{ booking_id: 7006, review: 'Indah', point_id: '3,1', rating: 4, cb, onDone },
    media: [
      { path: '/one.jpg', mime: 'image/jpeg' },
      { path: '/two.mp4', mime: 'video/mp4' },
    ],
  }
  const send = (more = {}) => store.dispatch(writereview.createBookingReview({ ...review, ...more }))
  const messages = () => store.getState().error.messages

  await answerWith({ path, code: 500, delay: 60_000 })
  const giving = new AbortController()
  send({ signal: giving.signal })
  await pass()
  giving.abort()
  await pass()
  expect([cb.mock.calls, onDone.mock.calls.length, messages()]).toEqual([[], 1, []])

  await answerWith({ path, code: 400, message: 'Not now' })
  send()
  await pass()
  expect([cb.mock.calls, messages()]).toEqual([[], ['Not now']])

  send()
  // Reading a form with files takes the stand-in server several turns of the event loop.
  for (let i = 0; i < 20; i++) await pass(100)
  expect([cb.mock.calls.length, (await asked(path)).length]).toEqual([1, 3])
  const ask = await caller()
  const { reviews } = await ask('ReviewExperience', { experience_id: 301 })
  const [newest] = reviews
  const kinds = newest.files.map(({ type }: ReviewFile) => type)
  expect([newest.rating, newest.review, newest.point_reviews.length, kinds]).toEqual([
    ...[4, 'Indah', 2],
    ['image', 'video'],
  ])
})

test('a review that is not published says so; a published one changes its place once its files are there', async () => {
  const store = await startStore({ as: 'ayu' })
  const place_id = 1011
  const ask = await caller()
  const reviewed = jest.fn()
  AppEvent.listen('PLACE_REVIEWED', reviewed)
  const ratings = [1, 2, 3, 4, 5].map((rating_id) => ({ rating_id, rating_value: 1 }))
  const write = async (reviewText: string) => {
    const cb = jest.fn()
    store.dispatch(
      writereview.createWriteReview({ place_id, crowdLevel: 3, ratings, reviewText, amenities_id: [2], cb }),
    )
    await pass()
    return cb.mock.calls[0][0].data.review
  }

  expect((await write('See www.tours.example')).status).not.toBe('Published')
  expect(store.getState().error.messages).toEqual([expect.stringContaining('not published')])

  const { review_id } = await write('Windy')
  expect((await asked('review/create')).at(-1)).toEqual({
    place_id,
    responder: 1,
    rating: ratings,
    text: 'Windy',
    crowd_level: 3,
    amenities_id: [2],
  })
  const medias = [{ path: '/one.jpg', mime: 'image/jpeg' }]
  store.dispatch(writereview.uploadWriteReviewPhotos({ place_id, reviewId: review_id, medias }))
  for (let i = 0; i < 20; i++) await pass(100)
  expect(reviewed.mock.calls).toEqual([[{ place_id }]])
  const { review_list } = await ask<DestinationReviews>('ReviewDestination', { place_id })
  expect(review_list[0]).toMatchObject({ review_id, text: 'Windy', files: [{ type: 'image' }] })
})
