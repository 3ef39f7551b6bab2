import { asked, connect } from '@sandbox/connect'
import { createAppStore } from '@/app/store'
import { authentication } from '@/features/authentication/actions'
import { detailDestination } from '@/features/contribution/destination/actions'
import { name } from '@/navigation/name'
import { service } from '@/navigation/service'
import { destination } from './filter/actions'
import { home } from './homeTab/actions'

let app: ReturnType<typeof createAppStore>['store']
/** Lets answers arrive and timers run. */
const pass = (ms = 600) => jest.advanceTimersByTimeAsync(ms)

beforeEach(async () => {
  jest.useFakeTimers()
  connect()
  app = createAppStore().store
  app.dispatch(authentication.getToken())
  await pass()
})
afterEach(() => {
  jest.restoreAllMocks()
  jest.useRealTimers()
})

test('a keyword more than five pushes out the oldest, and the next person finds none', () => {
  for (const keyword of ['a', 'b', 'c', 'd', 'e', 'f']) app.dispatch(destination.setSearch({ keyword }))
  app.dispatch(destination.removeSearch({ index: 1 }))
  app.dispatch(destination.addFilter({ data: { category_id: '3' } }))
  expect(app.getState().destination.recentSearch).toEqual(['f', 'd', 'c', 'b'])
  app.dispatch({ type: 'CLEAR_DATA' })
  expect(app.getState().destination).toMatchObject({ recentSearch: [], filter: {} })
})

test('the home knows a new position from 500 metres on, and stops counting suitcases after forty', () => {
  const move = (latitude: number) =>
    app.dispatch(home.setLocationUser({ data: { latitude, longitude: 115 } }))
  const latitude = () => app.getState().home.location?.latitude
  move(-8.5)
  move(-8.5036)
  expect(latitude()).toBe(-8.5)
  move(-8.5054)
  expect(latitude()).toBe(-8.5054)
  for (let i = 0; i < 45; i++) app.dispatch(home.countSeeSuit())
  expect(app.getState().home.countListSuit).toBe(41)
})

test.each([
  ['home', '1.2.0', {}, [{ mandatory: true, isSuccess: false, from: 'home' }]],
  [
    'about',
    '0.9.9',
    { platform: 'android', version: '1.0.0' },
    [{ mandatory: '', isSuccess: true, from: 'about' }],
  ],
  ['home', '0.9.9', {}, []],
  ['about', '', { platform: 'android', version: '1.0.0' }, []],
])('a look for updates from %s finds "%s"', async (from, version, query, pages) => {
  const navigate = jest.spyOn(service, 'navigate').mockImplementation(() => {})
  const reply = [{ version, mandatory: true, change_log: [] }, { version: '9.0.0' }]
  const { fetch } = globalThis
  let search = ''
  globalThis.fetch = (async (url: string) => {
    search = url.split('?')[1] ?? ''
    return Response.json({ code: 200, data: reply })
  }) as typeof globalThis.fetch
  const cb = jest.fn()
  app.dispatch(home.checkVersion({ from, cb }))
  await pass()
  globalThis.fetch = fetch
  expect(Object.fromEntries(new URLSearchParams(search))).toEqual(query)
  expect(navigate.mock.calls).toEqual(pages.map((params) => [name.UPDATE_PAGE, params]))
  expect(cb).toHaveBeenCalledTimes(1)
})

test('what is asked of a place has its own limits', async () => {
  const data = { place_id: 1001, insider_tips_limit: 10, review_limit: 10 }
  app.dispatch(detailDestination.getHighlight({ data }))
  app.dispatch(detailDestination.getReview({ data }))
  await pass()
  expect(await asked('highlight')).toEqual([{ ...data, insider_tips_limit: 3 }])
  expect(await asked('detail/review')).toEqual([{ ...data, review_limit: 3 }])
})
