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
 * Lets a business choose the Google account whose calendar makes its meeting links. `onConnected` gets the
 * account with the tokens that requests send as `refresh_token`.
 */
export function useGoogleAccount(onConnected: (account: GoogleToken) => void) {
  const dispatch = useDispatch()
  const { getState } = useStore<RootState>()

  const held = (): Partial<GoogleToken> => selectors.googleToken(getState()) ?? {}
  function revoke({ tokens }: Partial<GoogleToken>) {
    if (tokens) dispatch(authentication.revokeGoogleToken({ access_token: tokens.access_token }))
  }

  function take(serverCode: string) {
    const before = held()
    dispatch(
      authentication.getGoogleToken({
        serverCode,
        cb({ data }) {
          if (!data) return
          // If the same account was chosen again, revoking its old token would also end the new permission.
          if (before.profile?.email !== data.profile?.email) revoke(before)
          dispatch(authentication.checkGoogleConnection())
          onConnected(data)
        },
      }),
    )
  }

  async function signIn(isRenewal: boolean) {
    if (isRenewal) revoke(held())
    if (await google.isAvailable()) return googleSignIn(take, !isRenewal)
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
    /** Asks an account for its permission again after that has expired. The old permission ends at once. */
    renew: () => signIn(true),
    isConnecting: useSelector(selectors.isLoadingGetGoogleToken),
  }
}
