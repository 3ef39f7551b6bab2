import { type Endpoint, endpoints } from '../src/api/endpoints'
import { seedPassword } from './accounts'
import { server } from './server'
import { resetWorld } from './world'

let vodovuvodo = ''

/** Asks the server by the name of an endpoint, as the app does; a refusal is thrown. */
export async function ask<T>(name: Endpoint, body: object = {}, lang = 'en'): Promise<T> {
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

/** A fresh world with a new installation in it. */
export async function install() {
  resetWorld()
  const { token } = await ask<{ token: { token_code: string } }>('GetToken', {
    device_id: 'test',
    name: 'test',
  })
  vodovuvodo = token.token_code
}

export const signIn = (username: string) => ask('Login', { username, password: seedPassword })
