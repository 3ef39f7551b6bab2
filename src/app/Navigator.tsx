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

// Screens hand each other functions: parameters are never stored.
LogBox.ignoreLogs(['Non-serializable values'])

const Stack = createStack()
const Tabs = createBottomTabNavigator<any>()

/** Each route with its screen and header. A screen is drawn by a function, so that all of them follow the language. */
const built = (routes: Record<string, Route>) =>
  Object.entries(routes).map(([key, route]) => {
    const Screen = screens[route.screen as keyof typeof screens] as ComponentType<any>
    return {
      route: name[key as RouteKey],
      draw: (props: object) => <Screen {...props} />,
      options: optionsOf(key as RouteKey, route),
    }
  })

/** On these an edge swipe does not go back: a careless one would lose what has been typed. */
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

/** Says its title in the present language. */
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
 * In another language a screen begins anew, with its texts from the server in it, too, and so it does when all that the
 * server has told was dropped. One in which somebody has filled in something goes on, and only says its own texts anew.
 */
function Worded({ children }: { children: ReactNode }) {
  const language = useLanguage()
  const round = useSelector((root: RootState) => root.main.round)
  const isFilledIn = useRef(false)
  const begun = useRef('')
  if (!isFilledIn.current || !begun.current) begun.current = `${language}${round}`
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
          <Worded>
            <ScreenBoundary>{children}</ScreenBoundary>
          </Worded>
        )}
      >
        {built(tabs).map(({ route, draw, options }) => (
          <Tabs.Screen key={route} name={route} options={options}>
            {draw}
          </Tabs.Screen>
        ))}
      </Tabs.Navigator>
      {/* Not in the home: after an order, for example, that tab has not been opened yet. */}
      <DeeplinkHandler />
    </>
  )
}

/** The ground on which a screen appears. */
const theme = { ...DefaultTheme, colors: { ...DefaultTheme.colors, background: colors.white } }

/** Newer versions of iOS would go back from anywhere, also when a card is swiped to say that one likes it. */
const swipeFromEdge = { fullScreenGestureEnabled: false }

const alone = { headerShown: false }
const overScreen = {
  headerShown: false,
  presentation: 'transparentModal',
} as const

/** Opened with #gallery behind the address of a development server; other builds have neither it nor its code. */
const Gallery =
  __DEV__ && globalThis.location?.hash === '#gallery'
    ? lazyScreen(() => import('@/widgets/gallery'))
    : undefined

/** The splash starts the app, and only once; each of the tabs is a screen of its own. */
const lasting: string[] = [name.SPLASHSCREEN, name.MAIN]

function ScreenFrame({ route, children }: { route: { name: string }; children: ReactNode }) {
  const screen = <ScreenBoundary>{children}</ScreenBoundary>
  return lasting.includes(route.name) ? screen : <Worded>{screen}</Worded>
}

/** One stack: the splash and its like alone in it, then the tabs with cards and modals above them. */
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
