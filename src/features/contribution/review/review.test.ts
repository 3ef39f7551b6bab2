import { asked, order } from '@sandbox/connect'
import { startStore } from '@/app/testStore'
import type { ReviewRecord } from '../records'
import { report } from '../report/actions'
import type { ReviewFilter } from './actions'
import { review } from './actions'

afterEach(() => jest.useRealTimers())

const pass = (ms = 50) => jest.advanceTimersByTimeAsync(ms)
const questions = () => asked('review/list')
const place_id = 1001

test('what is not chosen is not asked for; a filter stays until it is taken back or the list closes', async () => {
  const store = await startStore()
  const slice = () => store.getState().review
  const load = async (filter?: ReviewFilter) => {
    store.dispatch(review.getListReview({ place_id, filter }))
    await pass()
    return (await questions()).at(-1)
  }
  const plain = { limit: 20, place_id, media: null }
  expect(await load()).toEqual(plain)

  const chosen = { order: 'most_rated', media: 'photo', rating: 4 }
  const filtered = { ...plain, ...chosen, media: ['photo'] }
  expect(await load({ ...chosen, isApplied: true })).toEqual({ ...filtered, isApplied: true })
  expect(slice()).toMatchObject({ selectedMediaId: 'photo', isAllReviewFilterApplied: true })
  // A refusal changes nothing.
  await order({ path: 'review/list', code: 500 })
  await load({ media: 'video', isApplied: true })
  expect(await load()).toEqual(filtered)

  expect(await load({ order: null, media: '', rating: null, isApplied: false })).toEqual(plain)
  await load(chosen)
  store.dispatch(review.clear())
  expect(slice().listReview.data).toEqual([])
  expect(await load()).toEqual(plain)
})

test('pages follow one another to the end, and a new first page wins against a further one', async () => {
  const store = await startStore()
  const held = () => store.getState().review.listReview
  const more = async () => {
    store.dispatch(review.getListReviewMore({ place_id }))
    await pass()
  }
  store.dispatch(review.getListReview({ place_id }))
  await more()
  expect(held().meta.totalItem).toBeGreaterThan(40)
  for (let i = 0; i < 5; i++) await more()
  expect((await questions()).map(({ offset }) => offset)).toEqual([undefined, 20, 40, 60])
  expect(new Set(held().data.map((each: ReviewRecord) => each.review_id)).size).toBe(held().meta.totalItem)

  store.dispatch(review.getListReview({ place_id }))
  await pass()
  await order({ path: 'review/list', delay: 1000 })
  await more()
  store.dispatch(review.getListReview({ place_id }))
  await pass(2000)
  expect(held().data).toHaveLength(20)
  await more()
  expect(held().data).toHaveLength(40)
})

test('a review that was reported says so in the list and in full', async () => {
  const store = await startStore({ as: 'citra' })
  store.dispatch(review.getListReview({ place_id }))
  await pass()
  const [first] = store.getState().review.listReview.data
  const { review_id } = first!
  store.dispatch(review.getReviewDetail({ review_id }))
  await pass()
  store.dispatch(report.createReport({ data: { review_id, report_id: 1 } }))
  await pass()
  const { listReview, reviewDetail } = store.getState().review
  expect([...listReview.data.slice(0, 2), reviewDetail].map((each) => each.is_enable_report)).toEqual([
    0, 1, 0,
  ])
})
