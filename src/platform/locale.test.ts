import { toLocale } from './locale'

test.each([
  ['id-ID', 'in_ID'],
  ['id_ID', 'in_ID'],
  ['in_ID', 'in_ID'],
  ['id', 'in_ID'],
  ['en-US', 'en_US'],
  ['ie', 'ie'],
])('%s counts as %s', (tag, locale) => {
  expect(toLocale(tag)).toBe(locale)
})
