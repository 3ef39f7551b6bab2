import { authentication } from '@/features/authentication/actions'
import { follow, readStored } from '@/features/authentication/storedSession'
import { profile } from '@/features/profile/user/actions'
import { updates } from '@/platform/updates'
import { main } from '@/state/main'
import { selectors } from '@/state/selectors'
import { initGoogleSignIn } from '@/utilities/googleSignIn'
import { persist, store } from './appStore'

let begun: Promise<void> | undefined

/** Once the slices are restored: what follows from the stored session, and the launch. Only the first call begins. */
export const begin = () => (begun ??= persist.then(launch))

async function launch() {
  const { dispatch, getState } = store
  const { session, tags, user } = await readStored(selectors.isLogin(getState()))
  dispatch(session?.token_code ? authentication.setToken(session) : authentication.getToken())
  // A session has one pair of tokens, in whatever window it was renewed.
  follow('user_session', (newer) => dispatch(authentication.setToken(newer)))
  // What a window shows belongs to whom the session belongs to.
  follow('user_id', ({ user_id }) => {
    const shown = selectors.userID(getState())
    if (shown && `${shown}` !== `${user_id}`) updates.restart()
  })
  if (tags) dispatch(authentication.tags(tags.tags))
  if (user) dispatch(profile.setUserID(user.user_id))
  initGoogleSignIn()
  dispatch(main.lauchApp())
}
