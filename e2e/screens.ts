import { readFile } from 'node:fs/promises'
import { join } from 'node:path'
import type { name } from '../src/navigation/name.ts'
import { cards, modals, type Place, tabs, topLevel } from '../src/navigation/name.ts'

export type Route = keyof typeof name

export const places: { [R in Route]?: Place } = { ...topLevel, ...tabs, ...cards, ...modals }

const list = await readFile(join(import.meta.dirname, '../src/app/screens.ts'), 'utf8')

/** The screens that the app has so far. */
export const screens = [...list.matchAll(/^ {2}(\w+): lazyScreen/gm)].map(([, screen]) => screen!)
