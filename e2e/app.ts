import { join } from 'node:path'
import { after, afterEach, before, type TestContext } from 'node:test'
import { type Browser, type BrowserContextOptions, chromium, type Page } from 'playwright-core'
import type { PlannedAnswer } from '../sandbox/control.ts'
import { resetWorld } from '../sandbox/world.ts'
import type { RouteKey } from '../src/navigation/name.ts'
import { name } from '../src/navigation/name.ts'
import { serveApp } from './serve.ts'
import { answerWith, type Start, storageOf } from './world.ts'

export { answerWith, letGo, requests, until, writeLoosely } from './world.ts'

let browser: Browser
let close: () => void
let address = ''

before(async () => {
  browser = await chromium.launch({ executablePath: process.env.CHROMIUM ?? 'chromium' })
  // Each test file has a server of its own, with its own data.
  const app = await serveApp(join(import.meta.dirname, '../dist/web'))
  address = app.address
  close = app.close
})
after(async () => {
  await browser.close()
  close()
})

/** Saves a screenshot of each phone when a journey has failed. */
afterEach(async (journey) => {
  const { name, passed } = journey as TestContext
  for (const [i, context] of browser.contexts().entries()) {
    const [page] = context.pages()
    const path = `dist/failed/${name.replace(/\W+/g, '-')}${i ? `-${i + 1}` : ''}.png`
    if (!passed) await page?.screenshot({ path }).catch(() => {})
    await context.close()
  }
})

const phone: BrowserContextOptions = {
  viewport: { width: 390, height: 844 },
  hasTouch: true,
  locale: 'en-US',
}

interface Options extends Start, Omit<BrowserContextOptions, keyof Start> {
  path?: string
  /** Answers that the server gives from the start instead of its own, see `answerWith`. */
  answers?: PlannedAnswer[]
  /** The server's data, for the phone of a second person. */
  keepsData?: boolean
}

/** Opens the app on a new phone, with fresh data on the server. */
export async function openApp({
  path = '/',
  answers = [],
  as,
  isUsed,
  keepsData,
  ...options
}: Options = {}): Promise<Page> {
  if (!keepsData) resetWorld()
  await answerWith(...answers)
  const context = await browser.newContext({ ...phone, ...options })
  context.setDefaultTimeout(30_000)
  await context.addInitScript(
    (kept: Record<string, string>) => {
      // Only before the first start: a reload keeps what the app has stored.
      if (!localStorage.length) for (const key in kept) localStorage.setItem(key, kept[key]!)
    },
    storageOf({ as, isUsed, locale: options.locale }),
  )
  const page = await context.newPage()
  await page.goto(address + path)
  return page
}

/** Calls a function of `window.device`, or reads one of its values: it controls the phone and the app. */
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

/** Waits until the page has stopped changing. */
const settled = (page: Page) =>
  page.evaluate(async () => {
    for (let last = '', same = 0; same < 5; ) {
      await new Promise((done) => setTimeout(done, 100))
      const now = document.body.innerHTML
      same = now === last ? same + 1 : 0
      last = now
    }
  })

/** Opens a screen directly, with what its line in `table.ts` says. */
export async function visit(page: Page, route: RouteKey, params?: object, before?: object) {
  await device(page, 'go', name.HOME)
  if (before) await device(page, 'dispatch', before)
  if (before) await settled(page)
  await device(page, 'go', name[route], params)
  await settled(page)
}

/** Matches the whole text, in capitals or not. */
const whole = (text: string) => new RegExp(`^${text.replace(/[()+?]/g, '\\$&')}$`, 'i')

export const press = (page: Page, name: string | RegExp) =>
  page
    .getByRole('button', { name: typeof name === 'string' ? whole(name) : name })
    .last()
    .click()
/** As an impatient thumb does. Playwright's own double click spares what has just come under it. */
export async function pressTwice(page: Page, name: string) {
  const button = page.getByRole('button', { name, exact: true })
  await button.scrollIntoViewIfNeeded()
  await page.getByTestId('tap-shield').first().waitFor({ state: 'detached' })
  const { x, y, width, height } = (await button.boundingBox())!
  for (const _ of [1, 2]) await page.mouse.click(x + width / 2, y + height / 2)
}
/** A field with the focus has no placeholder, but keeps its label. */
export const type = (page: Page, field: string, text: string) =>
  page
    .getByPlaceholder(whole(field))
    .or(page.getByLabel(whole(field)))
    .and(page.locator('input, textarea'))
    .filter({ visible: true })
    .last()
    .fill(text)
export const see = (page: Page, text: string | RegExp) => page.getByText(text).last().waitFor()
export const seesNot = (page: Page, text: string | RegExp) =>
  page.getByText(text).last().waitFor({ state: 'hidden' })
export const tab = (page: Page, name: string) => page.getByRole('tab', { name })
export const scrollingEnds = (page: Page) =>
  page.evaluate(async () => {
    const positions = () => [...document.querySelectorAll('*')].map((box) => box.scrollTop).join()
    let before = ''
    for (let look = 0; look < 200 && before !== positions(); look++) {
      before = positions()
      for (let frame = 0; frame < 4; frame++) await new Promise(requestAnimationFrame)
    }
  })
/** Turns the wheel over the middle of the page, step by step, until something is there. */
export async function scroll(page: Page, by: number, isThere: () => Promise<boolean>) {
  await page.mouse.move(200, 500)
  for (let step = 0; !(await isThere()); step++) {
    if (step === 200) throw new Error('Scrolled in vain')
    await page.mouse.wheel(0, by)
    await scrollingEnds(page)
  }
}
/** Closes the banner that covers the home of a new or signed-out user. */
export async function closeBanner(page: Page, close = () => press(page, /^(Close|Tutup)$/)) {
  await close()
  // Only once this is stored does the banner stay closed after a restart.
  await page.waitForFunction(() => localStorage['slice:home']?.includes('"showBanner":false'))
}
/** Presses the last ticket that can still be booked. */
export const chooseTicket = (page: Page, choose = 'Select') =>
  page
    .getByRole('button', { name: new RegExp(`^${choose} .*:\\d\\d`), disabled: false })
    .last()
    .click()
export const openProfile = (page: Page) => tab(page, 'Profile').click()
