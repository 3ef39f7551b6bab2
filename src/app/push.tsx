import { useEffect, useRef } from 'react'
import { useDispatch } from 'react-redux'
import { AppConfig } from '@/api/AppConfig'
import { listener, type Opened } from '@/navigation/push'
import { alert } from '@/platform/alert'
import { device } from '@/platform/device'
import { push } from '@/platform/push'
import { tracking } from '@/platform/tracking'
import { useIsHeld } from '@/state/running'
import { useArrival } from './useArrival'

/** Sets up the push client and turns a tap on a message into an action. */
export function Listener() {
  const dispatch = useDispatch()
  const taps = useRef<Opened[]>([])
  const isHeld = useRef(false)
  isHeld.current = useIsHeld()
  function open() {
    for (const data of taps.current.splice(0))
      dispatch(listener.handleNotification({ data, type: 'onOpened' }))
  }

  useEffect(() => {
    // Its question comes first: the system asks one after the other.
    push.start(AppConfig.ONESIGNAL_APP_ID, (event) => {
      taps.current.push(event as Opened)
      if (!isHeld.current) open()
    })
    tracking.request().catch((failure) => alert('Error', String(failure?.message ?? failure)))
    push.addTag('version', device.version)
    push.addTag('build', device.build)
  }, [])
  useArrival(open, [])
  return null
}
