import { useDispatch, useSelector, useStore } from 'react-redux'
import { authentication } from '@/features/authentication/actions'
import type { GoogleToken } from '@/features/authentication/records'
import { name } from '@/navigation/name'
import { service } from '@/navigation/service'
import { google } from '@/platform/google'
import { selectors } from '@/state/selectors'
import type { RootState } from '@/state/slices'
import { codeOf, googleSignIn } from '@/utilities/googleSignIn'

/**
 * Lets a business choose the Google account whose calendar makes its meeting links. Who cancels changes nothing.
 * `onConnected` gets the account with the tokens that requests send as `refresh_token`.
 */
export function useGoogleAccount(onConnected: (account: GoogleToken) => void) {
  const dispatch = useDispatch()
  const { getState } = useStore<RootState>()

  const take = (serverCode: string) =>
    dispatch(authentication.getGoogleToken({ serverCode, cb: ({ data }) => data && onConnected(data) }))

  async function signIn(isRenewal: boolean) {
    const isOnPhone = await google.isAvailable()
    const held: GoogleToken | undefined = selectors.googleToken(getState())
    const access_token = held?.tokens?.access_token
    if (access_token && (isRenewal || !isOnPhone))
      dispatch(authentication.revokeGoogleToken({ access_token }))
    if (isOnPhone) return googleSignIn(take, !isRenewal)
    service.navigate(name.GOOGLE_SIGN_IN, {
      title: 'Google Sign-In',
      callback({ url }) {
        const code = codeOf(url)
        if (code) take(code)
      },
    })
  }
  return {
    connect: () => signIn(false),
    /** For an account whose permission has run out. */
    renew: () => signIn(true),
    isConnecting: useSelector(selectors.isLoadingGetGoogleToken),
  }
}
