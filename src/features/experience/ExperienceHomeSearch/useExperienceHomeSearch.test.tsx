import { answerWith, asked, connect } from '@sandbox/connect'
import { act, renderHook } from '@testing-library/react-native'
import type { ReactNode } from 'react'
import { Provider } from 'react-redux'
import { createAppStore } from '@/app/store'
import { authentication } from '@/features/authentication/actions'
import { useSearchExperience } from '../SearchExperience/useSearchExperience'
import type { SearchEntry } from './searches'
import { useExperienceHomeSearch } from './useExperienceHomeSearch'

const path = 'experience/search'
const after = (ms: number, change?: () => void) =>
  act(async () => {
    change?.()
    await jest.advanceTimersByTimeAsync(ms)
  })

async function shown<Result>(hook: () => Result) {
  const { store } = createAppStore()
  store.dispatch(authentication.getToken())
  await jest.advanceTimersByTimeAsync(10)
  const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>
  return (await renderHook(hook, { wrapper })).result
}

beforeEach(() => {
  jest.useFakeTimers()
  connect()
})
afterEach(() => jest.useRealTimers())

const open = (entry?: SearchEntry) => shown(() => useExperienceHomeSearch(entry))

test('the answer to an older search never replaces that to the newest', async () => {
  await answerWith({ path, delay: 500 })
  const search = await open()
  await after(100, () => search.current.onSearch('batik'))
  const names = () => search.current.list.items.map((item) => item.name)
  const found = names()
  expect(found).not.toHaveLength(0)
  await after(1000)
  expect(names()).toEqual(found)
  expect(search.current.list.isLoading).toBe(false)
})

test('a refused search or page leaves the results, and scrolling on continues these, one page at a time', async () => {
  const search = await open()
  await after(100)
  const before = search.current.list.items
  await answerWith({ path, code: 500 })
  await after(100, () => search.current.onSearch('batik'))
  expect(search.current.list.items).toEqual(before)

  await answerWith({ path, code: 500 }, { path, delay: 50 })
  await after(100, () => search.current.onEndReached())
  await after(10, () => search.current.onEndReached())
  await after(100, () => search.current.onEndReached())
  const [first, , ...more] = await asked(path)
  const second = { ...first, page: 2, meta: expect.objectContaining({ page: 1, next_page: 2 }) }
  expect(more).toEqual([second, second])
  expect(search.current.list.items.length).toBeGreaterThan(20)
})

test('the search of a tab lays its own type over what was chosen, at every refresh', async () => {
  const navigation = { setParams: jest.fn() }
  const route = { params: { screen: 'category', data: { type: 'online', theme_id: '2' } } } as const
  const search = await shown(() => useSearchExperience({ route, navigation }))
  await after(100)
  await after(100, () => search.current.toggleType('online'))
  await after(100, () => navigation.setParams.mock.lastCall[0].getSearch({ keyword: 'kopi' }))
  await after(100, () => search.current._onRefresh())

  const start = { page: 1, limit: 20, order: 'name' }
  const typed = { ...start, theme_id: '2', query: 'kopi' }
  expect(await asked(path)).toEqual([
    start,
    { ...start, type: 'online', theme_id: '2' },
    { ...start, theme_id: '2' },
    typed,
    typed,
    { ...typed, type: 'online' },
  ])
})
