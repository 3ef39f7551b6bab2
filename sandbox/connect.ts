import { server } from './server.ts'
import { resetWorld } from './world.ts'

/** Lets a test's requests reach a fresh world. */
export function connect() {
  resetWorld()
  globalThis.fetch = ((url: string, init: RequestInit) => server.request(url, init)) as typeof fetch
}

/** The requests for one endpoint, in their order. */
export async function log(path: string): Promise<any[]> {
  const all = await (await server.request('/sandbox/log')).json()
  return all.filter((each: { path: string }) => each.path.endsWith(path))
}

/** What was sent with them. */
export const asked = async (path: string) => (await log(path)).map(({ body }) => body)

/** Tells the server what to answer next instead of its own answer. */
export const order = (...orders: object[]) =>
  server.request('/sandbox/order', { method: 'POST', body: JSON.stringify(orders) })
