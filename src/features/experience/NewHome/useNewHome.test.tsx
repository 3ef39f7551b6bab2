import { answerWith, asked, connect } from '@sandbox/connect'
import { writeLoosely } from '@sandbox/control'
import { act, renderHook } from '@testing-library/react-native'
import type { ReactNode } from 'react'
import { Provider } from 'react-redux'
import { createAppStore } from '@/app/store'
import { authentication } from '@/features/authentication/actions'
import { name } from '@/navigation/name'
import { service } from '@/navigation/service'
import { location } from '@/platform/location'
import { testDevice } from '@/platform/testing'
import { selectors } from '@/state/selectors'
import { AppEvent } from '@/widgets/events'
import { useNewHome } from './useNewHome'

const after = (ms: number, change?: () => void) =>
  act(async () => {
    change?.()
    await jest.advanceTimersByTimeAsync(ms)
  })

let store: ReturnType<typeof createAppStore>['store']
async function open() {
  const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>
  const { result } = await renderHook(() => useNewHome(() => {}), { wrapper })
  return result
}

const ubud = { latitude: -8.5069, longitude: 115.2625 }

beforeEach(async () => {
  jest.useFakeTimers({ now: new Date('2026-07-01T09:00') })
  connect()
  Object.assign(testDevice, { locationPermission: 'denied', position: undefined })
  store = createAppStore().store
  store.dispatch(authentication.getToken())
  await jest.advanceTimersByTimeAsync(10)
})
afterEach(() => {
  jest.restoreAllMocks()
  jest.useRealTimers()
})

test('a day without online experiences shows those on the spot, whatever order the answers come in', async () => {
  const home = await open()
  const shown = () => [...new Set(home.current.list.items.map(({ type }) => type))]
  await after(50)
  expect(shown()).toEqual(['online'])

  jest.setSystemTime(new Date('2026-07-02T09:00'))
  await answerWith({ path: 'experience/search', delay: 900 })
  await after(500, () => AppEvent.send('EXPERIENCE_FILTER_BY_DATE', '2020-01-01'))
  const { index, experienceType, selectedFilterDate } = home.current.tabBar
  expect([index, experienceType?.online, selectedFilterDate]).toEqual([1, 'empty', '2020-01-01'])
  await after(1000, () => AppEvent.send('EXPERIENCE_FILTER_BY_DATE', '2026-07-04'))
  expect(home.current.tabBar.experienceType?.online).not.toBe('empty')
  expect(home.current.tabBar.index).toBe(1)
  expect(shown()).toEqual(['offline'])
})

test('further pages are for the day on which they are asked, one at a time', async () => {
  const home = await open()
  await after(50, () => home.current.tabBar.setIndex(1))
  jest.setSystemTime(new Date('2026-07-02T00:01'))
  await answerWith({ path: 'experience/search', delay: 50 })
  await after(10, () => home.current.list.more())
  await after(100, () => home.current.list.more())
  const [, , ...sent] = await asked('experience/search')
  expect(sent.map(({ page, date }: any) => [page, date])).toEqual([[2, '2026-07-02']])
  expect(home.current.list.items.length).toBeGreaterThan(20)
})

test('an accepted position loads everything once more; a refused one only moves the traveller', async () => {
  Object.assign(testDevice, { locationPermission: 'granted', position: ubud })
  const refresh = jest.fn()
  const stop = AppEvent.listen('REFRESH_HOME', refresh)
  await answerWith({ path: 'home/location', code: 500 })
  const refused = await open()
  await after(100)
  expect(refused.current).toMatchObject({ isLocationSaved: false, showPermissionBar: false })
  expect(selectors.userLocation(store.getState())).toEqual(ubud)
  expect(refresh).toHaveBeenCalledTimes(1)

  const accepted = await open()
  await after(100)
  expect(accepted.current.isLocationSaved).toBe(true)
  expect(refresh).toHaveBeenCalledTimes(3)
  stop()
})

