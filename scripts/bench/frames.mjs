import { onSale } from '../../sandbox/experience/experiences.ts'
import { addCollection } from '../../sandbox/saved.ts'
import { name } from '../../src/navigation/name.ts'
import { openHome } from './phone.mjs'

const things = onSale().map(({ experience_id: id }) => ({ kind: 'experience_id', id }))
const collection_id = addCollection({ user_id: 1, name: 'Everything', things })

const lists = [
  ['the home', undefined, name.HOME],
  ['the tickets', 'citra', name.MYTICKET_LIST, { statusCode: 'all', statusText: 'All status' }],
  ['the destinations', 'ayu', name.MAIN, { screen: name.DESTINATION }],
  ['the wishlist', 'ayu', name.WISHLIST_BY_MY_COLLECTION, { collection_id }],
]

/** The times of all frames of the next four seconds. */
const frameTimes = (page) =>
  page.evaluate(
    () =>
      new Promise((done) => {
        const frames = []
        const start = performance.now()
        const next = (time) => {
          frames.push(time)
          if (time - start < 4000) requestAnimationFrame(next)
          else done(frames)
        }
        requestAnimationFrame(next)
      }),
  )

const hasScrolled = (page) =>
  page.evaluate(() => [...document.querySelectorAll('*')].some(({ scrollTop }) => scrollTop > 1000))

/** The share of frames that each list drops while it scrolls. */
export async function* droppedFrames(browser, address) {
  for (const [label, as, route, params] of lists) {
    const page = await openHome(browser, address, { as })
    await page.evaluate(([screen, given]) => window.device.go(screen, given), [route, params])
    await page.waitForTimeout(2000)
    const counted = frameTimes(page)
    await page.mouse.move(195, 500)
    for (let i = 0; i < 120; i++) {
      await page.mouse.wheel(0, 120)
      await page.waitForTimeout(30)
    }
    const frames = await counted
    if (!(await hasScrolled(page))) throw new Error(`${label} did not scroll`)
    const dropped = frames
      .slice(1)
      .reduce((sum, time, i) => sum + Math.max(0, Math.round((time - frames[i]) / 16.7) - 1), 0)
    yield { label, share: dropped / (frames.length + dropped) }
    await page.context().close()
  }
}
