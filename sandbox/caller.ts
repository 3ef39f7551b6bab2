import { type Endpoint, endpoints } from '../src/api/endpoints'
import { seedPassword } from './accounts'
import { server } from './server'
import { resetWorld } from './world'

/**
 * An installation of its own, on which an account may have signed in. It asks the server by the name of an endpoint, as
 * the app does; a refusal is thrown.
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
/** A fresh world with one new installation in it, which `ask` and `signIn` speak for. */
export async function install() {
  resetWorld()
  only = await caller()
}
export const ask: Caller = (...question) => only(...question)
export const signIn = (username: string) => ask('Login', { username, password: seedPassword })
