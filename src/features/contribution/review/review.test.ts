import { asked } from '@sandbox/connect'
import { startStore } from '@/app/testStore'
import type { DestinationReviewList } from '../records'
import { type PlaceReviews, review } from './actions'
import { withNextPage } from './rows'

afterEach(() => jest.useRealTimers())

const place_id = 1001
const plain = { limit: 20, place_id, media: null }
const filter = { order: 'most_rated', media: 'photo', rating: 4 }
const filtered = { ...plain, ...filter, media: ['photo'] }

test('what is not chosen is not asked for, and only a filter that has just been chosen says so', async () => {
  const store = await startStore()
  const questions: [PlaceReviews, object][] = [
    [{ place_id }, plain],
    [
      { place_id, filter, isApplied: true },
      { ...filtered, isApplied: true },
    ],
    [{ place_id, filter }, filtered],
    [{ place_id, filter: { order: null, media: '', rating: null }, isApplied: false }, plain],
  ]
  for (const [question, sent] of questions) {
    store.dispatch(review.getListReview(question))
    await jest.advanceTimersByTimeAsync(50)
    expect((await asked('review/list')).at(-1)).toEqual(sent)
  }
  store.dispatch(review.getListReviewMore({ place_id, filter, isApplied: true, page: 3 }))
  await jest.advanceTimersByTimeAsync(50)
  expect((await asked('review/list')).at(-1)).toEqual({ ...filtered, offset: 40 })
})

test.each([
  [1, 20, 0],
  [1, 21, 2],
  [2, 45, 3],
  [3, 45, 0],
])('page %i of %i rows is followed by %i', (page, review_total, next_page) => {
  const cb = jest.fn()
  const data = { review_total } as DestinationReviewList
  withNextPage<DestinationReviewList>({ cb }, page, ({ review_total }) => review_total).cb!({
    code: 200,
    data,
  })
  expect(cb.mock.calls[0][0].data).toMatchObject({ next_page, total: review_total })
})
