import { connect } from '@sandbox/connect'
import { signedInSession } from '@sandbox/sessions'
import { authentication } from '@/features/authentication/actions'
import { profile } from '@/features/profile/user/actions'
import { main } from '@/state/main'
import { createAppStore } from './store'

type Store = ReturnType<typeof createAppStore>['store']

/** The store of an installation on which somebody ('ayu', 'bima' …) has signed in before. */
export async function signIn(store: Store, username: string) {
  store.dispatch(authentication.setToken(signedInSession(username).session))
  store.dispatch(authentication.set({ isLogin: true }))
  store.dispatch(profile.getProfile())
  await jest.advanceTimersByTimeAsync(10)
}

/**
 * The app's own store without its screens, on a clock of its own and in a fresh world. It belongs to a member when one
 * is named, else to a guest. What the server shall answer otherwise is ordered afterwards.
 */
export async function startStore({ as, now }: { as?: string; now?: Date } = {}) {
  jest.useFakeTimers({ now })
  connect()
  const { store, persist } = createAppStore()
  await persist
  if (as) await signIn(store, as)
  else {
    // Whoever the last test signed in is remembered.
    store.dispatch(main.clearData())
    store.dispatch(authentication.getToken())
  }
  await jest.advanceTimersByTimeAsync(10)
  return store
}
