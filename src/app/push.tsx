import { useEffect } from 'react'
import { useStore } from 'react-redux'
import { AppConfig } from '@/api/AppConfig'
import { listener, type Opened } from '@/navigation/push'
import { alert } from '@/platform/alert'
import { device } from '@/platform/device'
import { push } from '@/platform/push'
import { tracking } from '@/platform/tracking'
import { openArrivals } from '@/state/running'
import type { RootState } from '@/state/slices'

/** Sets up the push client and turns a tap on a message into an action. */
export function Listener() {
  const { dispatch, getState } = useStore<RootState>()
  useEffect(() => {
    // Comes first, so that the permission for messages is asked for before the one for tracking.
    push.start(AppConfig.ONESIGNAL_APP_ID, (event) =>
      openArrivals(getState, () =>
        dispatch(listener.handleNotification({ data: event as Opened, type: 'onOpened' })),
      ),
    )
    tracking.request().catch((failure) => alert('Error', String(failure?.message ?? failure)))
    push.addTag('version', device.version)
    push.addTag('build', device.build)
  }, [])
  return null
}
