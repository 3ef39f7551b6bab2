import { asked, connect } from '@sandbox/connect'
import { act, renderHook } from '@testing-library/react-native'
import type { ReactNode } from 'react'
import { Provider } from 'react-redux'
import { createAppStore } from '@/app/store'
import { authentication } from '@/features/authentication/actions'
import { useDestinationTab } from './useDestinationTab'

const settled = (change?: () => void) =>
  act(async () => {
    change?.()
    await jest.advanceTimersByTimeAsync(300)
  })

beforeEach(() => {
  jest.useFakeTimers()
  connect()
})
afterEach(() => jest.useRealTimers())

test('who signs in sees the own hearts, among the places that were chosen before', async () => {
  const { store } = createAppStore()
  store.dispatch(authentication.getToken())
  await settled()
  const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>
  const { result } = await renderHook(useDestinationTab, { wrapper })
  await settled()
  await settled(() => result.current.onCategory('2'))
  await settled(() => result.current.list.more())
  const before = (await asked('home/list/trending')).length

  await settled(() => store.dispatch(authentication.set({ isLogin: true })))
  expect((await asked('home/search')).at(-1)).toMatchObject({ page: 1, category_id: '2' })
  expect(await asked('home/list/trending')).toHaveLength(before + 1)
})
