import { connect } from '../../../sandbox/connect'
import { open, settled, startApp } from '../../app/testApp'
import { name } from '../../navigation/name'
import { service } from '../../navigation/service'
import { secureStore } from '../../platform/secureStore'
import { testDevice } from '../../platform/testing'
import { selectors } from '../../state/selectors'
import { authentication } from './actions'

let store: Awaited<ReturnType<typeof startApp>>

beforeEach(async () => {
  connect()
  store = await startApp()
  await settled(() => store.dispatch(authentication.getToken()))
  await open(name.HOME)
  await open(name.ALL_CATEGORIES)
})
afterEach(() => jest.useRealTimers())

const credentials = { username: 'ayu', password: 'Kelvaro#2026' }
const google = { token: 'g1', provider: 'google', os: 'ios', name: '' } as const
const login = (from: 'login' | 'register') => authentication.login({ ...credentials, from })

test.each([
  ['closes the form', name.LOGIN, login('login'), name.ALL_CATEGORIES],
  [
    'with Google closes the registration too',
    name.REGISTER_STEP_1,
    authentication.loginSocial({ ...google, from: 'login' }),
    name.ALL_CATEGORIES,
  ],
  ['closes nothing for who has left the form', undefined, login('login'), name.ALL_CATEGORIES],
  ['after a registration shows its success', name.REGISTER_STEP_3, login('register'), name.REGISTER_SUCCESS],
])('a sign-in %s', async (_, form, action, shown) => {
  if (form) await open(form)
  await settled(() => store.dispatch(action))
  expect(selectors.isLogin(store.getState())).toBe(true)
  expect(service.getCurrentRoute()).toBe(shown)
})

test('the session outlives a sign-out, the user does not', async () => {
  await settled(() => store.dispatch(login('login')))
  expect(testDevice.push.tags.phoneNumber).toBe('6281234567801')
  const session = await secureStore.get('user_session')
  const token = selectors.apiToken(store.getState())
  await settled(() => store.dispatch(authentication.logout()))
  const state = store.getState()
  expect([selectors.isLogin(state), selectors.tags(state), selectors.apiToken(state)]).toEqual([
    false,
    '',
    token,
  ])
  expect(await Promise.all(['user_session', 'tags', 'user_id'].map(secureStore.get))).toEqual([
    session,
    null,
    null,
  ])
  expect(testDevice.push.tags).toEqual({})
  expect(service.getCurrentRoute()).toBe(name.HOME)
})
