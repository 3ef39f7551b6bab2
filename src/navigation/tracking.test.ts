import { testDevice } from '@/platform/testing'
import { tracking } from '@/platform/tracking'
import { trackScreen } from './tracking'

beforeEach(() => testDevice.calls.splice(0))
afterEach(() => jest.restoreAllMocks())

const home = { name: 'home' }

test('a change of the screen is reported with its plain parameters, but for secrets and what names a person', async () => {
  const params = {
    from: 'register',
    place_id: 7,
    statusCode: 'all',
    title: 'Bali',
    referralCode: 'AYU1',
    phone_number: '6281234567',
    uri: { headers: { vodovuvodo: 'token' } },
    collection_id: { name: 'Honeymoon' },
  }
  await trackScreen(home, { name: 'register_step_3', params })
  expect(testDevice.calls).toEqual([
    ['event', 'Navigation', { Screen: 'register_step_3' }],
    ['screenView', 'register_step_3'],
    ['event', 'navigation_navigate', { from: 'home', to: 'register_step_3' }],
    [
      'event',
      'navigation_with_param',
      {
        screen: 'register_step_3',
        data: '{"from":"register","place_id":7,"statusCode":"all","title":"Bali"}',
      },
    ],
  ])
})

test.each(['denied', 'not-determined'] as const)(
  'nothing is reported while tracking is %s',
  async (status) => {
    jest.spyOn(tracking, 'status').mockResolvedValue(status)
    await trackScreen(home, { name: 'search' })
    expect(testDevice.calls).toEqual([])
  },
)
