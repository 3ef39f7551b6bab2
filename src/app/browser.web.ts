import { name, type RouteName } from '@/navigation/name'
import { container, service } from '@/navigation/service'
import { listenBackKey } from '@/platform/backKey'
import { testDevice } from '@/platform/testing'
import { store } from './appStore'
import { dragRows } from './dragRows'
import { returnFocus } from './returnFocus'

/** Journeys open any route with `device.go('route', params)`, also those without an opener of their own yet. */
function go(route: RouteName, params?: object) {
  if (!Object.values(name).includes(route)) throw new Error(`"${route}" is no route of navigation/name`)
  const isAbove = container.getRootState()!.routeNames.includes(route)
  const open = isAbove ? service.push : service.navigate
  open(route, params as never)
}
Object.assign(testDevice, { go, dispatch: store.dispatch })

returnFocus()
dragRows()
listenBackKey(() => {
  const canGoBack = container.isReady() && container.canGoBack()
  // Never a second tap on one button: browsers tell each step once.
  if (canGoBack) container.goBack()
  return canGoBack
})
