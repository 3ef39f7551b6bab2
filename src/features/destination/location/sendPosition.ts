import type { Dispatch } from 'redux'
import { location } from '@/platform/location'
import { main } from '@/state/main'
import { home } from '../homeTab/actions'

/** Sends the device's position to the server and stores it. `onSaved` is called once the server has it. */
export async function sendPosition(dispatch: Dispatch, onSaved: () => void) {
  const { latitude, longitude } = await location.position()
  dispatch(main.setLocation({ data: { lat: latitude, lng: longitude }, cb: onSaved }))
  dispatch(home.setLocationUser({ data: { latitude, longitude } }))
}
