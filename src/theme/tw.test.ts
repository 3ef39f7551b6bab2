import { readdirSync, readFileSync } from 'node:fs'
import { join } from 'node:path'
import { getTwStyle, tw } from './tw'

test.each([
  ['rounded-3', { borderRadius: 12 }],
  ['rounded-10', { borderRadius: 40 }],
  ['rounded-2xl', { borderRadius: 16 }],
  ['fill', { flex: 1 }],
  ['font-poppinsSemibold', { fontFamily: 'Poppins-SemiBold' }],
  ['border-t-black20', { borderTopColor: 'rgba(224, 224, 224, 1)' }],
  // The app's colours replace Tailwind's of the same name; the others stay.
  ['bg-blue', { backgroundColor: 'rgba(0, 128, 201, 1)' }],
  ['bg-neutral-200', { backgroundColor: '#e5e5e5' }],
  ['fill bg-grey opacity-40', { flex: 1, opacity: 0.4 }],
  ['py-4.6 w-[33%]', { paddingTop: 18.4, paddingBottom: 18.4, width: '33%' }],
])('%s', (classes, style) => expect(getTwStyle(classes)).toEqual(style))

test('a style passes as it is, a colour name gives its colour', () => {
  const style = { flex: 2 }
  expect(getTwStyle(style)).toBe(style)
  expect(getTwStyle('')).toBe('')
  expect(tw.color('black60')).toBe('rgba(55, 55, 55, 1)')
})

test('every class that the app writes is known', () => {
  const root = join(__dirname, '..')
  const files = readdirSync(root, { recursive: true, encoding: 'utf8' }).filter((path) =>
    path.endsWith('.tsx'),
  )
  const written = files.flatMap((path) =>
    [...readFileSync(join(root, path), 'utf8').matchAll(/\btw`([^`]*)`/g)].flatMap(([, text]) =>
      text!.replace(/\S*\$\{[^}]*\}\S*/g, ' ').match(/\S+/g),
    ),
  )
  const unknown = [...new Set(written)].filter((name) => name && !Object.keys(tw.style(name)).length)
  expect(written.length).toBeGreaterThan(1000)
  expect(unknown).toEqual([])
})
