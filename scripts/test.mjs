// Checks types, lints and runs every test; the last line counts them. Words after the command choose journeys.
import { mkdirSync, readFileSync, rmSync } from 'node:fs'
import { join } from 'node:path'
import { findChromium, install, root, run } from './tools.mjs'

install()
const cache = join(root, 'node_modules', '.cache')
const jestReport = join(cache, 'jest.json')
mkdirSync(cache, { recursive: true })
rmSync(jestReport, { force: true })
await run('node scripts/prepare-web.mjs')

let passed = 0
let failed = 0

/** One check counts as one test, and shows its output only when it fails. */
async function check(name, command) {
  const { code, output } = await run(command, { quiet: true })
  console.log(`${code ? 'FAILED' : 'ok'}  ${name}`)
  if (code) console.log(output)
  if (code) failed++
  else passed++
  return !code
}

await Promise.all([
  check('types for the web', 'tsc -p tsconfig.json'),
  check('types for Android', 'tsc -p tsconfig.android.json'),
  check('types for iOS', 'tsc -p tsconfig.ios.json'),
  check('lint', 'biome check --error-on-warnings'),
])

await run(`jest --ci --json --outputFile=${jestReport}`)
try {
  const report = JSON.parse(readFileSync(jestReport, 'utf8'))
  passed += report.numPassedTests
  failed += report.numFailedTests + report.numRuntimeErrorTestSuites
} catch {
  failed++
}

const chromium = findChromium()
if (!chromium) {
  console.log('FAILED  The journeys need Chromium: install it, or name one in the setting CHROMIUM.')
  failed++
} else if (await check('the app for the browser', 'expo export --platform web --output-dir dist/web')) {
  const { output } = await run(
    `node --disable-warning=MODULE_TYPELESS_PACKAGE_JSON e2e/run.ts ${process.argv.slice(2).join(' ')}`,
    { quiet: true, env: { CHROMIUM: chromium } },
  )
  console.log(output)
  const count = (word) =>
    Number(output.match(new RegExp(`^journeys ${word}: (\\d+)$`, 'm'))?.[1] ?? Number.NaN)
  passed += count('passed') || 0
  failed += Number.isNaN(count('failed')) ? 1 : count('failed')
}

console.log(`\n${passed} passed, ${failed} failed`)
process.exit(failed ? 1 : 0)
