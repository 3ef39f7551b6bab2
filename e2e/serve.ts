import { extname } from 'node:path'
import { listen, readInside } from '../sandbox/serve.ts'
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
export const serveApp = (folder: string) =>
  listen(async (request) => {
    const { pathname } = new URL(request.url)
    if (/^\/(api|sandbox)\//.test(pathname)) return server.fetch(request)
    const file = extname(pathname) ? pathname : '/index.html'
    const bytes = await readInside(folder, decodeURI(file))
    return new Response(bytes, {
      status: bytes ? 200 : 404,
      headers: { 'content-type': types[extname(file)] ?? 'application/octet-stream' },
    })
  })
