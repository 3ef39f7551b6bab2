import { createBottomTabNavigator } from '@react-navigation/bottom-tabs'
import { DefaultTheme, NavigationContainer } from '@react-navigation/native'
import { type ComponentType, type ReactNode, useRef } from 'react'
import { LogBox } from 'react-native'
import { useSelector } from 'react-redux'
import { useLanguage } from '@/i18n'
import {
  cards,
  type HeaderKind,
  modals,
  name,
  type Route,
  type RouteKey,
  tabs,
  topLevel,
} from '@/navigation/name'
import { container, type TabsParams } from '@/navigation/service'
import type { RootState } from '@/state/slices'
import { colors } from '@/theme'
import { Boundary } from '@/widgets/base/Boundary'
import { TitleBackHeader } from '@/widgets/headers/TitleBackHeader'
import { FilledIn } from '@/widgets/inputs/filledIn'
import { headerExtras, headers } from './headers'
import { lazyScreen } from './lazyScreen'
import { DeeplinkHandler } from './links'
import { MainBottomBar } from './MainBottomBar'
import { ScreenBoundary } from './ScreenBoundary'
import { screens } from './screens'
import { createStack } from './stack'

// Parameters may be functions, since they are never stored: this warning doesn't concern us.
LogBox.ignoreLogs(['Non-serializable values'])

const Stack = createStack()
const Tabs = createBottomTabNavigator<any>()

/** Each route with its screen and header. `draw` is a function, which runs again for another language. */
const built = (routes: Record<string, Route>) =>
  Object.entries(routes).map(([key, route]) => {
    const Screen = screens[route.screen as keyof typeof screens] as ComponentType<any>
    return {
      route: name[key as RouteKey],
      draw: (props: object) => <Screen {...props} />,
      options: optionsOf(key as RouteKey, route),
    }
  })

/** Screens with these headers don't close with an edge swipe, which could lose what has been typed. */
const withoutSwipe: (HeaderKind | undefined)[] = ['TitleBackHeader', 'TitleProgressHeader']

function optionsOf(key: RouteKey, { header, headerLook, backSwipe }: Route) {
  const Header = header && headers[header]
  return {
    ...((backSwipe === false || withoutSwipe.includes(header)) && { gestureEnabled: false }),
    headerShown: !!Header,
    header:
      Header &&
      (({ route }: { route: { name: string } }) => (
        <CardHeader Header={Header} route={route} look={headerLook} {...headerExtras[key]} />
      )),
  }
}

/** A header that changes its language with the app. If it breaks, a plain one with "back" takes its place. */
function CardHeader({
  Header,
  ...props
}: {
  Header: ComponentType<any>
  route: { name: string }
  look?: string
}) {
  useLanguage()
  return (
    <Boundary fallback={() => <TitleBackHeader route={{ name: props.route.name }} />}>
      <Header {...props} />
    </Boundary>
  )
}

/**
 * Rebuilds a screen in another language, so that it also loads the server's texts again, and when the slices
 * have been cleared. A screen with something filled in isn't rebuilt: only its own texts change.
 */
function RebuiltOnChange({ children }: { children: ReactNode }) {
  const language = useLanguage()
  const timesStartedAnew = useSelector((root: RootState) => root.main.timesStartedAnew)
  const isFilledIn = useRef(false)
  const begun = useRef('')
  if (!isFilledIn.current || !begun.current) begun.current = `${language}${timesStartedAnew}`
  return (
    <FilledIn key={begun.current} value={isFilledIn}>
      {children}
    </FilledIn>
  )
}

function MainTabs({ route }: { route: { params?: TabsParams } }) {
  useLanguage()
  return (
    <>
      <Tabs.Navigator
        backBehavior={route.params?.leadsHome ? 'firstRoute' : 'none'}
        tabBar={(props) => <MainBottomBar {...props} />}
        screenLayout={({ children }) => (
          <RebuiltOnChange>
            <ScreenBoundary>{children}</ScreenBoundary>
          </RebuiltOnChange>
        )}
      >
        {built(tabs).map(({ route, draw, options }) => (
          <Tabs.Screen key={route} name={route} options={options}>
            {draw}
          </Tabs.Screen>
        ))}
      </Tabs.Navigator>
      {/* Not on the home screen: after an order, for example, that tab may not have been opened yet. */}
      <DeeplinkHandler />
    </>
  )
}

const theme = { ...DefaultTheme, colors: { ...DefaultTheme.colors, background: colors.white } }

/** Without this, newer iOS versions go back with a swipe anywhere, also when a card is swiped to like it. */
const swipeFromEdge = { fullScreenGestureEnabled: false }

const alone = { headerShown: false }
const overScreen = {
  headerShown: false,
  presentation: 'transparentModal',
} as const

/** Shows all widgets, at a development server's address with #gallery. Other builds leave out its code. */
const Gallery =
  __DEV__ && globalThis.location?.hash === '#gallery'
    ? lazyScreen(() => import('@/widgets/gallery'))
    : undefined

/** These are never rebuilt: the splash screen starts the app only once, and each tab is rebuilt by itself. */
const lasting: string[] = [name.SPLASHSCREEN, name.MAIN]

function ScreenFrame({ route, children }: { route: { name: string }; children: ReactNode }) {
  const screen = <ScreenBoundary>{children}</ScreenBoundary>
  return lasting.includes(route.name) ? screen : <RebuiltOnChange>{screen}</RebuiltOnChange>
}

/** All routes in one stack: first the splash screen alone, then the tabs with cards and modals above them. */
export function Navigator({ onChange }: { onChange: () => void }) {
  useLanguage()
  return (
    <NavigationContainer
      ref={container}
      theme={theme}
      documentTitle={{ enabled: false }}
      onStateChange={onChange}
      onReady={onChange}
    >
      <Stack.Navigator
        screenOptions={swipeFromEdge}
        screenLayout={({ route, children }) => <ScreenFrame route={route}>{children}</ScreenFrame>}
        initialRouteName={Gallery ? 'gallery' : name.SPLASHSCREEN}
      >
        {Gallery && <Stack.Screen name="gallery" component={Gallery} options={alone} />}
        {built(topLevel).map(({ route, draw }) => (
          <Stack.Screen key={route} name={route} options={alone}>
            {draw}
          </Stack.Screen>
        ))}
        <Stack.Screen name={name.MAIN} component={MainTabs} options={alone} />
        {built(cards)
          .filter(({ route }) => route !== name.MOOD)
          .map(({ route, draw, options }) => (
            <Stack.Screen key={route} name={route} options={options}>
              {draw}
            </Stack.Screen>
          ))}
        {built(modals).map(({ route, draw }) => (
          <Stack.Screen key={route} name={route} options={overScreen}>
            {draw}
          </Stack.Screen>
        ))}
      </Stack.Navigator>
    </NavigationContainer>
  )
}
