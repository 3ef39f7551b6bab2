import { statusBar } from '@/platform/statusBar'
import { colors } from '@/theme/colors'
import { name } from './name'

/** These screens draw under the status bar. */
const fullBleed: string[] = [
  name.ONBOARDING,
  name.REGISTER_SELECTED,
  name.DOVUZEZEZ_DETAIL_EXPERIENCE,
  name.HOME,
]

/** Sets the status bar for a route. "modal" is for overlays that dim the screen like the routes "modal_…". */
export function statusbar(route: string | undefined) {
  const translucent = !!route && fullBleed.includes(route)
  const color = route?.startsWith('modal')
    ? 'rgba(0,0,0,0.25)'
    : route === name.SPLASHSCREEN
      ? colors.blue
      : translucent
        ? colors.transparent
        : colors.white
  statusBar.set({ color, translucent })
}
