import { type Action, applyMiddleware, createStore } from 'redux'
import { logicChain, replayed, type Unit } from './chain'

const later = (ms: number) => new Promise((done) => setTimeout(done, ms))
const pass = (ms: number) => jest.advanceTimersByTimeAsync(ms)

beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

function chain(units: Unit[]) {
  const seen: string[] = []
  const reducer = (state: unknown = null, { type }: Action) => {
    if (!type.startsWith('@@')) seen.push(type)
    return state
  }
  const { dispatch } = createStore(reducer, applyMiddleware(logicChain(units)))
  const send = (type: string, fields = {}) => dispatch({ type, ...fields } as Action)
  const resend = (type: string, fields = {}) => dispatch(replayed({ type, ...fields } as Action))
  return { send, resend, seen }
}

test('bursts, throttled actions and their retries', async () => {
  const worked: string[] = []
  const { send, resend, seen } = chain([
    { types: 'LAUNCH', debounce: 20, work: ({ n }) => void worked.push(`launch ${n}`) },
    { types: 'TOKEN', throttle: 60, work: ({ n }) => void worked.push(`token ${n}`) },
    { types: 'LIKE', debounce: 30, work: ({ n }) => void worked.push(`like ${n}`) },
  ])
  for (const n of [1, 2, 3]) send('LAUNCH', { n })
  for (const n of [1, 2]) send('LIKE', { n })
  send('TOKEN', { n: 1 })
  send('TOKEN', { n: 2 })
  resend('TOKEN', { n: 3 })
  for (const n of [4, 5]) resend('LAUNCH', { n })
  expect(seen).toEqual(['TOKEN', 'LAUNCH', 'LAUNCH'])
  await pass(40)
  expect(worked).toEqual(['token 1', 'launch 4', 'launch 5', 'launch 3', 'like 2'])
  await pass(60)
  expect(worked.at(-1)).toBe('token 3')
})

test('a check rewrites, drops or replaces an action before anybody else sees it', () => {
  const worked: string[] = []
  const { send, seen } = chain([
    {
      types: /_FAIL\b/,
      check: (action) =>
        action.code === 100
          ? { type: 'PARK' }
          : action.code === 0
            ? undefined
            : { ...action, rewritten: true },
    },
    { types: 'X_FAIL', work: ({ rewritten }) => void worked.push(String(rewritten)) },
    { types: 'PARK', work: () => void worked.push('parked') },
  ])
  for (const code of [100, 0, 400]) send('X_FAIL', { code })
  send('X_FAIL_II', { code: 100 })
  expect(seen).toEqual(['PARK', 'X_FAIL', 'X_FAIL_II'])
  expect(worked).toEqual(['parked', 'true'])
})

test('a newer action and a cancelling one silence an older run, and one that waits', async () => {
  const got: number[] = []
  const dropped = jest.fn()
  const { send, seen } = chain([
    { types: 'SOON', debounce: 5, cancelTypes: ['LEAVE'], dropped },
    {
      types: 'ASK',
      latest: true,
      cancelTypes: ['LEAVE'],
      async work({ n }, { dispatch }) {
        await later(n === 1 ? 15 : 5)
        dispatch({ type: 'GOT', n } as Action)
      },
    },
    { types: 'GOT', work: ({ n }) => void got.push(n) },
  ])
  send('ASK', { n: 1 })
  send('ASK', { n: 2 })
  await pass(25)
  send('ASK', { n: 3 })
  send('SOON')
  send('LEAVE')
  await pass(10)
  expect(got).toEqual([2])
  expect(seen).not.toContain('SOON')
  expect(dropped).toHaveBeenCalledWith({ type: 'SOON' })
})
