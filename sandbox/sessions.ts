import { randomUUID } from 'node:crypto'
import { type Account, accounts, findAccount } from './accounts.ts'
import { Refusal } from './refusal.ts'
import { seeded } from './world.ts'

interface Pair {
  token_code: string
  refresh_token: string
}

/** The session of one installation; a sign-in links an account to it. */
export interface Session extends Pair {
  device_id: string
  /** The tokens before the last renewal. */
  former?: Pair
  user_id?: number
  /** Confirmed with a code. It allows a new password for its account. */
  verifiedPhone?: string
  /** The action for which the last code was confirmed, until it is done. */
  confirmedAction?: string
  /** The phone number that this code was sent to. */
  confirmedPhone?: string
  position?: { lat: number; lng: number }
}

const state = seeded(() => ({ sessions: [] as Session[] }))

export function openSession(device_id: string) {
  const linked = state.sessions.findLast((each) => each.device_id === device_id)?.user_id
  const session: Session = {
    token_code: randomUUID(),
    refresh_token: randomUUID(),
    device_id,
    user_id: linked,
  }
  state.sessions.push(session)
  return session
}

/** Opens a session in which an account is signed in already, for tests that begin there. */
export function signedInSession(username: string) {
  const account = findAccount(username)
  if (!account) throw new Error(`No account is called ${username}`)
  return { account, session: Object.assign(openSession(randomUUID()), { user_id: account.user_id }) }
}

/** Gives a session new tokens. The old ones bring them once more, in case the first answer was lost. */
export function renewSession(token_code: string, refresh_token: string) {
  const isGiven = (pair?: Pair) => pair?.token_code === token_code && pair.refresh_token === refresh_token
  const session = state.sessions.find((each) => isGiven(each) || isGiven(each.former))
  if (!session) throw new Refusal(400, 455, 'The refresh token has expired')
  if (isGiven(session.former)) return session
  const former = { token_code, refresh_token }
  return Object.assign(session, { former, token_code: randomUUID(), refresh_token: randomUUID() })
}

export function findSession(token: string | undefined) {
  const session = state.sessions.find((each) => each.token_code === token)
  if (!session) throw new Refusal(400, 101, 'The token is not valid')
  return session
}

/** The account that is signed in. A deleted one counts as signed out. */
export const accountOf = ({ user_id }: Session): Account | undefined =>
  accounts.list.find((each) => each.user_id === user_id && each.status !== 'Deleted')