test('a position that is found late leaves the experiences in sight until there are newer ones', async () => {
  Object.assign(testDevice, { locationPermission: 'granted' })
  jest
    .spyOn(location, 'position')
    .mockImplementation(() => new Promise((found) => setTimeout(found, 3000, ubud)))
  const home = await open()
  await after(1000, () => home.current.tabBar.setIndex(1))
  await after(1000, () => home.current.list.more())
  const shown = home.current.list.items
  await answerWith({ path: 'experience/search', delay: 500 })
  await after(1200)
  expect(home.current).toMatchObject({ isLocationSaved: true, list: { items: shown } })
  await after(1000)
  const { items } = home.current.list
  expect(items[0]!.distance).not.toBe(shown[0]!.distance)
  expect(items).toHaveLength(shown.length)
  const sent = (await asked('experience/search')).slice(-2)
  expect(sent.map(({ page, limit }: any) => [page, limit])).toEqual([
    [1, 20],
    [2, 20],
  ])
  await after(1000, () => home.current.tabBar.setIndex(0))
  expect(home.current.list.items[0]?.type).toBe('online')
})

test('the bar asks again; once the system no longer asks, the second tap opens the settings', async () => {
  const home = await open()
  await after(10)
  expect(home.current.showPermissionBar).toBe(true)
  const settings = () => testDevice.calls.filter(([call]) => call === 'openSettings').length
  const before = settings()
  await after(10, home.current.askLocationAgain)
  Object.assign(testDevice, { locationPermission: 'never_ask_again' })
  await after(10, home.current.askLocationAgain)
  expect(settings()).toBe(before)
  await after(10, home.current.askLocationAgain)
  expect(settings()).toBe(before + 1)

  jest.spyOn(location, 'requestPermission').mockRejectedValue(new Error('No service'))
  await after(10, home.current.askLocationAgain)
  expect(testDevice.calls.at(-1)).toContain('Cannot access location')
})

test('new notifications are asked for as soon as somebody is signed in, and forgotten after a sign-out', async () => {
  // The server may send "0", which is true as a text.
  writeLoosely(true)
  const home = await open()
  await after(50)
  expect(await asked('notification/status')).toHaveLength(0)
  expect(home.current.isAllNotificationRead).toBeTruthy()
  await after(1000, () =>
    store.dispatch(authentication.login({ username: 'ayu', password: 'Kelvaro#2026', from: 'login' })),
  )
  expect(await asked('notification/status')).toHaveLength(1)
  expect(home.current.isAllNotificationRead).toBeFalsy()
  await after(50, () => store.dispatch(authentication.set({ isLogin: false })))
  expect(home.current.isAllNotificationRead).toBeTruthy()
})

test('new notifications show after an expired session, too', async () => {
  await answerWith({ path: 'notification/status', code: 100 })
  const home = await open()
  await after(1000, () =>
    store.dispatch(authentication.login({ username: 'ayu', password: 'Kelvaro#2026', from: 'login' })),
  )
  expect(home.current.isAllNotificationRead).toBeTruthy()
  await after(1000, () => store.dispatch(authentication.refreshSession()))
  expect(home.current.isAllNotificationRead).toBeFalsy()
})

test('a pull refreshes what stands above the list, which stays as it is', async () => {
  const home = await open()
  await after(50)
  const refresh = jest.fn()
  const stop = AppEvent.listen('REFRESH_HOME', refresh)
  await after(50, () => home.current.refreshHome())
  expect(refresh).toHaveBeenCalledTimes(1)
  expect(await asked('experience/search')).toHaveLength(1)
  stop()
})

test.each([
  [name.HOME, true, name.MODAL_REFERRAL_VOUCHER_REGIS],
  [name.HOME, false, name.MODAL_BANNER_EXPERIENCE],
  [name.NOTIFICATION, true, undefined],
])('with %s in front and a referral voucher: %s', async (route, hasVoucher, opened) => {
  jest.spyOn(service, 'getCurrentRoute').mockReturnValue(route)
  const navigate = jest.spyOn(service, 'navigate').mockImplementation(() => {})
  store.dispatch(authentication.set({ isLogin: true, isGetReferralVoucher: hasVoucher }))
  await open()
  expect(navigate.mock.calls.flat()).toEqual(opened ? [opened] : [])
})
