import { secureStore } from '@/platform/secureStore'
import type { SessionToken } from './records'

/** What the device's secure storage holds: the session of the installation, and who is signed in with it. */
interface Stored {
  user_session: Pick<SessionToken, 'token_code' | 'refresh_token'>
  tags: { tags?: string }
  user_id: { user_id: number | string }
}

/** If the storage fails, the app goes on with what it has in memory until it is closed. */
export const keep = <Key extends keyof Stored>(key: Key, value: Stored[Key]) =>
  secureStore.set(key, JSON.stringify(value)).catch(() => {})

export async function forget(...keys: (keyof Stored)[]) {
  await Promise.all(keys.map((key) => secureStore.remove(key).catch(() => {})))
}

/** A stored record; one that cannot be read counts as absent. */
async function read<Key extends keyof Stored>(key: Key): Promise<Stored[Key] | null> {
  try {
    return JSON.parse((await secureStore.get(key)) || 'null')
  } catch {
    return null
  }
}

/** The windows of a browser share one session: `take` gets what another window has stored. */
export const follow = <Key extends keyof Stored>(key: Key, take: (value: Stored[Key]) => void) =>
  secureStore.watch?.(key, (text) => take(JSON.parse(text)))

/**
 * What was stored. If it names a user but nobody is signed in here, the session is dropped: on the server
 * that user may still be signed in.
 */
export async function readStored(isLogin: boolean) {
  const [session, tags, user] = await Promise.all([read('user_session'), read('tags'), read('user_id')])
  if (isLogin || !(tags || user)) return { session, tags, user }
  await forget('user_session', 'tags', 'user_id')
  return {}
}
