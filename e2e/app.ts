import { join } from 'node:path'
import { after, afterEach, before, type TestContext } from 'node:test'
import { type Browser, type BrowserContextOptions, chromium, type Page } from 'playwright-core'
import { signedInSession } from '../sandbox/sessions.ts'
import { resetWorld } from '../sandbox/world.ts'
import { serveApp } from './serve.ts'

let browser: Browser
let close: () => void
let address = ''

before(async () => {
  browser = await chromium.launch({ executablePath: process.env.CHROMIUM ?? 'chromium' })
  // Every file of journeys has a server, and so a world, of its own.
  const app = await serveApp(join(import.meta.dirname, '../dist/web'))
  address = app.address
  close = app.close
})
after(async () => {
  await browser.close()
  close()
})

/** What a failed journey ended with is kept as a picture. */
afterEach(async (journey) => {
  const { name, passed } = journey as TestContext
  for (const context of browser.contexts()) {
    const [page] = context.pages()
    const path = `dist/failed/${name.replace(/\W+/g, '-')}.png`
    if (!passed) await page?.screenshot({ path }).catch(() => {})
    await context.close()
  }
})

const phone: BrowserContextOptions = {
  viewport: { width: 390, height: 844 },
  hasTouch: true,
  locale: 'en-US',
}

interface Options extends BrowserContextOptions {
  path?: string
  /** Who has signed in already ('ayu', 'bima' …): a member who reads the language of the journey. */
  as?: string
  /** A phone on which the introduction and the mood choice are done. */
  isUsed?: boolean
  /** What the server answers from the start, see `order`. */
  orders?: object[]
}

/** What the app remembers of its earlier uses. */
function memory({ as, locale }: Options) {
  const today = new Date().toISOString().slice(0, 10)
  const slice = (state: object) => JSON.stringify({ version: 0, state })
  const installation = { onDashboard: false, onActiveLocation: true }
  const records = {
    'slice:authentication': slice({ ...installation, isLogin: !!as }),
    'slice:suit': slice({ mood: { mood_id: 1, name: 'Happy' }, create_at: `${today}, 08:00` }),
  }
  if (!as) return records
  const { account, session } = signedInSession(as)
  const { token_code, refresh_token, device_id } = session
  account.language = locale?.startsWith('id') ? 'id' : 'en'
  return {
    ...records,
    'slice:profile': slice({ appLanguage: account.language }),
    'device.id': device_id,
    'secure.user_session': JSON.stringify({ token_code, refresh_token }),
    'secure.user_id': JSON.stringify({ user_id: account.user_id }),
    'secure.tags': JSON.stringify({ tags: account.phone_number }),
  }
}

/** Opens the app on a new phone with a fresh world behind it. */
export async function openApp({
  path = '/',
  isUsed = true,
  orders,
  ...options
}: Options = {}): Promise<Page> {
  resetWorld()
  if (orders) await order(...orders)
  const { as, ...settings } = options
  const context = await browser.newContext({ ...phone, ...settings })
  context.setDefaultTimeout(30_000)
  if (isUsed)
    await context.addInitScript((records: Record<string, string>) => {
      // Only before the first start: what the app does to them stays.
      if (!localStorage.length) for (const key in records) localStorage.setItem(key, records[key]!)
    }, memory(options))
  const page = await context.newPage()
  await page.goto(address + path)
  return page
}

interface Logged {
  method: string
  path: string
  query: Record<string, string>
  headers: Record<string, string>
  body: any
}

/**
 * The requests that the server has got, in their order; only those for one endpoint when it is named. Waits until
 * there are as many as expected, and fails when they don't come.
 */
export async function requests(path = '', expected = 0): Promise<Logged[]> {
  for (const end = Date.now() + 30_000; ; ) {
    const log: Logged[] = await (await fetch(`${address}/sandbox/log`)).json()
    const found = log.filter((each) => each.path.endsWith(path))
    if (found.length >= expected) return found
    if (Date.now() > end) throw new Error(`${found.length} requests for "${path}" instead of ${expected}`)
    await new Promise((done) => setTimeout(done, 100))
  }
}

/** Tells the server what to answer next instead of its own answer. */
export const order = (...orders: object[]) =>
  fetch(`${address}/sandbox/order`, { method: 'POST', body: JSON.stringify(orders) })

/** The outside world and the app's inside, as `window.device` offers them. */
export const device = (page: Page, use: string, ...values: unknown[]) =>
  page.evaluate(
    ([path, args]) => {
      const steps = (path as string).split('.')
      const last = steps.pop()!
      const owner = steps.reduce((at: any, step) => at[step], (window as any).device)
      return typeof owner[last] === 'function' ? void owner[last](...(args as unknown[])) : owner[last]
    },
    [use, values] as const,
  )

/** The whole text, whatever its capitals. */
const whole = (text: string) => new RegExp(`^${text.replace(/[()+?]/g, '\\$&')}$`, 'i')

export const press = (page: Page, name: string | RegExp) =>
  page
    .getByRole('button', { name: typeof name === 'string' ? whole(name) : name })
    .last()
    .click()
/** A field with the focus has no placeholder, but keeps its label. */
export const type = (page: Page, field: string, text: string) =>
  page
    .getByPlaceholder(whole(field))
    .or(page.getByLabel(whole(field)))
    .filter({ visible: true })
    .last()
    .fill(text)
export const see = (page: Page, text: string | RegExp) => page.getByText(text).last().waitFor()
export const seesNot = (page: Page, text: string | RegExp) =>
  page.getByText(text).last().waitFor({ state: 'hidden' })
export const tab = (page: Page, name: string) => page.getByRole('tab', { name })
