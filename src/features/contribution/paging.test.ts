import { answerWith, asked, log } from '@sandbox/connect'
import type { Action } from 'redux'
import { startStore } from '@/app/testStore'
import { type ActionType, types } from '@/state/types'
import { liveMoment } from './livemoment/actions'
import { myContribution } from './mycontribution/actions'
import type { ContributionList } from './records'
import { review } from './review/actions'

afterEach(() => jest.useRealTimers())

const pass = () => jest.advanceTimersByTimeAsync(1000)
const rows = Array.from({ length: 20 }, (_, i) => ({ review_id: i + 1, tips_id: i + 1 }))

test('the next part of a list is asked for once, and none after the end', async () => {
  const store = await startStore({ as: 'ayu' })
  const answered = (type: ActionType, data: object, request: object) =>
    store.dispatch({ type, payload: { code: 200, data }, request } as Action)
  const data = { tips: rows, total_tips: 45 } as unknown as ContributionList
  answered(types.GET_MYCONTRIBUTION_SUCCESS, data, { from: 'tips' })
  // The server has fewer tips than the total above, so its next answer ends the list.
  for (let i = 0; i < 3; i++) {
    store.dispatch(myContribution.profileContributionMore({ from: 'tips' }))
    store.dispatch(myContribution.profileContributionMore({ from: 'tips' }))
    store.dispatch(myContribution.profileContributionMore({ from: 'review' }))
    await pass()
  }
  expect((await log('profile/contribution')).map(({ query }) => query)).toEqual([
    { offsite: '20', limit: '40' },
  ])
  expect(store.getState().myContribution).toMatchObject({ totalTips: 2, tips: { data: rows } })
})

test('a refused request for a live moment says why, and an expired session is renewed first', async () => {
  const store = await startStore({ as: 'ayu' })
  const replies: number[] = []
  const ask = () =>
    store.dispatch(liveMoment.requestLiveMoment({ place_id: 1001, cb: ({ code }) => replies.push(code) }))
  await answerWith({ path: 'livemoment/request', code: 400, message: 'Not now' })
  ask()
  await pass()
  await answerWith({ path: 'livemoment/request', code: 100 })
  ask()
  await pass()
  expect([replies, store.getState().error.messages]).toEqual([[400, 200], ['Not now']])
})

test('the next reviews of an organizer come while those of another one are on their way', async () => {
  const store = await startStore({ as: 'ayu' })
  const path = 'review/list/merchant'
  await answerWith({ path, delay: 5000 })
  const ended: string[] = []
  store.dispatch(review.getReviewListMerchant({ bussiness_id: 1, cb: () => ended.push('first') }))
  store.dispatch(review.getReviewListMerchantMore({ bussiness_id: 2, page: 2, cb: () => ended.push('next') }))
  for (let i = 0; i < 6; i++) await pass()
  expect(ended).toEqual(['next', 'first'])
  expect(await asked(path)).toMatchObject([
    { bussiness_id: 1, page: 1 },
    { bussiness_id: 2, page: 2 },
  ])
})
