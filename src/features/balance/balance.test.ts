import { order as answerWith } from '@sandbox/connect'
import { startStore } from '@/app/testStore'
import { accountBalance } from './actions'

afterEach(() => jest.useRealTimers())

test('a late answer about one entry does not take the place of the entry that is read', async () => {
  const store = await startStore({ as: 'bima' })
  await answerWith({ path: 'balance/detail', delay: 500 })
  for (const balanceId of [1, 3]) {
    store.dispatch(accountBalance.getBalanceDetail({ balanceId }))
    await jest.advanceTimersByTimeAsync(100)
  }
  await jest.advanceTimersByTimeAsync(1000)
  expect(store.getState().account_balance.balanceDetail).toMatchObject({ amount_format: 'Rp 400.000' })
})
