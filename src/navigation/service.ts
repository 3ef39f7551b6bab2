import {
  CommonActions,
  createNavigationContainerRef,
  type NavigationAction,
  type NavigationState,
  type PartialState,
  StackActions,
} from '@react-navigation/native'
import { cards, modals, name, type Opening, type RouteName, type Target, tabs, topLevel } from './name'

type State = NavigationState | PartialState<NavigationState>
type Params = object
type Entry = PartialState<NavigationState>['routes'][number]

export const container = createNavigationContainerRef<any>()

const values = (places: object) =>
  new Set(Object.keys(places).map((key) => name[key as keyof typeof name] as string))
const isTab = values(tabs)
const isCard = values(cards)
const isModal = values(modals)
const isTopLevel = values(topLevel)

const back = { pop: true, merge: true } as const // returns to the open screen and merges its parameters

const tabsOn = ([route, params]: [route: string, params?: Params], own?: TabsParams): Entry => ({
  name: name.MAIN,
  params: own,
  state: { routes: [{ name: route, params }] },
})
const alone = (entry: Entry) => CommonActions.reset({ index: 0, routes: [entry] })

/**
 * For `service.dispatch`: replaces all open screens with the tabs and the given routes above them; the last
 * one shows. A tab's route chooses the tab, from which "back" leads to the home tab:
 * `reset([name.MYTICKET_DASHBOARD], [name.SUCCESS_PAYMENT, params])`.
 */
export const reset = (...entries: Target[]) => resetTo(entries, { leadsHome: true })

export interface TabsParams {
  /** "Back" leads from any other tab to the home tab before it leaves the app. */
  leadsHome?: true
}

function resetTo(entries: [route: string, params?: Params][], own?: TabsParams) {
  const tab = entries.findLast(([route]) => isTab.has(route))
  const above = entries.filter(([route]) => !isTab.has(route) && route !== name.MAIN)
  const routes = [
    tab ? tabsOn(tab, own) : { name: name.MAIN },
    ...above.map(([route, params]) => ({ name: route, params })),
  ]
  return CommonActions.reset({ index: routes.length - 1, routes })
}

/** Opens a card above the tabs and the other cards. Closes the modals on top, and a top-level screen. */
const onTop = (route: string, params?: Params) => (state: NavigationState) => {
  const below = isInside()
    ? state.routes.slice(0, state.routes.findLastIndex((entry) => !isModal.has(entry.name)) + 1)
    : [{ name: name.MAIN }]
  return CommonActions.reset({ index: below.length, routes: [...below, { name: route, params }] as Entry[] })
}

const rootRoutes = () => container.getRootState()?.routes ?? []
const isInside = () => rootRoutes()[0]?.name === name.MAIN
const hasModal = () => isModal.has(rootRoutes().at(-1)?.name ?? '')
const isKnown = (route: string) => isTab.has(route) || container.getRootState()?.routeNames.includes(route)

/** Goes back to the route if it is open already, and opens it on top if not. */
function navigate(route: string, params?: Params) {
  if (!container.isReady() || !isKnown(route)) return
  const isOpen = rootRoutes().some((entry) => entry.name === route)
  if (isTopLevel.has(route) && !(isInside() && isCard.has(route)))
    container.dispatch(alone({ name: route, params }))
  else if (!isInside()) container.dispatch(resetTo([[route, params]]))
  else if (isTab.has(route))
    container.dispatch(CommonActions.navigate(name.MAIN, { screen: route, params }, back))
  else if (isCard.has(route) && !isOpen && hasModal()) container.dispatch(onTop(route, params))
  else container.dispatch(CommonActions.navigate(route, params, back))
}

/** Parameters as text, to compare them. Those that JSON can't write are only equal to themselves. */
function comparable(params?: Params) {
  try {
    return JSON.stringify(params)
  } catch {
    return params
  }
}

let last = { route: '', params: undefined as ReturnType<typeof comparable>, time: 0 }

/** Whether this is the second tap of a double tap. */
function isRepeated(route: string, given?: Params) {
  const now = Date.now()
  const params = comparable(given)
  const isSame = route === last.route && params === last.params
  // The clock may have been set back since the last tap.
  const isQuick = Math.abs(now - last.time) < 400
  last = { route, params, time: now }
  return isSame && isQuick
}

/** Opens the route on top, even where it is open already. */
function push(route: string, params?: Params) {
  if (!container.isReady() || !container.getRootState()?.routeNames.includes(route)) return
  if (isRepeated(route, params)) return
  container.dispatch(
    !isInside() || (isCard.has(route) && hasModal())
      ? onTop(route, params)
      : StackActions.push(route, params),
  )
}

function getActiveRoute(state: State | undefined): Entry | null {
  const entry = state?.routes[state.index ?? state.routes.length - 1]
  return entry ? (getActiveRoute(entry.state as State | undefined) ?? (entry as Entry)) : null
}

const flat = (state: State | undefined): Entry[] =>
  (state?.routes ?? []).flatMap((entry) => [entry as Entry, ...flat(entry.state as State | undefined)])

const whenReady = (action: NavigationAction) => {
  if (container.isReady()) container.dispatch(action)
}

type Open = <R extends RouteName>(route: R, ...params: Opening<R>) => void

/** Moves between screens, also from outside components. Parameters may be functions: nothing stores them. */
export const service = {
  navigate: navigate as Open,
  push: push as Open,
  replace: ((route, params) => whenReady(StackActions.replace(route, params))) as Open,
  goBack: () => {
    // A double tap closes only one screen, though the next one has its back button at the same place.
    if (container.isReady() && container.canGoBack() && !isRepeated('back')) container.goBack()
  },
  /** For a response that closes its screen. Unlike `goBack`, this is never taken for a double tap. */
  pop: (screens = 1) => whenReady(StackActions.pop(screens)),
  /** Closes these screens wherever they are open, or a single one by its key. The others stay as they are. */
  close(...routes: (RouteName | (string & {}))[]) {
    const state = container.isReady() && container.getRootState()
    if (!state) return
    const kept = state.routes.filter(({ name, key }) => !routes.includes(name) && !routes.includes(key))
    if (kept.length < state.routes.length)
      container.dispatch(CommonActions.reset({ ...state, routes: kept, index: kept.length - 1 }))
  },
  /** If `open` opens the present screen again, the old one closes: "back" must not lead to a second copy. */
  renew(open: () => void) {
    const before = container.getCurrentRoute()
    open()
    const now = container.getCurrentRoute()
    const isSame = before?.name === now?.name && comparable(before?.params) === comparable(now?.params)
    if (before && isSame && before.key !== now!.key) service.close(before.key)
  },
  dispatch: whenReady,
  /** The innermost route that shows: that of a tab, for example. `MAIN` only until a tab has opened. */
  getCurrentRoute: (): string | undefined =>
    container.isReady() ? container.getCurrentRoute()?.name : undefined,
  /** Tells one screen from another with the same route. */
  getCurrentKey: () => (container.isReady() ? container.getCurrentRoute()?.key : undefined),
  getActiveRoute,
  getActiveRouteName: (state: State | undefined) => getActiveRoute(state)?.name ?? null,
  isRouteContain: (routes: string | string[]) =>
    container.isReady() &&
    flat(container.getRootState()).some((entry) => [routes].flat().includes(entry.name)),
  getMainParams: (): Params =>
    Object.assign({}, ...rootRoutes().flatMap((entry) => (entry.name === name.MAIN ? [entry.params] : []))),
}
