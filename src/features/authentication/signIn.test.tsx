import { answerWith, connect } from '@sandbox/connect'
import { accountOf, findSession } from '@sandbox/sessions'
import { fireEvent, screen } from '@testing-library/react-native'
import type { Action } from 'redux'
import { open, settled, startApp } from '@/app/testApp'
import { home } from '@/features/destination/homeTab/actions'
import { name, type RouteName } from '@/navigation/name'
import { container, service } from '@/navigation/service'
import { secureStore } from '@/platform/secureStore'
import { testDevice } from '@/platform/testing'
import { isLoadingGlobal } from '@/state/globalSelectors'
import { main } from '@/state/main'
import { selectors } from '@/state/selectors'
import { authentication } from './actions'
import RegisterStep1 from './RegisterStep1'
import StepSuccess from './StepSuccess'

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
const google = authentication.loginSocial({
  ...{ token: 'g1', provider: 'google', os: 'ios', name: '' },
  from: 'login',
})
const login = (from: 'login' | 'register') => authentication.login({ ...credentials, from })
/** The screens that are open above the one where the sign-in began. */
const cards = () =>
  container
    .getRootState()!
    .routes.slice(2)
    .map((entry) => entry.name)

const registration = [name.REGISTER_STEP_1, name.REGISTER_STEP_2, name.REGISTER_STEP_3]
test.each<[string, RouteName[], Action, RouteName[]]>([
  ['closes its form', [name.LOGIN], login('login'), []],
  ['with Google closes the registration', [name.LOGIN, name.REGISTER_STEP_1], google, [name.LOGIN]],
  [
    'after a registration shows its success, and its steps are gone',
    registration,
    login('register'),
    [name.REGISTER_SUCCESS],
  ],
])('a sign-in %s', async (_, opened, action, left) => {
  for (const route of opened) await open(route)
  await settled(() => store.dispatch(action))
  expect(selectors.isLogin(store.getState())).toBe(true)
  expect(cards()).toEqual(left)
})

test('a new member goes on where the registration began', async () => {
  store = await startApp({ StepSuccess })
  for (const route of [name.HOME, name.ALL_CATEGORIES, ...registration]) await open(route)
  await settled(() => store.dispatch(login('register')))
  await settled(() => void fireEvent.press(screen.getByText('Continue')))
  expect(service.getCurrentRoute()).toBe(name.ALL_CATEGORIES)
})

const { password } = credentials

test('an invitation by link stays as it came until the server refuses it, and ends with its form', async () => {
  store = await startApp({ RegisterStep1 })
  await settled(() => store.dispatch(authentication.getToken()))
  const code = () => screen.getByLabelText('Invitation Code').props
  await open(name.REGISTER_STEP_1, { referralCode: 'GONE9' })
  const typed = { Name: 'Sari', Username: 'sari', Password: password, 'Confirm Password': password }
  for (const [label, text] of Object.entries(typed))
    await settled(() => void fireEvent.changeText(screen.getByLabelText(label), text))
  expect(code()).toMatchObject({ value: 'GONE9', editable: false })
  await settled(() => void fireEvent.press(screen.getByText('Register')))
  screen.getByText('This invitation code does not exist')
  expect(code().editable).toBe(true)
  await settled(service.goBack)
  await open(name.REGISTER_STEP_1)
  expect(code().value).toBe('')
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

test('a sign-out leaves the pages of the member, also when the server does not take the position', async () => {
  await settled(() => store.dispatch(login('login')))
  await settled(() => store.dispatch(home.setLocationUser({ data: { latitude: -8.5, longitude: 115.2 } })))
  await answerWith({ path: 'home/location', silent: true })
  await settled(() => store.dispatch(authentication.logout()))
  expect(service.getCurrentRoute()).toBe(name.HOME)
})

test('a sign-out covers the app until the server knows of it', async () => {
  await settled(() => store.dispatch(login('login')))
  await answerWith({ path: 'user/logout', delay: 2000 })
  await settled(() => store.dispatch(authentication.logout()))
  expect(isLoadingGlobal(store.getState())).toBe(true)
  await settled(undefined, 2000)
  expect(isLoadingGlobal(store.getState())).toBe(false)
  expect(selectors.isLogin(store.getState())).toBe(false)
})

test('after a sign-out that failed nobody signs in before there is a new session', async () => {
  await settled(() => store.dispatch(login('login')), 7000)
  const before = selectors.apiToken(store.getState())
  await answerWith({ path: 'user/logout', code: 500 }, { path: 'token/get', delay: 2000 })
  await settled(() => store.dispatch(authentication.logout()))
  expect(selectors.isLogin(store.getState())).toBe(false)
  // Without the old token, no request is sent in the name of the user who has left.
  expect(selectors.apiToken(store.getState())).toBe('')
  expect(isLoadingGlobal(store.getState())).toBe(true)
  await settled(undefined, 2000)
  expect(isLoadingGlobal(store.getState())).toBe(false)
  const token = selectors.apiToken(store.getState())
  expect(token).toHaveLength(36)
  expect(token).not.toBe(before)
})

test('the server forgets somebody whose sign-out it has missed, as soon as it can be reached', async () => {
  await settled(() => store.dispatch(login('login')))
  await answerWith({ path: 'user/logout', silent: true })
  await settled(() => store.dispatch(authentication.logout()), 6000)
  await settled(() => store.dispatch(main.getConfig({ key: 'withdrawal_fee' })), 8000)
  expect(selectors.configData(store.getState())).toBe('5000')
  expect(accountOf(findSession(selectors.apiToken(store.getState())))).toBeUndefined()
})
