import { rmSync, statSync } from 'node:fs'
import { availableParallelism } from 'node:os'
import { join } from 'node:path'
import { run } from 'node:test'
import { spec } from 'node:test/reporters'
import { findJourneys } from '../scripts/tools.mjs'

rmSync('dist/failed', { recursive: true, force: true })

/** Long ones begin first, so that no core waits for the last. Those in two languages stand in the file beside them. */
const length = (file: string) => statSync(file.replace(/\.(en|id)\.test/, '')).size
const files = findJourneys(process.argv.slice(2))
  .map((file) => join(import.meta.dirname, file))
  .sort((a, b) => length(b) - length(a))

const count = { passed: 0, failed: 0 }
const tests = run({ files, concurrency: availableParallelism() })
const isFile = ({ name }: { name: string }) => files.includes(name)
tests.on('test:pass', (test) => void (isFile(test) || count.passed++))
tests.on('test:fail', () => void count.failed++)
tests.compose(new spec()).pipe(process.stdout)
tests.on('end', () => {
  for (const [word, number] of Object.entries(count)) console.log(`\njourneys ${word}: ${number}`)
})
