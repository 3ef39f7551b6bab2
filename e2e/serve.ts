import { readFile } from 'node:fs/promises'
import type { Server } from 'node:http'
import { extname, join } from 'node:path'
import { serve } from '@hono/node-server'
import { server } from '../sandbox/server.ts'

const types: Record<string, string> = {
  '.html': 'text/html',
  '.js': 'text/javascript',
  '.mjs': 'text/javascript',
  '.css': 'text/css',
  '.png': 'image/png',
  '.ttf': 'font/ttf',
  '.wasm': 'application/wasm',
}

/** Serves a built app and its API under one address. */
export function serveApp(folder: string) {
  async function answer(request: Request) {
    const { pathname } = new URL(request.url)
    if (/^\/(api|sandbox)\//.test(pathname)) return server.fetch(request)
    const file = extname(pathname) ? pathname : '/index.html'
    const bytes = await readFile(join(folder, decodeURIComponent(file))).catch(() => undefined)
    return new Response(bytes, {
      status: bytes ? 200 : 404,
      headers: { 'content-type': types[extname(file)] ?? 'application/octet-stream' },
    })
  }
  return new Promise<{ address: string; close(): void }>((ready) => {
    const running = serve({ fetch: answer, port: 0 }, ({ port }) =>
      ready({
        address: `http://localhost:${port}`,
        close() {
          running.close()
          ;(running as Server).closeAllConnections()
        },
      }),
    )
  })
}
