import { testDevice } from '../platform/testing'
import { tracking } from '../platform/tracking'
import { trackScreen } from './tracking'

beforeEach(() => testDevice.calls.splice(0))
afterEach(() => jest.restoreAllMocks())

const home = { name: 'home' }

test('a change of the screen is reported without the secrets among its parameters', async () => {
  const params = {
    from: 'register',
    password: 'Kelvaro#2026',
    dataLogin: { username: 'ayu' },
    data: { refresh_token: 't', id: 7 },
  }
  await trackScreen(home, { name: 'register_step_3', params })
  expect(testDevice.calls).toEqual([
    ['event', 'Navigation', { Screen: 'register_step_3' }],
    ['screenView', 'register_step_3'],
    ['event', 'navigation_navigate', { from: 'home', to: 'register_step_3' }],
    [
      'event',
      'navigation_with_param',
      { screen: 'register_step_3', data: '{"from":"register","data":{"id":7}}' },
    ],
  ])
})

test('long parameters are cut, and those that JSON cannot write count as none', async () => {
  const circular: { self?: object } = {}
  circular.self = circular
  await trackScreen(home, { name: 'faq', params: { text: 'a'.repeat(400) } })
  expect(testDevice.calls.at(-1)?.[2]).toMatchObject({ data: `{"text":"${'a'.repeat(141)}` })
  await trackScreen(home, { name: 'search', params: circular })
  expect(testDevice.calls.at(-1)?.[1]).toBe('navigation_navigate')
})

test.each(['denied', 'not-determined'] as const)(
  'nothing is reported while tracking is %s',
  async (status) => {
    jest.spyOn(tracking, 'status').mockResolvedValue(status)
    await trackScreen(home, { name: 'search' })
    expect(testDevice.calls).toEqual([])
  },
)
