import { secureStore } from '@/platform/secureStore'
import type { SessionToken } from './records'

/** What the device keeps in its secure storage: the session of the installation, and traces of whom it belongs to. */
interface Stored {
  user_session: Pick<SessionToken, 'token_code' | 'refresh_token'>
  tags: { tags?: string }
  user_id: { user_id: number | string }
}

/** The storage may refuse; what it should hold then lasts until the app is closed. */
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

/** All windows of a browser share one session: tells what another one has kept of it. */
export const follow = <Key extends keyof Stored>(key: Key, take: (value: Stored[Key]) => void) =>
  secureStore.watch?.(key, (text) => take(JSON.parse(text)))

/** What was kept. Traces of a user whom the app does not know void the session: the server may still know them by it. */
export async function readStored(isLogin: boolean) {
  const [session, tags, user] = await Promise.all([read('user_session'), read('tags'), read('user_id')])
  if (isLogin || !(tags || user)) return { session, tags, user }
  await forget('user_session', 'tags', 'user_id')
  return {}
}
