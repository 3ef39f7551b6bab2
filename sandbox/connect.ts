import type { PlannedAnswer } from './control.ts'
import { server } from './server.ts'
import { resetWorld } from './world.ts'

/** Resets the server's data and sends a test's requests to it. */
export function connect() {
  resetWorld()
  globalThis.fetch = ((url: string, init: RequestInit) => server.request(url, init)) as typeof fetch
}

/** The requests for one endpoint, in their order. */
export async function log(path: string): Promise<any[]> {
  const all = await (await server.request('/sandbox/log')).json()
  return all.filter((each: { path: string }) => each.path.endsWith(path))
}

/** The bodies of the requests for one endpoint. */
export const asked = async (path: string) => (await log(path)).map(({ body }) => body)

/** Tells the server what to answer next instead of its own answer, or to hold that back until `letGo`. */
export const answerWith = (...answers: PlannedAnswer[]) =>
  server.request('/sandbox/order', { method: 'POST', body: JSON.stringify(answers) })
