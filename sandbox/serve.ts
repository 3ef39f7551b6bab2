import { readFile } from 'node:fs/promises'
import type { Server } from 'node:http'
import { join, sep } from 'node:path'
import { serve } from '@hono/node-server'

/** Reads a file of the folder. Paths that lead out of the folder give nothing. */
export async function readInside(folder: string, path: string) {
  const full = join(folder, path)
  return full.startsWith(folder + sep) ? readFile(full).catch(() => undefined) : undefined
}

/** Answers requests of this machine; with the setting LAN also those of phones in the same network. */
export const listen = (fetch: (request: Request) => Response | Promise<Response>, port = 0) =>
  new Promise<{ address: string; close(): void }>((ready) => {
    const hostname = process.env.LAN ? '0.0.0.0' : '127.0.0.1'
    const running = serve({ fetch, port, hostname }, (info) =>
      ready({
        address: `http://localhost:${info.port}`,
        close() {
          running.close()
          running.closeAllConnections()
        },
      }),
    ) as Server
    // The server closes no idle connections: it could close one just as a request arrives on it.
    running.keepAliveTimeout = 0
  })
