import { bookings } from '../../sandbox/booking/bookings.ts'
import { name } from '../../src/navigation/name.ts'
import { openHome } from './phone.mjs'

const citra = 3

/** Scrolls through the list, so that each of its rows has been on the screen, and rests in its middle. */
const scrollThrough = (page) =>
  page.evaluate(async () => {
    const frame = () => new Promise(requestAnimationFrame)
    const isList = ({ scrollHeight, clientHeight }) => clientHeight > 400 && scrollHeight > 2 * clientHeight
    const list = [...document.querySelectorAll('div')].findLast(isList)
    for (let y = 0; y < list.scrollHeight; y += 600) {
      list.scrollTop = y
      await frame()
    }
    list.scrollTop = list.scrollHeight / 2
    await frame()
  })

/** Milliseconds of processor time to open a screen above a list of `count` tickets and to close it again. */
export async function coverAndReturn(browser, address, count) {
  const own = bookings().filter(({ user_id }) => user_id === citra)
  const first = Math.max(...bookings().map(({ booking_id }) => booking_id)) + 1
  const more = Array.from({ length: count - own.length }, (_, i) => ({
    ...own[i % own.length],
    booking_id: first + i,
  }))
  bookings().push(...more)

  const page = await openHome(browser, address, { as: 'citra', slowness: 1 })
  // The server sends all tickets in one page, so that the list is long from the beginning.
  await page.route('**/booking/dovuzezez/list*', (route) =>
    route.continue({
      url: route
        .request()
        .url()
        .replace(/limit=\d+/, `limit=${count}`),
    }),
  )
  const go = (...target) => page.evaluate(([screen, params]) => window.device.go(screen, params), target)
  await go(name.MYTICKET_LIST, { statusCode: 'all', statusText: 'All status' })
  await page.waitForTimeout(2000)
  await scrollThrough(page)

  const session = await page.context().newCDPSession(page)
  await session.send('Performance.enable')
  const busy = async () => {
    await page.waitForTimeout(1000)
    const { metrics } = await session.send('Performance.getMetrics')
    return metrics.find((each) => each.name === 'TaskDuration').value * 1000
  }
  const times = []
  for (let i = 0; i < 5; i++) {
    const before = await busy()
    await go(name.PROFILE_LANGUAGES)
    await page.waitForTimeout(500)
    await page.goBack()
    times.push((await busy()) - before)
  }
  await page.context().close()
  bookings().length -= more.length
  return times
}
