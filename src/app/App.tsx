import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context'
import { Provider } from 'react-redux'
import { MyCollectionSheet } from '@/features/wishlist/collections/MyCollectionSheet'
import { name } from '@/navigation/name'
import { container, service } from '@/navigation/service'
import { statusbar } from '@/navigation/statusbar'
import { trackScreen } from '@/navigation/tracking'
import { firstScreenShown } from '@/platform/firstScreen'
import { StatusBarGround } from '@/platform/statusBar'
import { main } from '@/state/main'
import { BehindLayers } from '@/widgets/overlays/BehindLayers'
import { Loading } from '@/widgets/overlays/Loading'
import { ModalDatePickerRef } from '@/widgets/overlays/ModalDatePickerRef'
import { ToastComponent } from '@/widgets/overlays/Toast'
import { SheetHost } from '@/widgets/sheets/SheetHost'
import { SheetInfo } from '@/widgets/sheets/SheetInfo'
import { AppUpdateSheet } from './AppUpdateSheet'
import { ErrorProcessPanel } from './ErrorProcessPanel'
import { DeeplinkListener } from './links'
import { Navigator } from './Navigator'
import { OverlayLoadingPanel } from './OverlayLoadingPanel'
import { Listener } from './push'
import { ModalOther } from './signInPrompt'
import './browser'
import { persist, store } from './appStore'
import { firstRoute } from './launch'
import { ScreenBoundary } from './ScreenBoundary'
import { preload } from './screens'
import { TapGuard } from './TapGuard'

/** The code of the first screen is loaded while the splash screen shows. */
const firstScreens = { [name.ONBOARDING]: 'Onboarding', [name.MOOD]: 'Mood', [name.HOME]: 'NewHome' } as const
void persist.then(() => preload(firstScreens[firstRoute(store.getState())]))

let previous: ReturnType<typeof service.getActiveRoute> = null

/** Runs at every change of the navigation, even if the same screen still shows. */
function onNavigationChange() {
  const current = service.getActiveRoute(container.getRootState())
  // No tab is open yet. The change that opens one follows.
  if (current?.name === name.MAIN) return
  statusbar(current?.name)
  trackScreen(previous, current)
  store.dispatch(main.onScreenNavigate())
  if (previous?.name === name.SPLASHSCREEN && current?.name !== name.SPLASHSCREEN)
    setTimeout(afterFirstScreen, 1000)
  previous = current
}

/** Loads what would slow down the first screen: heavy services, and the code of likely next screens. */
function afterFirstScreen() {
  firstScreenShown()
  preload(
    'DovuzezezDetailExperience',
    'Mood',
    'NewHome',
    'Login',
    'ExperienceHomeSearch',
    'ListBookingExperience',
    // All screens of an order, so that none has to be loaded in the middle of it.
    'OrderConfirmation',
    'PaymentMethod',
    'PaymentWebview',
    'SuccessPayment',
    'WaitingPayment',
    'FailedPayment',
    'MyTicketDashboard',
    'TicketDetail',
  )
}

/** Everything that can be on the screen. */
export const App = () => (
  <Provider store={store}>
    <SafeAreaProvider initialMetrics={initialWindowMetrics}>
      <ScreenBoundary>
        <BehindLayers>
          <Navigator onChange={onNavigationChange} />
          <TapGuard />
        </BehindLayers>
        <StatusBarGround />
        <ModalOther />
        <SheetInfo />
        <AppUpdateSheet />
        <SheetHost />
        <MyCollectionSheet />
        <ModalDatePickerRef />
        <OverlayLoadingPanel />
        <Loading />
        <ErrorProcessPanel />
        <ToastComponent />
        <Listener />
        <DeeplinkListener />
      </ScreenBoundary>
    </SafeAreaProvider>
  </Provider>
)
