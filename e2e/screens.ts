import { readFile } from 'node:fs/promises'
import { join } from 'node:path'
import { cards, modals, type Route, type RouteKey, tabs, topLevel } from '../src/navigation/name.ts'

export const routes: { [Key in RouteKey]?: Route } = { ...topLevel, ...tabs, ...cards, ...modals }

const list = await readFile(join(import.meta.dirname, '../src/app/screens.ts'), 'utf8')

/** The names of all screens that the app has. */
export const screens = [...list.matchAll(/^ {2}(\w+): lazyScreen/gm)].map(([, screen]) => screen!)
