import { storageOf } from '../../e2e/world.ts'

/** Opens the page on a new phone with a slow processor, and with `kilobits` a second on a slow connection. */
export async function open(browser, address, { records = {}, slowness = 2, kilobits } = {}) {
  const context = await browser.newContext({ viewport: { width: 390, height: 844 }, hasTouch: true })
  const page = await context.newPage()
  const session = await context.newCDPSession(page)
  await session.send('Emulation.setCPUThrottlingRate', { rate: slowness })
  if (kilobits) {
    const throughput = kilobits * 125
    await session.send('Network.enable')
    await session.send('Network.emulateNetworkConditions', {
      offline: false,
      latency: 400,
      downloadThroughput: throughput,
      uploadThroughput: throughput,
    })
  }
  await context.addInitScript((kept) => Object.assign(localStorage, kept), records)
  await page.goto(address, { waitUntil: 'commit' })
  return page
}

/** The home of somebody who has used the app before, once everything that follows the start is loaded. */
export async function openHome(browser, address, { as, slowness } = {}) {
  const page = await open(browser, address, { records: storageOf({ as }), slowness })
  await page.getByRole('tab').first().waitFor()
  await page.waitForTimeout(3000)
  return page
}
