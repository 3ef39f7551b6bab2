import { readFile } from 'node:fs/promises'
import { extname, join } from 'node:path'
import { after, before } from 'node:test'
import { serve } from '@hono/node-server'
import { type Browser, type BrowserContextOptions, chromium, type Page } from 'playwright-core'
import { server } from '../sandbox/server.ts'
import { resetWorld } from '../sandbox/world.ts'

const built = join(import.meta.dirname, '../dist/web')
const types: Record<string, string> = {
  '.html': 'text/html',
  '.js': 'text/javascript',
  '.mjs': 'text/javascript',
  '.css': 'text/css',
  '.png': 'image/png',
  '.ttf': 'font/ttf',
  '.wasm': 'application/wasm',
}

/** The app's files and its API under one address, so that every file of journeys has a world of its own. */
async function answer(request: Request) {
  const { pathname } = new URL(request.url)
  if (/^\/(api|sandbox)\//.test(pathname)) return server.fetch(request)
  const file = extname(pathname) ? pathname : '/index.html'
  const bytes = await readFile(join(built, decodeURIComponent(file))).catch(() => undefined)
  return new Response(bytes, {
    status: bytes ? 200 : 404,
    headers: { 'content-type': types[extname(file)] ?? 'application/octet-stream' },
  })
}

let browser: Browser
let close: () => void
export let address = ''

before(async () => {
  browser = await chromium.launch({ executablePath: process.env.CHROMIUM ?? 'chromium' })
  await new Promise<void>((ready) => {
    const running = serve({ fetch: answer, port: 0 }, ({ port }) => {
      address = `http://localhost:${port}`
      ready()
    })
    close = () => running.close()
  })
})
after(async () => {
  await browser.close()
  close()
})

const phone: BrowserContextOptions = {
  viewport: { width: 390, height: 844 },
  hasTouch: true,
  locale: 'en-US',
}

/** Opens the app on a new phone with a fresh world behind it. */
export async function openApp(options: BrowserContextOptions & { path?: string } = {}): Promise<Page> {
  resetWorld()
  const context = await browser.newContext({ ...phone, ...options })
  context.setDefaultTimeout(10_000)
  const page = await context.newPage()
  await page.goto(address + (options.path ?? '/'))
  return page
}

interface Logged {
  method: string
  path: string
  headers: Record<string, string>
  body: any
}

/** The requests that the server has got, in their order; only those for one endpoint when it is named. */
export async function requests(path = ''): Promise<Logged[]> {
  const log: Logged[] = await (await fetch(`${address}/sandbox/log`)).json()
  return log.filter((each) => each.path.endsWith(path))
}

/** Tells the server what to answer next instead of its own answer. */
export const order = (...orders: object[]) =>
  fetch(`${address}/sandbox/order`, { method: 'POST', body: JSON.stringify(orders) })
