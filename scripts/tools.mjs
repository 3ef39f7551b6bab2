import { spawn, spawnSync } from 'node:child_process'
import { createHash } from 'node:crypto'
import { existsSync, readdirSync, readFileSync, statSync, writeFileSync } from 'node:fs'
import { delimiter, join } from 'node:path'

export const root = join(import.meta.dirname ?? new URL('.', import.meta.url).pathname, '..')
const installed = join(root, 'node_modules', '.installed')

/**
 * Every command gets the project's own Node, and the time zone of Bali: tests on any machine then notice when
 * the app shows a time in the machine's zone instead of the experience's.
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

/** Runs a command and returns its exit code; with `quiet` also its output, which is then not shown. */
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

/** Starts a command that runs until this process ends. If the command ends first, this process ends, too. */
export function start(command, { env: more } = {}) {
  // `exec` puts the command in the shell's place: otherwise `kill` would stop only the shell.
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

/** The Chromium for the journeys: from the setting CHROMIUM, from the path, or installed by Debian's apt. */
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

/** The journeys with one of the words in their names, or all. Those on phones need the word "phone". */
export const findJourneys = (words) =>
  readdirSync(join(root, 'e2e'), { recursive: true, encoding: 'utf8' }).filter((path) => {
    const fits = (word) =>
      path.toLowerCase().includes(word.toLowerCase()) && path.startsWith('phone') === word.startsWith('phone')
    return path.endsWith('.test.ts') && (!words.length || words.some(fits))
  })

/** Whether there are bundles for these platforms, and no source has changed since they were made. */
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
