// Checks types, lints and runs every test; the last line counts them. Words after the command choose: "npm test profile"
// runs the unit tests and journeys whose names have the word, "npm test phone" the tests on stand-in phones.
import { mkdirSync, readFileSync, rmSync } from 'node:fs'
import { join } from 'node:path'
import { findChromium, findJourneys, install, isBundled, root, run } from './tools.mjs'

install()
const words = process.argv.slice(2)
const journeys = findJourneys(words)
const cache = join(root, 'node_modules', '.cache')
const jestReport = join(cache, 'jest.json')
mkdirSync(cache, { recursive: true })
rmSync(jestReport, { force: true })
await run('node scripts/prepare-web.mjs && node scripts/answers.mjs')

let passed = 0
let failed = 0

/** One check counts as one test, and shows its output only when it fails. */
async function check(name, command, env) {
  const { code, output } = await run(command, { quiet: true, env })
  console.log(`${code ? 'FAILED' : 'ok'}  ${name}`)
  if (code) console.log(output)
  if (code) failed++
  else passed++
  return !code
}

const checks = () => [
  check('types for the web', 'tsc -p tsconfig.json'),
  check('types for Android', 'tsc -p tsconfig.android.json'),
  check('types for iOS', 'tsc -p tsconfig.ios.json'),
  check('lint', 'biome check --error-on-warnings'),
]

/** Bundles the app for journeys and stand-in phones like a release, but without the phones' bytecode. */
function bundle() {
  const isPhone = (path) => path.startsWith('phone')
  const platforms = [
    ...(journeys.every(isPhone) ? [] : ['web']),
    ...(journeys.some(isPhone) ? ['android', 'ios'] : []),
  ]
  if (!platforms.length || (words.length && isBundled(platforms))) return true
  const chosen = platforms.map((platform) => `--platform ${platform}`).join(' ')
  return check(
    `the app for ${platforms.join(', ')}`,
    `expo export ${chosen} --no-bytecode --output-dir dist/web`,
    { CI: '1', EXPO_NO_TELEMETRY: '1', EXPO_PUBLIC_ONESIGNAL_APP_ID: 'test' },
  )
}

async function unitTests() {
  const chosen = words.length ? `--passWithNoTests "/(src|sandbox)/.*(${words.join('|')})"` : ''
  await run(`jest --ci --json --outputFile=${jestReport} ${chosen}`)
  try {
    const report = JSON.parse(readFileSync(jestReport, 'utf8'))
    passed += report.numPassedTests
    failed += report.numFailedTests + report.numRuntimeErrorTestSuites
  } catch {
    failed++
  }
}

async function runJourneys() {
  const chromium = findChromium()
  if (!chromium) {
    console.log('FAILED  The journeys need Chromium: install it, or name one in the setting CHROMIUM.')
    failed++
    return
  }
  const { output } = await run(
    `node --disable-warning=MODULE_TYPELESS_PACKAGE_JSON e2e/run.ts ${words.join(' ')}`,
    { quiet: true, env: { CHROMIUM: chromium } },
  )
  console.log(output)
  const count = (word) =>
    Number(output.match(new RegExp(`^journeys ${word}: (\\d+)$`, 'm'))?.[1] ?? Number.NaN)
  passed += count('passed') || 0
  failed += Number.isNaN(count('failed')) ? 1 : count('failed')
}

const [isReady] = await Promise.all([bundle(), ...(words.length ? [unitTests()] : checks())])
if (!words.length) await unitTests()
if (isReady && journeys.length) await runJourneys()

console.log(`\n${passed} passed, ${failed} failed`)
if (!passed && !failed) console.log(`Nothing to run has "${words.join('" or "')}" in its name.`)
process.exit(failed || !passed ? 1 : 0)
