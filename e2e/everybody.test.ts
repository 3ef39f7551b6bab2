/**
 * Checks that everybody can use every screen, also enlarged to 150%. `npm test everybody` runs only this
 * file, and says for each fault which element has it and how to mend it. With SHOTS=folder it saves a picture
 * of every screen.
 */
import assert from 'node:assert/strict'
import { createRequire } from 'node:module'
import { test } from 'node:test'
import type { Page } from 'playwright-core'
import { name } from '../src/navigation/name.ts'
import { answerWith, device, openApp, see, seesNot, tab, visit } from './app.ts'
import { routes, screens } from './screens.ts'
import { table } from './table.ts'

test('every screen of the app stands in the table', () => {
  const opened = table.map(([route]) => routes[route]?.screen)
  const missing = Object.values(routes)
    .map(({ screen }) => screen)
    .filter((screen) => screens.includes(screen) && !opened.includes(screen))
  assert.deepEqual(missing, [])
})

const axe = createRequire(import.meta.url).resolve('axe-core')

/** Faults that keep people from using a screen. Contrasts don't count: the design sets the colours. */
const faultsOf = (page: Page): Promise<string[]> =>
  page.evaluate(async () => {
    // The page still holds the screens below the open one, hidden from everybody.
    const { violations } = await (window as any).axe.run(
      { exclude: ['[aria-hidden=true]'] },
      {
        resultTypes: ['violations'],
        preload: false,
        rules: { 'color-contrast': { enabled: false } },
      },
    )
    return violations
      .filter(({ impact }: any) => impact === 'serious' || impact === 'critical')
      .flatMap(({ id, nodes }: any) =>
        nodes.map(({ html, failureSummary }: any) => `${id}: ${html}\n${failureSummary}`),
      )
  })

/** Prices and texts of buttons that are partly cut off. */
const cutOff = (page: Page): Promise<string[]> =>
  page.evaluate(() => {
    const isCut = (text: Element) => {
      const range = document.createRange()
      range.selectNodeContents(text)
      const words = range.getBoundingClientRect()
      for (let box: Element | null = text; box; box = box.parentElement) {
        const { overflowX, overflowY } = getComputedStyle(box)
        if (/auto|scroll/.test(overflowX + overflowY)) return false
        const { left, right, top, bottom } = box.getBoundingClientRect()
        const isOut =
          words.left < left - 2 || words.right > right + 2 || words.top < top - 4 || words.bottom > bottom + 4
        if (overflowX === 'hidden' && isOut) return true
      }
      return false
    }
    const mustBeWhole = (text: Element) => {
      const button = text.closest('button, [role=button], [role=tab], [role=radio]')
      // Texts that may take two lines or more are names, and a long name may end in dots.
      const isName = Number(getComputedStyle(text).webkitLineClamp) > 1
      return /Rp ?\d/.test(text.textContent) || (!isName && button && button.textContent.length < 40)
    }
    return [...document.querySelectorAll('div[dir=auto], span')]
      .filter(
        (text) => text.checkVisibility({ visibilityProperty: true }) && mustBeWhole(text) && isCut(text),
      )
      .map((text) => `cuts off "${text.textContent}"`)
  })

/** Dialogs that cover the screen: mostly errors, because its line in the table has wrong parameters. */
const covers = (page: Page) => page.locator('[role=alertdialog], [role=dialog]').allInnerTexts()

for (const person of new Set(table.map(([, , as]) => as)))
  test(`${person ?? 'a guest'} meets no serious fault on any screen`, async () => {
    const page = await openApp({ as: person, viewport: { width: 260, height: 563 }, deviceScaleFactor: 1.5 })
    await page.getByRole('tab').first().waitFor()
    await page.addScriptTag({ path: axe })
    const faults: string[] = []
    for (const [route, params, , before] of table.filter(([, , as]) => as === person)) {
      await visit(page, route, params, before)
      if (process.env.SHOTS) await page.screenshot({ path: `${process.env.SHOTS}/${route}.png` })
      const found = [
        await faultsOf(page),
        await cutOff(page),
        routes[route]?.screen.startsWith('Modal') ? [] : await covers(page),
      ]
      faults.push(...found.flat().map((fault) => `${route} ${fault}`))
    }
    assert.deepEqual(faults, [])
  })

test('with the keys alone: the header first, then what it searches, and back to where one was', async () => {
  const page = await openApp()
  await page
    .getByRole('button', { name: /Blend Your Own/ })
    .first()
    .waitFor()
  const focus = () => page.evaluate(() => document.activeElement?.textContent)
  const search = 'Try searching for “Cooking class”'
  await page.keyboard.press('Tab')
  assert.equal(await focus(), search)
  await page.keyboard.press('Enter')
  await page.getByRole('button', { name: 'Bali' }).waitFor()
  for (let i = 0; i < 5 && (await focus()) !== 'Bali'; i++) await page.keyboard.press('Tab')
  await page.keyboard.press('Enter')
  await see(page, /Bali/)
  await page.getByRole('button', { name: /Ubud/ }).first().waitFor()
  await page.goBack()
  await page.waitForFunction((text) => document.activeElement?.textContent === text, search)
})

