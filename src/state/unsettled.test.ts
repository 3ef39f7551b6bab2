import { isOutcome } from '@/api/reply'
import { signIn, startStore } from '@/app/testStore'
import { main } from './main'
import { paymentSent, unsettled, unsettledId } from './unsettled'

afterEach(() => jest.useRealTimers())

test('a payment without an answer belongs to its user, whoever else pays on the same phone', async () => {
  const store = await startStore({ as: 'ayu' })
  const send = () => store.dispatch(paymentSent(store.getState(), 'order')).payload.request_id
  const first = send()
  expect(send()).toBe(first)
  store.dispatch(main.clearData())
  await signIn(store, 'bima')
  expect(unsettledId(store.getState(), 'order')).toBeUndefined()
  const other = send()
  expect(other).not.toBe(first)
  store.dispatch(unsettled.settle({ request_id: other }))
  store.dispatch(main.clearData())
  await signIn(store, 'ayu')
  expect(unsettledId(store.getState(), 'order')).toBe(first)
  expect(unsettledId(store.getState(), 'withdrawal')).toBeUndefined()
  await jest.advanceTimersByTimeAsync(86_400_000)
  expect(unsettledId(store.getState(), 'order')).toBeUndefined()
})

test.each([
  ['a refusal', 400, true],
  ['a session that has ended', 401, false],
  ['a token that the server does not know', 101, false],
  ['too many requests', 429, false],
  ['a server that breaks down', 500, false],
])('%s tells what became of a payment: %s', (_, code, isTold) => expect(isOutcome({ code })).toBe(isTold))
