import assert from 'node:assert/strict'
import { execFileSync } from 'node:child_process'
import { devNull } from 'node:os'
import { join } from 'node:path'
import { test } from 'node:test'
import { bundlePath } from './natives.ts'

/** The settings of the native projects, as `expo prebuild` writes them. */
const output = execFileSync('expo', ['config', '--type', 'introspect', '--json'], { encoding: 'utf8' })
const { ios, locales, _internal } = JSON.parse(output.slice(output.indexOf('{')))

test('each question for a permission is asked in both languages, in our own words', () => {
  const questions = Object.entries(ios.infoPlist).filter(([key]) => /UsageDescription/.test(key))
  assert(questions.length > 5)
  for (const [key, text] of questions) {
    assert.match(text as string, /Kelvaro/)
    assert(locales.id.ios[key], `${key} is not asked in Indonesian`)
  }
})

test('builds for people draw over no other app and send nothing in the clear', () => {
  const { manifest } = _internal.modResults.android.manifest
  const removed = manifest['uses-permission']
    .filter(({ $ }: any) => $['tools:node'] === 'remove')
    .map(({ $ }: any) => $['android:name'])
  assert(removed.includes('android.permission.SYSTEM_ALERT_WINDOW'))
  assert.equal(manifest.application[0].$['android:usesCleartextTraffic'], 'false')
  assert.equal(ios.infoPlist.NSAppTransportSecurity.NSAllowsArbitraryLoads, false)
})

const compilers: Partial<Record<NodeJS.Platform, string>> = {
  linux: 'linux64-bin/hermesc',
  darwin: 'osx-bin/hermesc',
  win32: 'win64-bin/hermesc.exe',
}

for (const platform of ['android', 'ios'] as const)
  test(`the engine of phones reads the whole app for ${platform}`, () => {
    const packages = join(import.meta.dirname, '../../node_modules')
    const compiler = join(packages, 'hermes-compiler/hermesc', compilers[process.platform]!)
    execFileSync(compiler, ['-emit-binary', '-O0', '-w', '-out', devNull, bundlePath(platform)])
  })
