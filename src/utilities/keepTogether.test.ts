import { keepTogether } from './keepTogether'

test.each([
  ['+16 from 7 days ago', 3, '+16 from 7~days~ago'],
  ['Grow with \n', 2, 'Grow~with_\n'],
  ['Today', 4, 'Today'],
])('%j keeps its last %i words together', (text, words, expected) => {
  expect(
    keepTogether(text, words)
      .replace(/ /g, '_')
      .replace(/\u00a0/g, '~'),
  ).toBe(expected.replace(/ /g, '_'))
})
