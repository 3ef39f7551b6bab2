// Prints the figures of the two bundled apps, "empty" and "app", in the folder that is given.
import { readFile } from 'node:fs/promises'
import { join } from 'node:path'
import { brotliCompressSync } from 'node:zlib'
import { chromium } from 'playwright-core'
import { serveApp } from '../../e2e/serve.ts'
import { findChromium } from '../tools.mjs'
import { droppedFrames } from './frames.mjs'
import { coverAndReturn } from './lists.mjs'
import { leftBehind } from './memory.mjs'
import { slowNetwork } from './network.mjs'
import { open, openHome } from './phone.mjs'

const cache = process.argv[2]
const rounds = 10

/** The compressed size of the scripts that the page loads at its start. */
async function weightAtStart(name) {
  const page = await readFile(join(cache, name, 'index.html'), 'utf8')
  const scripts = [...page.matchAll(/src="([^"]+\.js)"/g)].map(([, path]) => path)
  const sizes = await Promise.all(
    scripts.map(async (path) => brotliCompressSync(await readFile(join(cache, name, path))).length),
  )
  return sizes.reduce((sum, size) => sum + size, 0)
}

const browser = await chromium.launch({ executablePath: findChromium() })

/** Milliseconds from the request for the page until it shows a text. */
const textAfter = (page, text) =>
  page.evaluate(
    (wanted) =>
      new Promise((done) => {
        const look = () =>
          document.body?.textContent.includes(wanted) ? done(performance.now()) : requestAnimationFrame(look)
        look()
      }),
    text,
  )

/** Milliseconds from a tap until the frame that shows what it opens is drawn. */
const tapUntil = (page, label, text) =>
  page.evaluate(
    ([name, wanted]) =>
      new Promise((done) => {
        const target = [...document.querySelectorAll('[role=button]')].findLast(
          (each) => each.ariaLabel === name || each.textContent === name,
        )
        // A message that is sent while a frame is prepared arrives once the frame is drawn.
        const afterFrame = (next) => {
          const { port1, port2 } = new MessageChannel()
          port1.onmessage = next
          requestAnimationFrame(() => port2.postMessage(''))
        }
        // The tap follows right after a frame: the time until the next one is the same in every round.
        afterFrame(() => {
          const start = performance.now()
          const look = () =>
            document.body.textContent.includes(wanted) ? done(performance.now() - start) : afterFrame(look)
          target.click()
          afterFrame(look)
        })
      }),
    [label, text],
  )

const median = (values) => values.toSorted((a, b) => a - b)[Math.floor(values.length / 2)]
const addressOf = async (name) => (await serveApp(join(cache, name))).address
const addresses = { empty: await addressOf('empty'), app: await addressOf('app') }
const times = { first: { empty: [], app: [] }, tap: { empty: [], app: [] } }

async function firstScreen(name, text, slowness) {
  const page = await open(browser, addresses[name], { slowness })
  const time = await textAfter(page, text)
  await page.context().close()
  return time
}

async function emptyApp(slowness) {
  const needed = []
  for (let i = 0; i < 3; i++) needed.push(await firstScreen('empty', 'First', slowness))
  return median(needed)
}

/**
 * The app shows its splash screen for half a second on any machine. To compare as on a phone, the processor
 * is slowed down until the empty app needs 300 milliseconds.
 */
let slowness = 2
while ((await emptyApp(slowness)) < 300) slowness++

for (let round = 0; round < rounds; round++) {
  times.first.empty.push(await firstScreen('empty', 'First', slowness))
  times.first.app.push(await firstScreen('app', 'Brighten up your day', slowness))

  const empty = await open(browser, addresses.empty)
  await textAfter(empty, 'First')
  times.tap.empty.push(await tapUntil(empty, 'First', 'Second'))
  await empty.context().close()

  const home = await openHome(browser, addresses.app)
  await home.getByRole('tab', { name: 'Profile' }).click()
  await home.getByText('Log In').last().waitFor()
  await home.waitForTimeout(500)
  times.tap.app.push(await tapUntil(home, 'Log In', "Let's Start"))
  await home.context().close()
}

/** Microseconds that it takes to dispatch an action that no logic unit handles. */
async function dispatchCost() {
  const page = await openHome(browser, addresses.app, { slowness: 1 })
  const cost = await page.evaluate(() => {
    const times = 100_000
    const measure = () => {
      const start = performance.now()
      for (let i = 0; i < times; i++) window.device.dispatch({ type: 'LISTENER_NOBODY' })
      return ((performance.now() - start) * 1000) / times
    }
    measure()
    return measure()
  })
  await page.context().close()
  return cost
}

const line = (name, value, limit) => console.log(`${name.padEnd(58)}${value.padStart(28)}   at most ${limit}`)
const compare = (name, empty, app, unit, limit) =>
  line(name, `${app.toFixed(0)} / ${empty.toFixed(0)} ${unit} = ${(app / empty).toFixed(1)}`, limit)

const [emptySize, appSize] = await Promise.all(['empty', 'app'].map(weightAtStart))
console.log(`\nMedians of ${rounds} rounds, the app beside an empty one\n`)
compare('first screen with content', median(times.first.empty), median(times.first.app), 'ms', '3.1')
compare('JavaScript loaded at the start', emptySize / 1024, appSize / 1024, 'KB', '4')
compare(
  'a tap that opens a screen for the first time',
  median(times.tap.empty),
  median(times.tap.app),
  'ms',
  '5',
)
const percent = (part) => `${(part * 100).toFixed(1)}%`
for await (const { label, share } of droppedFrames(browser, addresses.app))
  line(`frames dropped while scrolling ${label}`, percent(share), '1%')
const [short, long] = [20, 1000]
compare(
  `another screen over ${long} tickets and back, beside ${short}`,
  median(await coverAndReturn(browser, addresses.app, short)),
  median(await coverAndReturn(browser, addresses.app, long)),
  'ms',
  '1.5',
)
const { card, experience } = await slowNetwork(browser, addresses.app)
line('first card of the home at 400 kbit/s', `${card.toFixed(1)} s`, '15 s')
line('an experience tapped then', `${experience.toFixed(1)} s`, '30 s')
line('an action that no logic unit wants', `${(await dispatchCost()).toFixed(2)} µs`, '5 µs')
await browser.close()

const slow = await chromium.launch({ executablePath: findChromium(), args: ['--js-flags=--jitless'] })
for await (const { label, heap, nodes } of leftBehind(slow, addresses.app))
  line(`memory that 50 visits to ${label} leave behind`, `${percent(heap)}, ${nodes} nodes`, '3%, 0 nodes')
await slow.close()
process.exit()
