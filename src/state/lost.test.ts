import { asked, log, order } from '@sandbox/connect'
import { opinionsOf } from '@sandbox/contribution/store'
import { findPlace } from '@sandbox/destination/destinations'
import { signIn, startStore } from '@/app/testStore'
import { authentication } from '@/features/authentication/actions'
import { tips } from '@/features/contribution/tips/actions'
import { storage } from '@/platform/storage'
import { error } from './error'
import { selectors } from './selectors'

afterEach(() => jest.useRealTimers())
const pass = (ms = 2000) => jest.advanceTimersByTimeAsync(ms)

/** The server does it, but nobody hears of it. */
function loseAnswer(path: string) {
  const { fetch } = globalThis
  globalThis.fetch = async (url, init) => {
    const answer = await fetch(url, init)
    if (!String(url).endsWith(path)) return answer
    globalThis.fetch = fetch
    throw new TypeError('Network request failed')
  }
}

const tip = { place_id: 1003, title: 'Low tide', text: 'Walk across at ten.', medias: [] }
const published = () => opinionsOf(findPlace(1003)).tips.filter(({ title }) => title[0] === tip.title).length

test('what is sent again after its answer was lost is done once, by whatever button and with a new session', async () => {
  const store = await startStore({ as: 'ayu' })
  const add = () => store.dispatch(tips.createTips(tip))
  loseAnswer('insider_tips/create')
  add()
  await pass()
  expect(published()).toBe(1)
  await order({ path: 'insider_tips/create', code: 100 })
  store.dispatch(error.retryActions())
  await pass()
  expect([published(), store.getState().error.actions]).toEqual([1, []])
  // Heard of, it can be done again.
  add()
  await pass()
  expect(published()).toBe(2)
})

test('who signs in next and asks for the same does not get the answer to the one before', async () => {
  const store = await startStore({ as: 'ayu' })
  loseAnswer('insider_tips/create')
  store.dispatch(tips.createTips(tip))
  await pass()
  await signIn(store, 'bima')
  store.dispatch(tips.createTips(tip))
  await pass()
  const ids = (await log('insider_tips/create')).map(({ headers }) => headers['idempotency-key'])
  expect(new Set(ids).size).toBe(2)
})

test('a new password whose answer was lost is not refused for the old one, and leaves no trace in the storage', async () => {
  const store = await startStore({ as: 'ayu' })
  const data = {
    existing_password: 'Kelvaro#2026',
    new_password: 'Baru#Sekali9',
    confirm_password: 'Baru#Sekali9',
  }
  const refused = jest.fn()
  loseAnswer('change-password')
  store.dispatch(authentication.changePassword({ data, cb: refused }))
  await pass()
  expect(await storage.read('requests without an answer')).toBe('[]')
  store.dispatch(error.retryActions())
  await pass()
  expect(await log('change-password')).toHaveLength(2)
  expect(refused).not.toHaveBeenCalled()
})

test('a session whose renewal was not heard of goes on', async () => {
  const store = await startStore({ as: 'ayu' })
  loseAnswer('token/refresh')
  await order({ path: 'insider_tips/create', code: 100 })
  store.dispatch(tips.createTips(tip))
  await pass(10_000)
  store.dispatch(error.retryActions())
  await pass(10_000)
  const renewals = await log('token/refresh')
  expect(renewals).toHaveLength(2)
  // Its tokens say what is meant, and nothing else goes with them.
  for (const { headers } of renewals) expect(Object.keys(headers)).toEqual(['content-type'])
  expect(selectors.isLogin(store.getState())).toBe(true)
  expect([(await asked('insider_tips/create')).length, published()]).toEqual([2, 1])
})

test('what was on its way when the app was closed goes out with the same id', async () => {
  let kept = {}
  async function start() {
    jest.resetModules()
    const { storage } = require('@/platform/storage')
    await storage.write(kept)
    const { numbered } = require('./lost')
    await storage.read('')
    const send = (fields: object) => numbered('CreateTips', fields)
    const close = async () => {
      const record = 'requests without an answer'
      kept = { [record]: await storage.read(record) }
    }
    return { send, close }
  }
  const first = await start()
  const { headers } = first.send(tip)
  await first.close()
  const next = await start()
  expect(next.send({ ...tip, title: 'High tide' }).headers).not.toEqual(headers)
  const again = next.send(tip)
  expect(again.headers).toEqual(headers)
  again.end()
  const later = jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 3_600_000)
  expect(next.send(tip).headers).not.toEqual(headers)
  later.mockRestore()
  again.end({ code: 200 })
  expect(next.send(tip).headers).not.toEqual(headers)
})
