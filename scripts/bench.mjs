// Compares the app's speed with an empty app's, in a slowed-down Chromium, and prints the figures.
import { join } from 'node:path'
import { install, root, run } from './tools.mjs'

install()
const cache = join(root, 'node_modules/.cache/bench')

const bundle = async (name, cwd) => {
  const { code, output } = await run(`expo export --platform web --output-dir ${join(cache, name)}`, {
    env: { CI: '1', EXPO_NO_TELEMETRY: '1' },
    quiet: true,
    cwd,
  })
  if (code) throw new Error(output)
}
console.log('Bundling both apps …')
await run('node scripts/prepare-web.mjs')
await bundle('empty', join(root, 'scripts/bench/empty'))
await bundle('app', root)

// `run` uses the project's own Node, which reads TypeScript. The one that runs this file may be too old.
const { code } = await run(
  `node --disable-warning=MODULE_TYPELESS_PACKAGE_JSON scripts/bench/measure.mjs ${cache}`,
)
process.exit(code)
