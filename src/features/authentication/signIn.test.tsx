import { findAccount } from '@sandbox/accounts'
import { connect, order } from '@sandbox/connect'
import { accountOf, findSession } from '@sandbox/sessions'
import { fireEvent, screen } from '@testing-library/react-native'
import type { Action } from 'redux'
import { open, settled, startApp } from '@/app/testApp'
import { home } from '@/features/destination/home/actions'
import { name, type RouteName } from '@/navigation/name'
import { container, service } from '@/navigation/service'
import { secureStore } from '@/platform/secureStore'
import { testDevice } from '@/platform/testing'
import { main } from '@/state/main'
import { selectors } from '@/state/selectors'
import { SheetInfo } from '@/widgets/sheets/SheetInfo'
import { authentication } from './actions'
import Login from './Login'
import RegisterStep1 from './RegisterStep1'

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
/** The cards above the tabs, the first of them always the one from which a sign-in began. */
const cards = () =>
  container
    .getRootState()!
    .routes.slice(2)
    .map((entry) => entry.name)

const registration = [name.REGISTER_STEP_1, name.REGISTER_STEP_2, name.REGISTER_STEP_3]
test.each<[string, RouteName[], Action, RouteName[]]>([
  ['closes the form', [name.LOGIN], login('login'), []],
  [
    'with Google closes the registration and the form below it',
    [name.LOGIN, name.REGISTER_STEP_1],
    google,
    [],
  ],
  ['closes nothing else for who has left the form', [name.EXPLORE_AREA], login('login'), [name.EXPLORE_AREA]],
  [
    'after a registration shows its success in place of the steps',
    [name.LOGIN, ...registration],
    login('register'),
    [name.REGISTER_SUCCESS],
  ],
])('a sign-in %s', async (_, opened, action, left) => {
  for (const route of opened) await open(route)
  await settled(() => store.dispatch(action))
  expect(selectors.isLogin(store.getState())).toBe(true)
  expect(cards()).toEqual(left)
})

test('an invitation counts for who looks around before registering, until a sign-out', async () => {
  store = await startApp({ RegisterStep1 })
  const code = () => screen.getByLabelText('Invitation Code').props.value
  await open(name.REGISTER_STEP_1, { referralCode: 'BIMA2' })
  await settled(service.goBack)
  await open(name.REGISTER_STEP_1)
  expect(code()).toBe('BIMA2')
  await settled(() => store.dispatch(login('login')))
  await settled(() => store.dispatch(authentication.logout()))
  await open(name.REGISTER_STEP_1)
  expect(code()).toBe('')
})

const { password } = credentials

test('an invitation by link stays as it came, until the server refuses it', async () => {
  store = await startApp({ RegisterStep1 })
  await settled(() => store.dispatch(authentication.getToken()))
  const canChange = () => screen.getByLabelText('Invitation Code').props.editable
  await open(name.REGISTER_STEP_1, { referralCode: 'GONE9' })
  const typed = { Name: 'Sari', Username: 'sari', Password: password, 'Confirm Password': password }
  for (const [label, text] of Object.entries(typed))
    await settled(() => void fireEvent.changeText(screen.getByLabelText(label), text))
  expect(canChange()).toBe(false)
  await settled(() => void fireEvent.press(screen.getByText('Register')))
  screen.getByText('This invitation code does not exist')
  expect(canChange()).toBe(true)
})

test.each<[string, RouteName, Action]>([
  [
    'registration/create',
    name.REGISTER_STEP_1,
    authentication.register({
      ...{ name: 'Sari', username: 'sari', password, confirm_password: password },
      referral_code: '',
    }),
  ],
  [
    'generate_otp',
    name.FORGOT_PASSWORD_STEP_1,
    authentication.getOTP({ phone_number: '6281234567801', is_live: '1', from: 'resetPassword' }),
  ],
])('the answer of %s opens nothing for who has gone back', async (path, form, action) => {
  for (const isPatient of [true, false]) {
    await order({ path, delay: 1000 })
    await open(form)
    await settled(() => store.dispatch({ ...action }), 500)
    if (!isPatient) await settled(service.goBack)
    await settled()
    expect(cards()).toHaveLength(isPatient ? 2 : 0)
    await settled(() => service.pop(2))
  }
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
  await order({ path: 'home/location', silent: true })
  await settled(() => store.dispatch(authentication.logout()))
  expect(service.getCurrentRoute()).toBe(name.HOME)
})

test('a sign-out counts at once, also when the server is silent; the next one to sign in waits for its end', async () => {
  await settled(() => store.dispatch(login('login')))
  await order({ path: 'user/logout', delay: 2000 })
  await settled(() => store.dispatch(authentication.logout()), 10)
  expect(selectors.isLogin(store.getState())).toBe(false)
  expect(service.getCurrentRoute()).toBe(name.HOME)
  // A restart now would not go on with this session.
  expect(await secureStore.get('tags')).toBeTruthy()
  await settled(() => store.dispatch(login('login')), 1000)
  expect(selectors.isLogin(store.getState())).toBe(false)
  await settled(undefined, 2000)
  expect(accountOf(findSession(selectors.apiToken(store.getState())))?.username).toBe('ayu')
})

test('a guest whose sign-out was lost has a new session at once', async () => {
  await settled(() => store.dispatch(login('login')))
  const before = selectors.apiToken(store.getState())
  await order({ path: 'user/logout', code: 500 })
  await settled(() => store.dispatch(authentication.logout()), 7000)
  const token = selectors.apiToken(store.getState())
  expect(token).toHaveLength(36)
  expect(token).not.toBe(before)
})

test('the server forgets somebody whose sign-out it has missed, as soon as it can be reached', async () => {
  await settled(() => store.dispatch(login('login')))
  await order({ path: 'user/logout', silent: true })
  await settled(() => store.dispatch(authentication.logout()), 6000)
  await settled(() => store.dispatch(main.getConfig({ key: 'withdrawal_fee' })), 8000)
  expect(selectors.configData(store.getState())).toBe('5000')
  expect(accountOf(findSession(selectors.apiToken(store.getState())))).toBeUndefined()
})

test('who comes back to a closed account with Google is led to support, not to another try', async () => {
  findAccount('dewa')!.identity = 'google.g1'
  testDevice.google = { accessToken: 'g1', serverAuthCode: '' }
  const tell = jest.spyOn(SheetInfo, 'open').mockImplementation(() => {})
  store = await startApp({ Login })
  await settled(() => store.dispatch(authentication.getToken()))
  await open(name.HOME)
  await open(name.LOGIN)
  await settled(() => void fireEvent.press(screen.getByRole('button', { name: /Google/ })))
  expect(tell.mock.calls).toMatchObject([[{ buttonPrimary: { label: 'Contact Kelvaro CS' } }]])
  expect(store.getState().error.actions).toEqual([])
})
