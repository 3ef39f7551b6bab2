import { act, render } from '@testing-library/react-native'
import { Provider } from 'react-redux'
import { name } from '../navigation/name'
import { service } from '../navigation/service'
import { main } from '../state/main'
import { Navigator } from './Navigator'
import { screens } from './screens'
import { createAppStore } from './store'

afterEach(() => jest.useRealTimers())

test('on a slow phone the launch waits for the navigator', async () => {
  Object.assign(screens, { SplashScreen: () => null, Onboarding: () => null })
  jest.useFakeTimers()
  const { store } = createAppStore()
  store.dispatch(main.lauchApp())
  await jest.advanceTimersByTimeAsync(2000)
  await render(
    <Provider store={store}>
      <Navigator onChange={() => {}} />
    </Provider>,
  )
  await act(() => jest.advanceTimersByTimeAsync(100))
  expect(service.getCurrentRoute()).toBe(name.ONBOARDING)
})
