import { log } from '@sandbox/connect'
import { act, render } from '@testing-library/react-native'
import { Provider } from 'react-redux'
import { name } from '@/navigation/name'
import { service } from '@/navigation/service'
import { main } from '@/state/main'
import { Navigator } from './Navigator'
import { screens } from './screens'
import { open, settled, startApp } from './testApp'
import { startStore } from './testStore'

afterEach(() => jest.useRealTimers())

test('on a slow phone the launch waits for the navigator, and asks for nothing before', async () => {
  Object.assign(screens, { SplashScreen: () => null, Onboarding: () => null })
  const store = await startStore({ as: 'ayu' })
  const asked = (await log('user/profile')).length
  store.dispatch(main.lauchApp())
  await jest.advanceTimersByTimeAsync(2000)
  expect(await log('user/profile')).toHaveLength(asked)
  await render(
    <Provider store={store}>
      <Navigator onChange={() => {}} />
    </Provider>,
  )
  await act(() => jest.advanceTimersByTimeAsync(100))
  expect(service.getCurrentRoute()).toBe(name.ONBOARDING)
  expect(await log('user/profile')).toHaveLength(asked + 1)
})

test('a launch leads away from the splash only', async () => {
  const store = await startApp({}, { as: 'ayu' })
  await open(name.PERSONAL_INFO)
  await settled(() => store.dispatch(main.lauchApp()))
  expect(service.getCurrentRoute()).toBe(name.PERSONAL_INFO)
})
