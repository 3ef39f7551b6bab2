import {
  createNavigatorFactory,
  NavigationContainer,
  type NavigationState,
  StackRouter,
  TabRouter,
  useNavigationBuilder,
} from '@react-navigation/native'
import { act, render } from '@testing-library/react-native'
import { View } from 'react-native'
import { cards, modals, name, type RouteName, tabs, topLevel } from './name'
import { container, reset, service } from './service'

function Plain({ router, ...props }: any) {
  const { state, descriptors, NavigationContent } = useNavigationBuilder(router, props)
  const screens = state.routes.map(({ key }: { key: string }) => (
    <View key={key}>{descriptors[key]!.render()}</View>
  ))
  return <NavigationContent>{screens}</NavigationContent>
}
const Stack: any = createNavigatorFactory((props: object) => <Plain router={StackRouter} {...props} />)()
const Tabs: any = createNavigatorFactory((props: object) => <Plain router={TabRouter} {...props} />)()
const Blank = () => null

const routes = (places: object) => Object.keys(places).map((key) => name[key as keyof typeof name])
const MainTabs = () => (
  <Tabs.Navigator backBehavior="none">
    {routes(tabs).map((route) => (
      <Tabs.Screen key={route} name={route} component={Blank} />
    ))}
  </Tabs.Navigator>
)

let minutes = 0
beforeEach(async () => {
  // Otherwise the taps of two tests could count as a double tap.
  jest.spyOn(Date, 'now').mockReturnValue(++minutes * 60_000)
  // The navigator warns about parameters that can't be stored.
  jest.spyOn(console, 'warn').mockImplementation(() => {})
  const all = new Set([...routes(topLevel), ...routes(cards), ...routes(modals)])
  await render(
    <NavigationContainer ref={container} onUnhandledAction={() => {}}>
      <Stack.Navigator>
        <Stack.Screen name={name.MAIN} component={MainTabs} />
        {[...all].map((route) => (
          <Stack.Screen key={route} name={route} component={Blank} />
        ))}
      </Stack.Navigator>
    </NavigationContainer>,
  )
})

const to = (route: RouteName, params?: object) => () => service.navigate(route, params as never)
const push = (route: RouteName, params?: object) => () => service.push(route, params as never)
const back = () => service.goBack()
const circular: { self?: object } = {}
circular.self = circular

async function go(...steps: (() => void)[]) {
  const splash = { index: 0, routes: [{ name: name.SPLASHSCREEN }] }
  for (const step of [() => container.resetRoot(splash), ...steps]) await act(async () => step())
}
const stack = () => (container.getRootState() as NavigationState).routes.map((route) => route.name)

const { MAIN, HOME, DESTINATION, NOTIFICATION, LOGIN, MOOD, DETAIL_SUIT, MODAL_GUIDE_SUIT, WISHLIST_NEW } =
  name
const { MYTICKET_DASHBOARD, SUCCESS_PAYMENT, PERSONAL_INFO, UPDATE_PAGE, ONBOARDING } = name

test.each<[string, (() => void)[], string, string[]]>([
  ['a tab from the splash', [to(HOME)], HOME, [MAIN]],
  ['a card from the splash lies above the tabs', [to(NOTIFICATION)], NOTIFICATION, [MAIN, NOTIFICATION]],
  ['a top-level screen leaves no way back', [to(ONBOARDING)], ONBOARDING, [ONBOARDING]],
  ['the mood from the splash too', [to(MOOD)], MOOD, [MOOD]],
  ['but from inside it opens above', [to(HOME), to(MOOD)], MOOD, [MAIN, MOOD]],
  [
    'back to a card that is open',
    [to(HOME), to(NOTIFICATION), to(LOGIN), to(NOTIFICATION)],
    NOTIFICATION,
    [MAIN, NOTIFICATION],
  ],
  [
    'the same card twice when pushed',
    [to(HOME), push(DETAIL_SUIT, { id: 1 }), push(DETAIL_SUIT, { id: 2 })],
    DETAIL_SUIT,
    [MAIN, DETAIL_SUIT, DETAIL_SUIT],
  ],
  [
    'but not by a double tap',
    [to(HOME), push(DETAIL_SUIT), push(DETAIL_SUIT)],
    DETAIL_SUIT,
    [MAIN, DETAIL_SUIT],
  ],
  [
    'a card pushed from the splash lies above the tabs',
    [push(DETAIL_SUIT, circular)],
    DETAIL_SUIT,
    [MAIN, DETAIL_SUIT],
  ],
  [
    'a tab closes all above the tabs',
    [to(HOME), to(NOTIFICATION), to(LOGIN), to(DESTINATION)],
    DESTINATION,
    [MAIN],
  ],
  ['push of a tab name opens the card', [to(HOME), push(DESTINATION)], DESTINATION, [MAIN, DESTINATION]],
  [
    'a modal closes first',
    [to(HOME), to(NOTIFICATION), to(MODAL_GUIDE_SUIT), back],
    NOTIFICATION,
    [MAIN, NOTIFICATION],
  ],
  [
    'a double tap on back closes one screen',
    [to(HOME), push(DETAIL_SUIT, { id: 1 }), push(DETAIL_SUIT, { id: 2 }), back, back],
    DETAIL_SUIT,
    [MAIN, DETAIL_SUIT],
  ],
  ['a card closes the modal above it', [to(HOME), to(MODAL_GUIDE_SUIT), to(LOGIN)], LOGIN, [MAIN, LOGIN]],
  ['the tabs keep the active one', [to(WISHLIST_NEW), to(NOTIFICATION), to(MAIN)], WISHLIST_NEW, [MAIN]],
  ['a route without a screen changes nothing', [to(HOME), to(UPDATE_PAGE)], HOME, [MAIN]],
  ['a reset to the tabs', [to(NOTIFICATION), () => service.dispatch(reset())], HOME, [MAIN]],
  [
    'a reset to a card above a tab',
    [to(PERSONAL_INFO), () => service.dispatch(reset([MYTICKET_DASHBOARD], [SUCCESS_PAYMENT])), back],
    MYTICKET_DASHBOARD,
    [MAIN],
  ],
])('%s', async (_, steps, current, entries) => {
  await go(...steps)
  expect(service.getCurrentRoute()).toBe(current)
  expect(stack()).toEqual(entries)
})

test('parameters are merged into the entry that one goes back to', async () => {
  await go(to(HOME), to(DETAIL_SUIT, { id: 1, from: 'a' }), to(LOGIN), to(DETAIL_SUIT, { from: 'b' }))
  expect(service.getActiveRoute(container.getRootState())?.params).toEqual({ id: 1, from: 'b' })
  expect(service.isRouteContain([LOGIN, DETAIL_SUIT])).toBe(true)
  expect(service.isRouteContain(LOGIN)).toBe(false)
})
