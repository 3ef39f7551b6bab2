import { connect } from '@sandbox/connect'
import { act, render } from '@testing-library/react-native'
import type { ComponentType } from 'react'
import { Provider } from 'react-redux'
import type { RouteName } from '@/navigation/name'
import { cards, tabs } from '@/navigation/name'
import { service } from '@/navigation/service'
import { Navigator } from './Navigator'
import { screens } from './screens'
import { createAppStore } from './store'
import { signIn } from './testStore'

const Blank = () => null

/** Lets answers arrive, timers run and screens change. */
export const settled = (change?: () => void, ms = 1000) =>
  act(async () => {
    change?.()
    await jest.advanceTimersByTimeAsync(ms)
  })
export const open = (route: RouteName, params?: object) => settled(() => service.navigate(route, params))

let starts = 0

/**
 * Starts the app with its own store and navigator. Screens that are not given are blank. With `as`, the
 * server's data is reset and this member ('ayu', 'bima' …) signed in. Tests without screens use `startStore`.
 */
export async function startApp(
  givenScreens: Record<string, ComponentType<any>> = {},
  { as }: { as?: string } = {},
) {
  for (const { screen } of Object.values({ ...tabs, ...cards })) Object.assign(screens, { [screen]: Blank })
  Object.assign(screens, { SplashScreen: Blank, ...givenScreens })
  // Each test starts a minute later: otherwise taps of two tests could count as a double tap.
  jest.useFakeTimers({ now: Date.now() + ++starts * 60_000 })
  // The navigator warns about functions in parameters.
  jest.spyOn(console, 'warn').mockImplementation(() => {})
  const { store, persist } = createAppStore()
  if (as) {
    connect()
    await persist
    await signIn(store, as)
  }
  await render(
    <Provider store={store}>
      <Navigator onChange={() => {}} />
    </Provider>,
  )
  return store
}
