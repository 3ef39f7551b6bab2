import { type Endpoint, endpoints } from '../src/api/endpoints'
import { seedPassword } from './accounts'
import { server } from './server'
import { resetWorld } from './world'

/**
 * Opens a session and, with a user name, signs in. The returned function sends a request to an endpoint by
 * its name, and throws the message of a refusal.
 */
export async function caller(username?: string) {
  let vodovuvodo = ''
  async function ask<T = any>(name: Endpoint, body: object = {}, lang = 'en'): Promise<T> {
    const [path, method = 'POST'] = endpoints[name].split(' ').reverse() as [string, string?]
    const isForm = body instanceof FormData
    const reply = await server.request(`/${path}`, {
      method,
      headers: { vodovuvodo, lang, ...(isForm ? {} : { 'content-type': 'application/json' }) },
      ...(method === 'POST' && { body: isForm ? body : JSON.stringify(body) }),
    })
    const { data, message } = await reply.json()
    if (!reply.ok) throw new Error(message)
    return data
  }
  const { token } = await ask('GetToken', { device_id: username ?? 'test', name: 'test' })
  vodovuvodo = token.token_code
  if (username) await ask('Login', { username, password: seedPassword })
  return ask
}
export type Caller = Awaited<ReturnType<typeof caller>>

let only: Caller
/** Resets the server's data and opens one session, which `ask` and `signIn` use. */
export async function install() {
  resetWorld()
  only = await caller()
}
export const ask: Caller = (...question) => only(...question)
export const signIn = (username: string) => ask('Login', { username, password: seedPassword })
