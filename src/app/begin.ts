import { authentication } from '@/features/authentication/actions'
import { follow, readStored } from '@/features/authentication/storedSession'
import { profile } from '@/features/profile/user/actions'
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
  follow((newer) => dispatch(authentication.setToken(newer)))
  if (tags) dispatch(authentication.tags(tags.tags))
  if (user) dispatch(profile.setUserID(user.user_id))
  initGoogleSignIn()
  dispatch(main.lauchApp())
}
