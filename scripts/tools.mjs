import { spawn, spawnSync } from 'node:child_process'
import { createHash } from 'node:crypto'
import { existsSync, readdirSync, readFileSync, statSync, writeFileSync } from 'node:fs'
import { delimiter, join } from 'node:path'

export const root = join(import.meta.dirname ?? new URL('.', import.meta.url).pathname, '..')
const installed = join(root, 'node_modules', '.installed')

/**
 * The project's own Node comes first on the path of everything that is started here. Its clock is that of Bali, so that
 * a time shown in the machine's zone instead of the experience's is noticed anywhere.
 */
const env = {
  ...process.env,
  TZ: 'Asia/Makassar',
  PATH: join(root, 'node_modules', '.bin') + delimiter + process.env.PATH,
}

/** Installs the packages unless they are those of the lock file already. */
export function install() {
  const lock = createHash('sha1')
    .update(readFileSync(join(root, 'package-lock.json')))
    .digest('hex')
  if (existsSync(installed) && readFileSync(installed, 'utf8') === lock) return
  console.log('Installing the packages …')
  const { status } = spawnSync('npm', ['ci', '--no-audit', '--no-fund', '--loglevel=error'], {
    cwd: root,
    stdio: 'inherit',
  })
  if (status) process.exit(status)
  writeFileSync(installed, lock)
}

/** Runs a command to its end and gives its exit code; its output is kept for the caller unless it is shown. */
export const run = (command, { env: more, quiet = false, cwd = root } = {}) =>
  new Promise((done) => {
    const child = spawn(command, {
      cwd,
      shell: true,
      env: { ...env, ...more },
      stdio: quiet ? 'pipe' : 'inherit',
    })
    let output = ''
    for (const stream of [child.stdout, child.stderr]) stream?.on('data', (text) => (output += text))
    child.on('close', (code) => done({ code: code ?? 1, output }))
  })

/** Starts a command that runs on until this process ends, and ends it when it can't. */
export function start(command, { env: more } = {}) {
  // The shell makes way for the command: else only the shell would be stopped.
  const child = spawn(`exec ${command}`, {
    cwd: root,
    shell: true,
    env: { ...env, ...more },
    stdio: ['ignore', 'inherit', 'inherit'],
  })
  child.on('exit', (code) => process.exit(code ?? 1))
  process.on('exit', () => child.kill())
}

const found = (name) => spawnSync('which', [name], { encoding: 'utf8' }).stdout?.trim()

/** A Chromium for the journeys: a setting, one on the path, or Debian's where it may be installed. */
export function findChromium() {
  const find = () => ['chromium', 'chromium-browser', 'google-chrome'].map(found).find(Boolean)
  const browser = process.env.CHROMIUM || find()
  if (browser) return browser
  if (process.getuid?.() !== 0 || !found('apt-get')) return
  console.log('Installing Chromium …')
  spawnSync('apt-get update && apt-get install -y --no-install-recommends chromium', {
    shell: true,
    stdio: 'ignore',
  })
  return find()
}

/** The journeys with one of the words in their names, or all. Roads on phones need the word "phone". */
export const findJourneys = (words) =>
  readdirSync(join(root, 'e2e'), { recursive: true, encoding: 'utf8' }).filter((path) => {
    const fits = (word) =>
      path.toLowerCase().includes(word.toLowerCase()) && path.startsWith('phone') === word.startsWith('phone')
    return path.endsWith('.test.ts') && (!words.length || words.some(fits))
  })

/** Whether the last bundles have these platforms, and nothing that they are made of has changed since. */
export function isBundled(platforms) {
  const made = join(root, 'dist/web')
  if (!platforms.every((platform) => existsSync(join(made, '_expo/static/js', platform)))) return false
  const time = statSync(made).mtimeMs
  const sources = readdirSync(join(root, 'src'), { recursive: true, encoding: 'utf8' })
  const settings = ['index.ts', 'app.config.ts', 'babel.config.js', 'metro.config.js', 'package-lock.json']
  return [...settings, ...sources.map((path) => join('src', path))].every(
    (path) => /\.(test|fake)\./.test(path) || statSync(join(root, path)).mtimeMs < time,
  )
}
