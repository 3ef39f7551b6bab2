import { answerWith, connect, log } from '@sandbox/connect'
import { authentication } from '@/features/authentication/actions'
import { profile } from '@/features/profile/user/actions'
import { translator } from '@/i18n'
import { service } from '@/navigation/service'
import { secureStore } from '@/platform/secureStore'
import { error } from '@/state/error'
import { main } from '@/state/main'
import { selectors } from '@/state/selectors'
import { Toast } from '@/widgets/overlays/Toast'
import { createAppStore } from './store'

let app: ReturnType<typeof createAppStore>['store']
const state = () => app.getState()
/** Lets answers arrive and timers run. */
const pass = (ms: number) => jest.advanceTimersByTimeAsync(ms)

beforeEach(async () => {
  jest.useFakeTimers()
  connect()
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
  await answerWith(...[1, 2, 3].map(() => ({ path: 'config', code: 100 })))
  const done: string[] = []
  for (const key of ['url_faq_en', 'url_faq_id', 'withdrawal_fee'])
    config(key, { cb: () => done.push(key), onDone: () => done.push('end') })
  await pass(50)
  expect(done).toEqual([])
  // The user closes the error panel of another failure meanwhile.
  app.dispatch(error.clear())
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
  await answerWith({ path: 'config', code: 100 }, { path: 'config', code: 100, delay: 2500 })
  config('url_faq_en')
  config('url_faq_id')
  await pass(5000)
  expect(await log('token/refresh')).toHaveLength(1)
  expect(selectors.getPendingActions(state())).toEqual([])
  expect(await log('config')).toHaveLength(4)
})

test.each([
  ['during the renewal', 300],
  ['after it', 3000],
])('a refusal of the old token that comes %s signs nobody out', async (_, delay) => {
  app.dispatch(authentication.set({ isLogin: true }))
  const outdated = [101, 401].map((code) => ({ path: 'config', code, delay }))
  await answerWith({ path: 'config', code: 100 }, ...outdated, { path: 'token/refresh', delay: 1000 })
  const cb = jest.fn()
  for (const key of ['url_faq_en', 'url_faq_id', 'withdrawal_fee']) config(key, { cb })
  await pass(6000)
  expect(cb).toHaveBeenCalledTimes(3)
  expect(selectors.isLogin(state())).toBe(true)
  expect(state().error.actions).toEqual([])
  expect(await log('token/refresh')).toHaveLength(1)
})

test('a renewal that takes longer than usual is not asked for twice', async () => {
  await answerWith({ path: 'config', code: 100 }, { path: 'config', code: 100, delay: 7000 })
  await answerWith({ path: 'token/refresh', delay: 9000 })
  const cb = jest.fn()
  for (const key of ['url_faq_en', 'url_faq_id']) config(key, { cb })
  await pass(12_000)
  expect(cb).toHaveBeenCalledTimes(2)
  expect(await log('token/refresh')).toHaveLength(1)
})

test('a renewal whose answer was lost is asked for once more, and signs nobody out', async () => {
  app.dispatch(authentication.set({ isLogin: true }))
  await answerWith({ path: 'config', code: 100 })
  const { fetch } = globalThis
  globalThis.fetch = async (...asked) => {
    const answer = await fetch(...asked)
    if (!String(asked[0]).endsWith('token/refresh')) return answer
    globalThis.fetch = fetch
    throw new TypeError('Network request failed')
  }
  const cb = jest.fn()
  config('url_faq_en', { cb })
  await pass(50)
  // By now the server has replaced the old token.
  config('withdrawal_fee', { cb })
  await pass(7500)
  expect(cb).toHaveBeenCalledTimes(2)
  expect(selectors.isLogin(state())).toBe(true)
  expect(await log('token/refresh')).toHaveLength(2)
})

test('a guest whose session cannot be renewed stays where he is, and gets his answer with a new one', async () => {
  app.dispatch(authentication.set({ isLogin: false }))
  const move = jest.spyOn(service, 'dispatch')
  await answerWith({ path: 'config', code: 100 }, { path: 'token/refresh', code: 455 })
  const cb = jest.fn()
  config('withdrawal_fee', { cb })
  await pass(8000)
  expect(cb).toHaveBeenCalledWith(expect.objectContaining({ data: '5000' }))
  expect(await log('token/get')).toHaveLength(2)
  expect(move).not.toHaveBeenCalled()
  expect(state().error.actions).toEqual([])
})

