import { createBottomTabNavigator } from '@react-navigation/bottom-tabs'
import { DefaultTheme, NavigationContainer, useIsFocused } from '@react-navigation/native'
import { createNativeStackNavigator } from '@react-navigation/native-stack'
import { type ComponentType, type ReactNode, useState } from 'react'
import { LogBox, View, type ViewProps } from 'react-native'
import { useLanguage } from '@/i18n'
import { cards, type HeaderKind, modals, name, type Place, tabs, topLevel } from '@/navigation/name'
import { container } from '@/navigation/service'
import { colors, tw } from '@/theme'
import { Boundary } from '@/widgets/base/Boundary'
import { TitleBackHeader } from '@/widgets/headers/TitleBackHeader'
import { headerExtras, headers } from './headers'
import { lazyScreen } from './lazyScreen'
import { DeeplinkHandler } from './links'
import { MainBottomBar } from './MainBottomBar'
import { ScreenBoundary } from './ScreenBoundary'
import { screens } from './screens'

type RouteKey = keyof typeof name

// Screens hand each other functions: parameters are never stored.
LogBox.ignoreLogs(['Non-serializable values'])

const Stack = createNativeStackNavigator<any>()
const Tabs = createBottomTabNavigator<any>()

/** Each place with its route, screen and header. */
const built = (places: Record<string, Place>) =>
  Object.entries(places).map(([key, place]) => ({
    route: name[key as RouteKey],
    screen: screens[place.screen as keyof typeof screens] as ComponentType<any>,
    options: optionsOf(key as RouteKey, place),
  }))

/** On these an edge swipe does not go back: a careless one would lose what has been typed. */
const withoutSwipe: (HeaderKind | undefined)[] = ['TitleBackHeader', 'TitleProgressHeader']

function optionsOf(key: RouteKey, { header, headerLook, backSwipe }: Place) {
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

/** Says its title in the present language, and is out of reach where its screen is. */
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
    <View {...useReach()}>
      <Boundary fallback={() => <TitleBackHeader route={{ name: props.route.name }} />}>
        <Header {...props} />
      </Boundary>
    </View>
  )
}

/** Where the tabs of an entry stood: another language begins them anew, but not elsewhere. */
let last = { entry: '', tab: name.HOME as string }

function MainTabs({ route }: { route: { key: string } }) {
  const [initialRouteName] = useState(() => (last.entry === route.key ? last.tab : undefined))
  return (
    <>
      <Tabs.Navigator
        backBehavior="none"
        initialRouteName={initialRouteName}
        screenListeners={({ route: tab }) => ({
          focus: () => {
            last = { entry: route.key, tab: tab.name }
          },
        })}
        tabBar={(props) => <MainBottomBar {...props} />}
        screenLayout={({ children }) => <ScreenBoundary>{children}</ScreenBoundary>}
      >
        {built(tabs).map(({ route, screen, options }) => (
          <Tabs.Screen key={route} name={route} component={screen} options={options} />
        ))}
      </Tabs.Navigator>
      {/* Not in the home: after an order, for example, that tab has not been opened yet. */}
      <DeeplinkHandler />
    </>
  )
}

/** The ground on which a screen appears. */
const theme = { ...DefaultTheme, colors: { ...DefaultTheme.colors, background: colors.white } }

const alone = { headerShown: false }
const overScreen = {
  headerShown: false,
  presentation: 'transparentModal',
  animation: 'fade',
  contentStyle: { backgroundColor: 'transparent' },
} as const

/** Opened with #gallery behind the address of a development server; other builds have neither it nor its code. */
const Gallery =
  __DEV__ && globalThis.location?.hash === '#gallery'
    ? lazyScreen(() => import('@/widgets/gallery'))
    : undefined

/** Below a clear modal a screen stays drawn, but a browser's Tab key must not get there. */
const useReach = () => ({ inert: !useIsFocused() }) as ViewProps

/** A sign-in can bring another language: every screen begins anew, with its texts from the server in it, too. */
function ScreenFrame({ route, children }: { route: { name: string }; children: ReactNode }) {
  const language = useLanguage()
  // The splash starts the app, and only once.
  return (
    <View key={route.name === name.SPLASHSCREEN ? undefined : language} style={tw`fill`} {...useReach()}>
      <ScreenBoundary>{children}</ScreenBoundary>
    </View>
  )
}

/** One stack: the splash and its like alone in it, then the tabs with cards and modals above them. */
export function Navigator({ onChange }: { onChange: () => void }) {
  return (
    <NavigationContainer
      ref={container}
      theme={theme}
      documentTitle={{ enabled: false }}
      onStateChange={onChange}
      onReady={onChange}
    >
      <Stack.Navigator
        screenLayout={({ route, children }) => <ScreenFrame route={route}>{children}</ScreenFrame>}
        initialRouteName={Gallery ? 'gallery' : name.SPLASHSCREEN}
      >
        {Gallery && <Stack.Screen name="gallery" component={Gallery} options={alone} />}
        {built(topLevel).map(({ route, screen }) => (
          <Stack.Screen key={route} name={route} component={screen} options={alone} />
        ))}
        <Stack.Screen name={name.MAIN} component={MainTabs} options={alone} />
        {built(cards)
          .filter(({ route }) => route !== name.MOOD)
          .map(({ route, screen, options }) => (
            <Stack.Screen key={route} name={route} component={screen} options={options} />
          ))}
        {built(modals).map(({ route, screen }) => (
          <Stack.Screen key={route} name={route} component={screen} options={overScreen} />
        ))}
      </Stack.Navigator>
    </NavigationContainer>
  )
}
