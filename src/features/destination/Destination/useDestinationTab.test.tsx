import { asked, connect } from '@sandbox/connect'
import { act, renderHook } from '@testing-library/react-native'
import type { ReactNode } from 'react'
import { Provider } from 'react-redux'
import { createAppStore } from '@/app/store'
import { authentication } from '@/features/authentication/actions'
import { testDevice } from '@/platform/testing'
import { main } from '@/state/main'
import { sendPosition } from '../location/sendPosition'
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

async function open() {
  const { store } = createAppStore()
  store.dispatch(authentication.getToken())
  await settled()
  const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>
  const { result } = await renderHook(useDestinationTab, { wrapper })
  await settled()
  return { store, result }
}

test('"Nearby" searches at once; without a position it asks with none, and shows no distance', async () => {
  const { store, result } = await open()
  const lastLatlng = async () => (await asked('home/search')).at(-1)!.latlng
  const distances = () => result.current.list.items.flatMap(({ distance }) => distance ?? [])
  // The server has a position from an earlier run of the app; this run has none.
  await settled(() => void store.dispatch(main.setLocation({ data: { lat: -8.5069, lng: 115.2625 } })))
  await settled(() => result.current.onOrder('nearby'))
  expect([await lastLatlng(), distances()]).toEqual(['0,0', []])
  expect(result.current.nearby).toBeUndefined()

  Object.assign(testDevice, { position: { latitude: -8.5069, longitude: 115.2625 } })
  await settled(() => sendPosition(store.dispatch, () => {}))
  await settled(() => result.current.onRefresh())
  expect([await lastLatlng(), distances()[0]]).toEqual(['-8.5069,115.2625', 0.1])
  expect(result.current.nearby?.data?.[0]?.state_name).toBe('Bali')
})

test('who signs in sees the own hearts, among the places that were chosen before', async () => {
  const { store, result } = await open()
  await settled(() => result.current.onCategory('2'))
  await settled(() => result.current.list.more())
  const before = (await asked('home/list/trending')).length

  await settled(() => store.dispatch(authentication.set({ isLogin: true })))
  const again = (await asked('home/search')).slice(-2)
  expect(again).toMatchObject([1, 2].map((page) => ({ page, category_id: '2' })))
  expect(await asked('home/list/trending')).toHaveLength(before + 1)
})
