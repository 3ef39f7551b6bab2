import { name, type RouteName } from '@/navigation/name'
import { container, service } from '@/navigation/service'
import { listenBackKey } from '@/platform/backKey'
import { testDevice } from '@/platform/testing'
import { store } from './appStore'
import { dragRows } from './dragRows'
import { returnFocus } from './returnFocus'

/** `device.go('route', params)` opens any route, in journeys and in the browser's console. */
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
  // Not `service.goBack`, which ignores a quick second tap: each press of the browser's "back" counts.
  if (canGoBack) container.goBack()
  return canGoBack
})
