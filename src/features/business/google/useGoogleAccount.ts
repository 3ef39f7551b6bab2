import { useDispatch, useSelector } from 'react-redux'
import { name } from '../../../navigation/name'
import { service } from '../../../navigation/service'
import { google } from '../../../platform/google'
import { selectors } from '../../../state/selectors'
import { codeOf, googleSignIn } from '../../../utilities/googleSignIn'
import { authentication } from '../../authentication/actions'
import type { GoogleToken } from '../../authentication/records'

/**
 * Lets a business choose the Google account whose calendar makes its meeting links. Who cancels changes nothing.
 * `onConnected` gets the account with the tokens that requests send as `refresh_token`.
 */
export function useGoogleAccount(onConnected: (account: GoogleToken) => void) {
  const dispatch = useDispatch()
  const held: GoogleToken | undefined = useSelector(selectors.googleToken)

  const take = (serverCode: string) =>
    dispatch(authentication.getGoogleToken({ serverCode, cb: ({ data }) => data && onConnected(data) }))

  async function connect() {
    if (await google.isAvailable()) return googleSignIn(take, true)
    const access_token = held?.tokens?.access_token
    if (access_token) dispatch(authentication.revokeGoogleToken({ access_token }))
    service.navigate(name.GOOGLE_SIGN_IN, {
      title: 'Google Sign-In',
      callback({ url }) {
        const code = codeOf(url)
        if (code) take(code)
      },
    })
  }
  return { connect, isConnecting: useSelector(selectors.isLoadingGetGoogleToken) }
}
