import { authentication } from '@/features/authentication/actions'
import { follow, readStored } from '@/features/authentication/storedSession'
import { profile } from '@/features/profile/user/actions'
import { updates } from '@/platform/updates'
import { main } from '@/state/main'
import { selectors } from '@/state/selectors'
import { initGoogleSignIn } from '@/utilities/googleSignIn'
import { persist, store } from './appStore'

let begun: Promise<void> | undefined

/** Launches the app with its stored session, once the slices are restored. Only the first call counts. */
export const begin = () => (begun ??= persist.then(launch))

async function launch() {
  const { dispatch, getState } = store
  const { session, tags, user } = await readStored(selectors.isLogin(getState()))
  dispatch(session?.token_code ? authentication.setToken(session) : authentication.getToken())
  // The windows of a browser share one session: another one may have renewed its tokens.
  follow('user_session', (newer) => dispatch(authentication.setToken(newer)))
  // If another user signs in in another window, this one restarts: it still shows the last user's data.
  follow('user_id', ({ user_id }) => {
    const shown = selectors.userID(getState())
    if (shown && `${shown}` !== `${user_id}`) updates.restart()
  })
  if (tags) dispatch(authentication.tags(tags.tags))
  if (user) dispatch(profile.setUserID(user.user_id))
  initGoogleSignIn()
  dispatch(main.lauchApp())
}
