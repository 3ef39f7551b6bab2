import { authentication } from '../features/authentication/actions'
import { DeeplinkHandler } from '../features/core/links'
import { name } from '../navigation/name'
import { listener } from '../navigation/push'
import { container } from '../navigation/service'
import { main } from '../state/main'
import { open, settled, startApp } from './testApp'

let store: Awaited<ReturnType<typeof startApp>>
beforeEach(async () => {
  store = await startApp({ NewHome: DeeplinkHandler })
  store.dispatch(authentication.set({ onDashboard: false }))
})
afterEach(() => jest.useRealTimers())

const shown = () => container.getCurrentRoute()

test('a message tapped during the splash opens its screen a second after the first one', async () => {
  const opened = { notification: { additionalData: { entity: 'detail_broadcast', entity_id: 7 } } }
  await settled(() => store.dispatch(listener.handleNotification({ data: opened, type: 'onOpened' })), 100)
  expect(shown()?.name).toBe(name.SPLASHSCREEN)
  await settled(() => store.dispatch(main.lauchApp()), 600)
  expect(shown()?.name).toBe(name.MOOD)
  await settled(undefined, 1000)
  expect(shown()).toMatchObject({ name: name.BROADCAST_DETAIL, params: { broadcastId: 7 } })
})

test("a member's link leads a guest to the sign-in, and to its screen after it", async () => {
  await open(name.HOME)
  await settled(() => store.dispatch(main.setDeeplinkData({ entity: 'reject_booking', entity_id: '12' })))
  expect(shown()?.name).toBe(name.LOGIN)
  await settled(() => store.dispatch(authentication.set({ isLogin: true })))
  expect(shown()).toMatchObject({ name: name.ORDER_DETAIL, params: { orderId: '12' } })
})
