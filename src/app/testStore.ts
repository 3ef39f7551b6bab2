import { connect } from '@sandbox/connect'
import { signedInSession } from '@sandbox/sessions'
import { authentication } from '@/features/authentication/actions'
import { profile } from '@/features/profile/user/actions'
import { main } from '@/state/main'
import { createAppStore } from './store'

type Store = ReturnType<typeof createAppStore>['store']

/** Signs a member ('ayu', 'bima' …) in to the store, as if after an earlier start of the app. */
export async function signIn(store: Store, username: string) {
  store.dispatch(authentication.setToken(signedInSession(username).session))
  store.dispatch(authentication.set({ isLogin: true }))
  store.dispatch(profile.getProfile())
  await jest.advanceTimersByTimeAsync(10)
}

/**
 * Starts the app's own store without screens, with fake timers, and resets the server's data. With `as`, this
 * member is signed in, otherwise nobody. Call `answerWith` after this, since the reset drops planned answers.
 */
export async function startStore({ as, now }: { as?: string; now?: Date } = {}) {
  jest.useFakeTimers({ now })
  connect()
  const { store, persist } = createAppStore()
  await persist
  if (as) await signIn(store, as)
  else {
    // The storage still holds the member of the last test.
    store.dispatch(main.clearData())
    store.dispatch(authentication.getToken())
  }
  await jest.advanceTimersByTimeAsync(10)
  return store
}