test('with the keys alone: a long list from its top to its end, and nothing of the tab beneath', async () => {
  const page = await openApp({ as: 'bima' })
  await see(page, 'Top Category')
  await tab(page, 'Wishlist').click()
  await seesNot(page, 'Top Category')

  await device(page, 'go', name.ORDER_LIST, { statusCode: 'complete_payment', statusText: 'Waiting' })
  await page.getByRole('button', { name: 'Confirm' }).first().waitFor()
  const orders = new Map<string, number>()
  for (let isPast = false; !isPast; ) {
    await page.keyboard.press('Tab')
    await page.waitForTimeout(150)
    const [order, top] = await page.evaluate(() => {
      const card = document.activeElement!.closest('[role=group]')
      const cell = card?.closest<HTMLElement>('[style*=absolute]')
      return [card?.getAttribute('aria-label'), Number.parseFloat(cell?.style.top ?? '')] as const
    })
    if (order) orders.set(order, top)
    else isPast = orders.size > 0
  }
  const tops = [...orders.values()]
  assert.ok(tops.length > 10)
  assert.deepEqual(
    tops,
    [...tops].sort((a, b) => a - b),
  )
})

test('with the keys alone: a link in a question, and on where a button has gone away', async () => {
  const page = await openApp({ as: 'ayu' })
  await tab(page, 'My Ticket').waitFor()
  await device(page, 'go', name.MYTICKET_LIST, { statusCode: 'confirmed', statusText: 'Paid' })
  await page.getByRole('button', { name: 'Cancel purchase' }).first().press('Enter')
  await page.getByRole('link', { name: 'cancellation policy' }).press('Enter')
  await see(page, /^Full refund/)
  await page.keyboard.press('Escape')

  await device(page, 'go', name.ADD_POPULAR_HOURS, {})
  await page.getByRole('button', { name: 'Add opening hour' }).press('Enter')
  await page.getByRole('button', { name: 'Monday' }).waitFor()
  await page.keyboard.press('Tab')
  await page.waitForFunction(() => document.activeElement?.ariaLabel === 'Monday')
})

test('with the keys alone: what one is at can be seen, and stays the same in another language', async () => {
  const page = await openApp({ as: 'ayu', locale: 'en-US' })
  const at = (inSight: () => unknown) => page.waitForFunction(inSight)
  await page.getByRole('button', { name: /^Blend Your Own/ }).press('Tab')
  await page.keyboard.press('Tab')
  await at(() => document.activeElement!.getBoundingClientRect().right < innerWidth)

  await device(page, 'go', name.DETAIL_SUIT, { place_id: 1001 })
  await tab(page, 'Reviews').click()
  await page.getByRole('button', { name: 'Show More' }).last().press('Shift+Tab')
  const isAtBeginning = () => page.evaluate(() => document.activeElement!.textContent === 'Add Review')
  while (!(await isAtBeginning())) {
    await page.keyboard.press('Shift+Tab')
    // The tabs stick to the top and end at 115: what has the focus must lie below them.
    await at(() => document.activeElement!.getBoundingClientRect().top > 115)
  }

  await device(page, 'go', name.PROFILE_LANGUAGES)
  await page.getByRole('radio', { name: 'Indonesia' }).press('Enter')
  await page.getByRole('heading', { name: 'Bahasa' }).waitFor()
  await page.getByRole('radio', { name: /English/ }).press('Enter')
  await page.getByRole('heading', { name: 'Language' }).waitFor()
  await at(() => document.activeElement!.textContent!.startsWith('English'))
})

test('with the keys alone: back to a field that is refused, and past a code that has not come', async () => {
  const page = await openApp()
  await tab(page, 'Home').waitFor()
  await device(page, 'go', name.FORGOT_PASSWORD_STEP_1, { from: 'resetPassword' })
  const phone = page.getByRole('textbox', { name: 'Enter phone number' })
  await phone.fill('0812')
  await phone.press('Enter')
  await see(page, 'Phone number not valid')
  await page.waitForTimeout(100)
  await page.keyboard.press('Control+A')
  await page.keyboard.type('81234567801')
  await answerWith({ code: 500, message: 'Too busy' })
  await page.keyboard.press('Enter')
  await see(page, 'Too busy')
  await page.keyboard.press('Escape')
  await page.waitForFunction(() => document.activeElement?.matches('h1'))
  await phone.press('Enter')
  await page.waitForFunction(() => document.activeElement?.ariaLabel === 'Verification 1/4')
  await page.keyboard.press('Tab')
  assert.equal(await page.evaluate(() => document.activeElement?.textContent), 'Next')
})
