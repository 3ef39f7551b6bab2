import { server } from './server.ts'
import { resetWorld } from './world.ts'

/** Lets a test's requests reach a fresh world. */
export function connect() {
  resetWorld()
  globalThis.fetch = ((url: string, init: RequestInit) => server.request(url, init)) as typeof fetch
}
