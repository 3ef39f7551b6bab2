import { server } from '../sandbox/server.ts'
import { signedInSession } from '../sandbox/sessions.ts'

export { answerWith } from '../sandbox/connect.ts'
export { letGo, writeLoosely } from '../sandbox/control.ts'

export interface Start {
  /** Who is signed in already ('ayu', 'bima' …); the account gets the language of `locale`. */
  as?: string
  /** Whether the app has been used before, and skips what it shows and asks at its first start. */
  isUsed?: boolean
  locale?: string
}

/** What the app has stored on the phone: its slices, and the secrets in secure storage. */
export function memoryOf({ as, isUsed = true, locale }: Start) {
  if (!isUsed) return { slices: {}, secrets: {} }
  const today = new Date().toISOString().slice(0, 10)
  const slice = (state: object) => JSON.stringify({ version: 0, state })
  const slices = {
    'slice:authentication': slice({ onDashboard: false, onActiveLocation: false, isLogin: !!as }),
    'slice:home': slice({ showBanner: false }),
    'slice:suit': slice({ mood: { mood_id: 1, name: 'Happy' }, create_at: `${today}, 08:00` }),
  }
  if (!as) return { slices, secrets: {} }
  const { account, session } = signedInSession(as)
  const { token_code, refresh_token, device_id } = session
  account.language = locale?.startsWith('id') ? 'id' : 'en'
  return {
    slices: { ...slices, 'slice:profile': slice({ appLanguage: account.language }) },
    secrets: {
      user_session: JSON.stringify({ token_code, refresh_token }),
      user_id: JSON.stringify({ user_id: account.user_id }),
      tags: JSON.stringify({ tags: account.phone_number }),
    },
    device_id,
  }
}

/** The same as entries of a browser's `localStorage`. */
export function storageOf(start: Start): Record<string, string> {
  const { slices, secrets, device_id } = memoryOf(start)
  const secure = Object.entries(secrets).map(([key, text]) => [`secure.${key}`, text])
  return { ...slices, ...Object.fromEntries(secure), ...(device_id && { 'device.id': device_id }) }
}

interface Logged {
  method: string
  path: string
  query: Record<string, string>
  headers: Record<string, string>
  body: any
}

/** Calls `look` again and again until it finds something; a busy machine may take long. */
export async function until<T>(what: string, look: () => Promise<T | false | undefined>): Promise<T> {
  for (const end = Date.now() + 30_000; ; ) {
    const found = await look()
    if (found) return found
    if (Date.now() > end) throw new Error(`Waited in vain for ${what}`)
    await new Promise((done) => setTimeout(done, 100))
  }
}

/**
 * The requests that the server has got, in their order; only those for one endpoint when it is named. Waits until
 * there are as many as expected, and fails when they don't come.
 */
export const requests = (path = '', expected = 0) =>
  until(`${expected} requests for "${path}"`, async () => {
    const log: Logged[] = await (await server.request('/sandbox/log')).json()
    const found = log.filter((each) => each.path.endsWith(path))
    return found.length >= expected && found
  })
