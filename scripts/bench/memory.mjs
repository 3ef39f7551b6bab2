import { name } from '../../src/navigation/name.ts'
import { openHome } from './phone.mjs'

const screens = [
  ['an experience', 'ayu', name.DOVUZEZEZ_DETAIL_EXPERIENCE, { experience_id: 101 }],
  ['a destination', 'ayu', name.DETAIL_SUIT, { place_id: 1001 }],
  ['search results', 'ayu', name.EXPERIENCE_HOME_SEARCH, { popular: 1 }],
  ['a map', 'ayu', name.ADD_PIN_POINT, { address: 'Pura Tanah Lot' }],
  ['the tickets', 'ayu', name.MYTICKET_LIST, { statusCode: 'all', statusText: 'All status' }],
  ['a ticket', 'ayu', name.TICKET_DETAIL, { bookingId: 7001 }],
  ['the business dashboard', 'bima', name.MANAGE_BUSINESS],
  ['an order', 'bima', name.ORDER_DETAIL, { orderId: 7003 }],
  ['the editor', 'bima', name.DETAIL_EXPERIENCE, { screen: 'edit', experienceId: 402 }],
]

const visit = (page, route, params, times) =>
  page.evaluate(
    async ([screen, given, home, rounds]) => {
      const rest = (time) => new Promise((done) => setTimeout(done, time))
      const size = () => document.querySelectorAll('*').length
      const before = size()
      let most = 0
      for (let i = 0; i < rounds; i++) {
        window.device.go(screen, given)
        await rest(250)
        most = Math.max(most, size())
        window.device.go(home)
        await rest(150)
      }
      await rest(1000)
      if (most <= before) throw new Error(`${screen} has not opened`)
    },
    [route, params, name.HOME, times],
  )

async function measure(page, session) {
  // Chromium keeps the element that was resized last, and its whole screen with it: let that be the home.
  for (const height of [843, 844]) {
    await page.setViewportSize({ width: 390, height })
    await page.waitForTimeout(200)
  }
  // Some objects can be collected only after others that refer to them.
  for (let i = 0; i < 3; i++) await session.send('HeapProfiler.collectGarbage')
  const { usedSize } = await session.send('Runtime.getHeapUsage')
  const { nodes } = await session.send('Memory.getDOMCounters')
  return { heap: usedSize, nodes }
}

/**
 * How much memory fifty visits to each of the heavier screens leave behind: the share by which the heap has
 * grown, and DOM nodes. The browser must not compile (`--jitless`): its machine code would grow in the same
 * heap.
 */
export async function* leftBehind(browser, address) {
  for (const [label, as, route, params] of screens) {
    const page = await openHome(browser, address, { as, slowness: 1 })
    const session = await page.context().newCDPSession(page)
    await visit(page, route, params, 10)
    const before = await measure(page, session)
    await visit(page, route, params, 50)
    const after = await measure(page, session)
    yield { label, heap: after.heap / before.heap - 1, nodes: after.nodes - before.nodes }
    await page.context().close()
  }
}
