/**
 * What the packages' native modules offer, read from their sources: a function that JavaScript calls but none
 * of them has is missing on real phones, too.
 */
import { existsSync, globSync, readdirSync, readFileSync } from 'node:fs'
import { join } from 'node:path'
import type { Platform } from './types.ts'

export interface ExpoModule {
  text: string
  functions: Set<string>
  values: Set<string>
  classes: Set<string>
}

const packages = join(import.meta.dirname, '../../node_modules')

function sources(folder: string, ending: RegExp): string[] {
  if (!existsSync(folder)) return []
  return readdirSync(folder, { recursive: true, encoding: 'utf8' })
    .filter((path) => ending.test(path) && !/(^|\/)(test|androidTest|Tests?)\//i.test(path))
    .map((path) => readFileSync(join(folder, path), 'utf8'))
}

const member =
  /\b(?:AsyncFunction|Function|StaticFunction|StaticAsyncFunction|(Constant|Property)|Class|Events|View)(?:<[^>]*>)?\(\s*((?:"[^"]+"[\s,]*)+)/g
/** Modules of the newer kind mark what they offer with `@JS`. */
const marked =
  /@JS(?:\([^)]*\))?(?:\s+@\w+(?:\([^)]*\))?)*\s+(?:suspend |override |public |static )*(val|var|let|fun|func) (\w+)/g

/** The name of a module stands in its definition or, in the newer kind, in front of its class. */
const nameOf = (text: string) =>
  text.match(/@ExpoModule\("(\w+)"\)/)?.[1] ??
  text.match(/\bName\("(\w+)"\)/)?.[1] ??
  (/\bName\(\w+\)/.test(text) ? text.match(/(?:moduleName|MODULE_NAME) = "(\w+)"/)?.[1] : undefined)

/** The modules of the Expo packages by name. */
export function expoModules(platform: Platform) {
  const found: Record<string, ExpoModule> = {}
  const ending = platform === 'ios' ? /\.swift$/ : /\.kt$/
  for (const name of readdirSync(packages).filter((each) => each.startsWith('expo'))) {
    for (const text of sources(join(packages, name, platform), ending)) {
      const module = nameOf(text)
      if (!module) continue
      found[module] ??= { functions: new Set(), values: new Set(), classes: new Set(), text: '' }
      const { functions, values, classes } = found[module]
      found[module].text += text
      for (const [, isValue, names] of text.matchAll(member))
        for (const [, each] of names!.matchAll(/"([^"]+)"/g)) (isValue ? values : functions).add(each!)
      for (const [, each] of text.matchAll(/^\s+Class\((\w+)(?:::class|\.self)\)/gm)) classes.add(each!)
      for (const [, kind, each] of text.matchAll(marked))
        (kind!.startsWith('fun') ? functions : values).add(each!)
      for (const [, each] of text.matchAll(/"(\w+)"\s*(?:to\b|:)/g)) values.add(each!)
    }
  }
  return found
}

/** Every word in the other packages' native sources, and in React Native's declarations of native modules. */
export function nativeWords(platform: Platform) {
  const { dependencies } = JSON.parse(readFileSync(join(packages, '../package.json'), 'utf8'))
  const folders = ['common', 'cpp', 'shared', ...(platform === 'ios' ? ['ios', 'apple'] : ['android/src'])]
  const ending = platform === 'ios' ? /\.(m|mm|h|swift|cpp)$/ : /\.(kt|java|cpp|h)$/
  const words = new Set<string>()
  const add = (text: string) => {
    for (const word of text.match(/\w+/g) ?? []) words.add(word)
  }
  sources(join(packages, 'react-native/src/private'), /Native\w+\.js$/).forEach(add)
  for (const name of Object.keys(dependencies).filter((each) => !/^(@?expo|react-native$)/.test(each)))
    for (const folder of folders) sources(join(packages, name, folder), ending).forEach(add)
  return words
}

/** The one file with all JavaScript that phones get. */
export function bundlePath(platform: Platform) {
  const [path] = globSync(join(packages, `../dist/web/_expo/static/js/${platform}/index-*.js`))
  if (!path) throw new Error(`There is no bundle for ${platform}: "npm test phone" makes it`)
  return path
}
