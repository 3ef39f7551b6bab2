import { server } from '../../sandbox/server'
import { resetWorld } from '../../sandbox/world'
import { authentication } from '../features/authentication/actions'
import { secureStore } from '../platform/secureStore'
import { error } from '../state/error'
import { main } from '../state/main'
import { selectors } from '../state/selectors'
import { createAppStore } from './store'

const log = async (path: string) => {
  const all = await (await server.request('/sandbox/log')).json()
  return all.filter((each: { path: string }) => each.path.endsWith(path))
}
const order = (...orders: object[]) =>
  server.request('/sandbox/order', { method: 'POST', body: JSON.stringify(orders) })

let app: ReturnType<typeof createAppStore>['store']
const state = () => app.getState()
/** Lets answers arrive and timers run. */
const pass = (ms: number) => jest.advanceTimersByTimeAsync(ms)

beforeEach(async () => {
  jest.useFakeTimers()
  resetWorld()
  globalThis.fetch = ((url: string, init: RequestInit) => server.request(url, init)) as typeof fetch
  app = createAppStore().store
  app.dispatch(authentication.getToken())
  await pass(10)
})
afterEach(() => jest.useRealTimers())

const config = (key: string, more = {}) => app.dispatch(main.getConfig({ key, ...more }))

test('the first request of an installation asks for a token, without one, and keeps it', async () => {
  const [asked] = await log('token/get')
  expect(asked.headers.vodovuvodo).toBeUndefined()
  expect(selectors.apiToken(state())).toHaveLength(36)
  expect(JSON.parse((await secureStore.get('user_session'))!).token_code).toBe(selectors.apiToken(state()))
})

test('expired requests wait for one renewal and go out again in order, unseen by anybody', async () => {
  const old = selectors.apiToken(state())
  await order(...[1, 2, 3].map(() => ({ path: 'config', code: 100 })))
  const done: string[] = []
  for (const key of ['url_faq_en', 'url_faq_id', 'withdrawal_fee'])
    config(key, { cb: () => done.push(key), onDone: () => done.push('end') })
  await pass(50)
  expect(done).toEqual([])
  await pass(1500)
  expect(await log('token/refresh')).toHaveLength(1)
  const sent = await log('config')
  expect(sent.map((each: any) => each.query.key).slice(3)).toEqual([
    'url_faq_en',
    'url_faq_id',
    'withdrawal_fee',
  ])
  expect(sent[5].headers.vodovuvodo).not.toBe(old)
  expect(done).toEqual(['url_faq_en', 'end', 'url_faq_id', 'end', 'withdrawal_fee', 'end'])
  expect(state().error.actions).toEqual([])
})

test('an answer that comes after the renewal is sent again with the new token', async () => {
  await order({ path: 'config', code: 100 }, { path: 'config', code: 100, delay: 2500 })
  config('url_faq_en')
  config('url_faq_id')
  await pass(5000)
  expect(await log('token/refresh')).toHaveLength(1)
  expect(selectors.getPendingActions(state())).toEqual([])
  expect(await log('config')).toHaveLength(4)
})

test('a session that cannot be renewed ends as a guest with a new one; nothing goes on waiting', async () => {
  app.dispatch(authentication.set({ isLogin: true }))
  await order({ path: 'config', code: 100 }, { path: 'token/refresh', code: 455 })
  const onDone = jest.fn()
  config('url_faq_en', { onDone })
  await pass(7000)
  expect(selectors.isLogin(state())).toBe(false)
  expect(await log('token/get')).toHaveLength(2)
  expect(state().authentication.status).toBe('')
  expect(state().main.statusGetConfig).not.toBe('loading')
  expect(onDone).toHaveBeenCalledTimes(1)
  expect(state().error.actions).toEqual([])
})

test('a guest whose token is unknown gets a new one, and the request its answer', async () => {
  app.dispatch(authentication.setToken({ token_code: 'gone', refresh_token: 'gone' }))
  await pass(6000)
  const cb = jest.fn()
  config('withdrawal_fee', { cb })
  await pass(1500)
  expect(cb).toHaveBeenCalledWith(expect.objectContaining({ data: '5000' }))
})

test('a refusal makes an entry; a retry sends the request again, also one that may not go out so soon', async () => {
  await order({ path: 'config', code: 500, message: 'Later, please' }, { path: 'token/get', silent: true })
  config('withdrawal_fee')
  await pass(6000)
  app.dispatch(authentication.getToken())
  await pass(50)
  expect(state().error.messages).toEqual(['Later, please', ''])
  app.dispatch(error.retryActions())
  await pass(50)
  expect(state().error.actions).toEqual([])
  expect(selectors.configData(state())).toBe('5000')
  await pass(6000)
  expect(await log('token/get')).toHaveLength(3)
})
