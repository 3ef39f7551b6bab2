import { suit } from '@/features/destination/suit/actions'
import type { RouteName } from '@/navigation/name'
import { service } from '@/navigation/service'
import { location } from '@/platform/location'
import { testDevice } from '@/platform/testing'
import { createAppStore } from './store'

let app: ReturnType<typeof createAppStore>['store']
let answer: (path: string, body: any) => { data?: unknown; delay?: number }
let asked: [path: string, body: any][]
let opened: unknown[]

/** Lets answers arrive and timers run. */
const pass = (ms = 200) => jest.advanceTimersByTimeAsync(ms)

beforeEach(() => {
  jest.useFakeTimers()
  app = createAppStore().store
  answer = () => ({})
  asked = []
  opened = []
  globalThis.fetch = (async (url: string, { body }: RequestInit) => {
    const sent = body && JSON.parse(String(body))
    const path = url.split('/api/')[1]!
    asked.push([path, sent])
    const { data = {}, delay = 0 } = answer(path, sent)
    await new Promise((done) => setTimeout(done, delay))
    return Response.json({ code: 200, data })
  }) as typeof fetch
  jest.spyOn(service, 'navigate').mockImplementation(((route: RouteName, params?: object) => {
    opened.push([route, params])
  }) as typeof service.navigate)
})
afterEach(() => {
  jest.restoreAllMocks()
  jest.useRealTimers()
  testDevice.os = 'android'
})

const stored = (latitude: number, onActiveLocation = true) =>
  app.dispatch({
    type: 'RESTORE',
    payload: { home: { location: { latitude, longitude: 115 } }, authentication: { onActiveLocation } },
  } as never)

const choice = { mood_id: 3, mood_name: 'Adventurous' }

test.each([
  ['experience', 'android', -8.5, true, ['home', undefined]],
  ['experience', 'android', 0, false, ['home', undefined]],
  ['experience', 'android', 0, true, ['active_location', { isSkip: true }]],
  ['experience', 'ios', 0, true, ['active_location', { isSkip: false }]],
  [undefined, 'android', 0, true, ['this_or_that', { data: choice }]],
] as const)(
  'a mood for %s on %s at latitude %d, location due %s',
  async (from, os, latitude, due, target) => {
    testDevice.os = os
    stored(latitude, due)
    app.dispatch(suit.setMoodList({ ...choice, from }))
    await pass()
    expect(asked).toEqual([['suitcase/save/mood', { mood_id: 3 }]])
    expect(opened).toEqual([target])
  },
)

test.each([
  [true, -8.5, ['success_suit', { mood_id: 3 }]],
  [true, 0, ['active_location', { isSkip: false, mood_id: 3 }]],
  [false, -8.5, ['active_location', { isSkip: false, mood_id: 3 }]],
] as const)('answered questions, location service %s at latitude %d', async (isOn, latitude, target) => {
  jest.spyOn(location, 'isEnabled').mockResolvedValue(isOn)
  stored(latitude)
  const selected_categories = [{ question_id: 1, category_id: 2 }]
  app.dispatch(suit.setThisOrThat({ data: { mood_id: 3, selected_categories } }))
  await pass()
  expect(opened).toEqual([target])
  expect(testDevice.calls).toContainEqual(['event', 'click_this_or_that', { selected_categories }])
})

describe('the cards', () => {
  const list = () => app.getState().suit.suitList
  const page = (next_page: number, ...places: string[]) => ({
    places,
    page: next_page - 1,
    next_page,
    total: 9,
  })

  test('an older answer never replaces a newer one, nor joins a newer list', async () => {
    const answers = [
      { data: page(2, 'old'), delay: 900 },
      { data: page(2, 'new') },
      { data: page(3, 'late'), delay: 900 },
      { data: page(2, 'newest') },
    ]
    answer = () => answers.shift()!
    const cb = jest.fn()
    app.dispatch(suit.getListSuit({ data: {}, cb }))
    await pass()
    app.dispatch(suit.getListSuit({ data: {} }))
    await pass(1000)
    expect(list()).toEqual(['new'])
    expect(cb).not.toHaveBeenCalled()

    app.dispatch(suit.getListSuitMore())
    await pass()
    app.dispatch(suit.getListSuit({ data: {} }))
    await pass(1000)
    expect(list()).toEqual(['newest'])
    expect(app.getState().suit.statusMore).toBe('')
  })

  test('the next page follows while there is one; the list of a home card is not kept', async () => {
    answer = (_, body) => ({ data: page(body.page === 1 ? 2 : 0, `page ${body.page}`) })
    app.dispatch(suit.getListSuit({ data: {} }))
    await pass()
    for (let i = 0; i < 2; i++) {
      app.dispatch(suit.getListSuitMore())
      await pass()
    }
    app.dispatch(suit.getListSuit({ data: { is_home: 1 } }))
    await pass()
    expect(list()).toEqual(['page 1', 'page 2'])
    expect(asked.map(([, body]) => body)).toEqual([
      { page: 1, limit: 5 },
      { page: 2, limit: 5 },
      { page: 1, limit: 5, is_home: 1 },
    ])
  })
})
