import { existsSync, readFileSync, rmSync } from 'node:fs'
import { availableParallelism } from 'node:os'
import { dirname, join } from 'node:path'
import { run } from 'node:test'
import { spec } from 'node:test/reporters'
import { findJourneys } from '../scripts/tools.mjs'

rmSync('dist/failed', { recursive: true, force: true })

/**
 * Long journeys begin first, so that no core waits for the last one; the longest are those that open every
 * screen. Journeys in two languages or on two systems are written in the file beside: `season.ts` for
 * `season.en.test.ts`.
 */
function length(file: string) {
  const text = readFileSync(file.replace(/\.(en|id|android|ios)\.test/, ''), 'utf8')
  return text.includes('table.ts') ? 1e9 : text.length
}
const files = findJourneys(process.argv.slice(2))
  .map((file) => join(import.meta.dirname, file))
  .sort((a, b) => length(b) - length(a))

/** The test files that run the journeys written in a file: itself, those beside it, or all of its folder. */
const filesOf = (file: string) =>
  [
    files.filter((each) => each === file),
    files.filter((each) => each.startsWith(file.replace(/ts$/, ''))),
    files.filter((each) => dirname(each) === dirname(file)),
  ].find((found) => found.length) ?? files

/** Gathers the files of the journeys that fail, too. */
function runFiles(chosen: string[], concurrency: number) {
  const result = { passed: 0, failed: 0, again: new Set<string>() }
  const isFile = ({ name }: { name: string }) => files.includes(name)
  const tests = run({ files: chosen, concurrency })
  tests.on('test:pass', (test) => void (isFile(test) || result.passed++))
  tests.on('test:fail', (test) => {
    result.failed++
    for (const file of filesOf(isFile(test) ? test.name : (test.file ?? ''))) result.again.add(file)
  })
  tests.compose(new spec()).pipe(process.stdout, { end: false })
  return new Promise<typeof result>((done) => tests.on('end', () => done(result)))
}

// Each test file has a browser and a server of its own, which need some of the cores.
const count = await runFiles(files, Math.ceil(availableParallelism() * 0.75))
if (count.failed && files.length > 1) {
  // On a busy machine journeys run out of time. A real fault shows again when its file runs alone.
  console.log(`\nOnce more, one by one: ${[...count.again].join(', ')}\n`)
  const { failed } = await runFiles([...count.again], 1)
  count.passed += Math.max(0, count.failed - failed)
  count.failed = failed
}
if (existsSync('dist/failed'))
  console.log('\ndist/failed has a picture of what each failed journey ended with.')
console.log(`\njourneys passed: ${count.passed}\n\njourneys failed: ${count.failed}`)
