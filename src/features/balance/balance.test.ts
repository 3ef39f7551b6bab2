import { answerWith } from '@sandbox/connect'
import dayjs from 'dayjs'
import { open, settled, startApp } from '@/app/testApp'
import { startStore } from '@/app/testStore'
import { name } from '@/navigation/name'
import { service } from '@/navigation/service'
import { accountBalance } from './actions'
import { useBalanceHistory } from './BalanceHistory/useBalanceHistory'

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

test('the rows of some days go with them, also when those of the next ones can’t be loaded', async () => {
  let screen!: ReturnType<typeof useBalanceHistory>
  const BalanceHistory = () => {
    screen = useBalanceHistory()
    return null
  }
  await startApp({ BalanceHistory }, { as: 'bima' })
  await open(name.BALANCE_HISTORY)
  await settled(() => screen.setStart(dayjs().subtract(20, 'day').toDate()))
  expect(screen.rows).not.toHaveLength(0)
  await answerWith({ path: 'balance/list', silent: true, times: 2 })
  await settled(() => screen.setStart(dayjs().subtract(10, 'day').toDate()))
  expect(screen.rows).toHaveLength(0)

  // Without a connection, the next visit still shows the rows of the last one.
  await settled(() => service.goBack())
  await open(name.BALANCE_HISTORY)
  expect(screen.load.hasFailed).toBe(true)
  expect(screen.rows).not.toHaveLength(0)
})