test('a session that cannot be renewed ends as a guest with a new one; nothing goes on waiting', async () => {
  app.dispatch(authentication.set({ isLogin: true }))
  await answerWith({ path: 'config', code: 100 }, { path: 'token/refresh', code: 455 })
  // Some requests close the error panel when they end.
  const onDone = jest.fn(() => app.dispatch(error.clear()))
  config('url_faq_en', { onDone })
  await pass(7000)
  expect(selectors.isLogin(state())).toBe(false)
  expect(await log('token/get')).toHaveLength(2)
  expect(state().authentication.status).toBe('')
  expect(state().main.statusGetConfig).not.toBe('loading')
  expect(onDone).toHaveBeenCalledTimes(1)
  expect(state().error.actions).toEqual([])
})

test('a member whom the server has signed out is told, once, and the form hears nothing', async () => {
  const tell = jest.spyOn(Toast, 'show')
  app.dispatch(authentication.set({ isLogin: true }))
  await answerWith({ path: 'config', code: 401, times: 2 }, { path: 'change-password', code: 401 })
  config('url_faq_en')
  config('url_faq_id')
  const [cb, password] = [jest.fn(), { new_password: '', confirm_password: '', existing_password: '' }]
  app.dispatch(authentication.changePassword({ data: password, cb }))
  await pass(1000)
  expect(cb).not.toHaveBeenCalled()
  expect(selectors.isLogin(state())).toBe(false)
  const text = translator.t('session_has_ended')
  expect(tell.mock.calls).toEqual([[{ type: 'default', props: { type: 'warning', text } }]])
})

test('a renewal that failed is tried again for the next expired request, however soon it comes', async () => {
  await answerWith({ path: 'config', code: 100, times: 2 }, { path: 'token/refresh', code: 500 })
  config('url_faq_en', { onDone: () => app.dispatch(error.clear()) })
  await pass(50)
  app.dispatch(error.clear())
  const cb = jest.fn()
  config('withdrawal_fee', { cb })
  await pass(7500)
  expect(cb).toHaveBeenCalledWith(expect.objectContaining({ data: '5000' }))
})

test('guests whose token is unknown get one new one, and their requests their answers, once', async () => {
  app.dispatch(authentication.setToken({ token_code: 'gone', refresh_token: 'gone' }))
  await pass(6000)
  const calls: string[] = []
  const callbacks = {
    onStart: () => calls.push('start'),
    cb: ({ data }: { data?: unknown }) => calls.push(String(data)),
    onDone: () => calls.push('end'),
  }
  config('withdrawal_fee', callbacks)
  config('withdrawal_fee')
  await pass(7500)
  expect(calls).toEqual(['start', '5000', 'end'])
  expect(await log('token/get')).toHaveLength(2)
})

test('a guest whom the server knows no better with a new token reads why, and stays where he is', async () => {
  await pass(6000)
  await answerWith({ path: 'config', code: 101, message: 'Who are you?', times: 2 })
  config('withdrawal_fee')
  await pass(1500)
  expect(state().error.messages).toEqual(['Who are you?'])
})

test.each([
  ['stays expired after its renewal', 100, 2],
  ['says 401 to a guest', 401, 1],
])('a request that %s is refused like any other', async (_, code, sent) => {
  await answerWith({ path: 'config', code, message: 'No', times: 50 })
  const onDone = jest.fn()
  config('url_faq_en', { onDone })
  await pass(20_000)
  expect(await log('config')).toHaveLength(sent)
  expect(state().error.messages).toEqual(['No'])
  expect(onDone).toHaveBeenCalledTimes(1)
})

test('a renewal that brings no token leaves the old one', async () => {
  const old = selectors.apiToken(state())
  await answerWith({ path: 'token/refresh', code: 200 })
  app.dispatch(authentication.refreshSession())
  await pass(50)
  expect(selectors.apiToken(state())).toBe(old)
  expect(JSON.parse((await secureStore.get('user_session'))!).token_code).toBe(old)
})

test('what was asked for one user never arrives at the next', async () => {
  app.dispatch(authentication.login({ username: 'ayu', password: 'Kelvaro#2026', from: 'login' }))
  await pass(500)
  expect(selectors.profileName(state())).toBeTruthy()
  await answerWith({ path: 'user/profile', delay: 500 })
  app.dispatch(profile.getProfile())
  app.dispatch(main.clearData())
  await pass(1000)
  expect(selectors.profileName(state())).toBeFalsy()
})

test('a refusal makes an entry; a retry sends the request again, also one that may not go out so soon', async () => {
  await answerWith(
    { path: 'config', code: 500, message: 'Later, please' },
    { path: 'token/get', silent: true },
  )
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
