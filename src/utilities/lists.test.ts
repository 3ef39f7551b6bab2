import { findBy, getUnique, pairArray, splitUp, switchFn } from './lists'

const places = Object.freeze([
  Object.freeze({ id: 7, city: 'Ubud' }),
  Object.freeze({ id: 8, city: 'Malang' }),
  Object.freeze({ id: 9, city: 'Ubud' }),
])

test('an element is found by the text of its key and tells its position', () => {
  expect(findBy('8', places)).toEqual({ id: 8, city: 'Malang', index: 1 })
  expect(findBy('Ubud', places, 'city')).toEqual({ id: 7, city: 'Ubud', index: 0 })
  expect(findBy(6, places)).toBeNull()
  expect(findBy(null, [{ id: null }])).toBeNull()
  expect(findBy(7, undefined)).toBeNull()
})

test('the first element of each value stays', () => {
  expect(getUnique(places, 'city').map(({ id }) => id)).toEqual([7, 8])
})

test('pairs end with a single one', () => {
  expect(pairArray([1, 2, 3])).toEqual([[1, 2], [3]])
  expect(pairArray()).toEqual([])
})

test.each([
  [234, [...Array(24).fill(8), ...Array(6).fill(7)]],
  [31, [2, ...Array(29).fill(1)]],
  [29, Array(29).fill(1)],
  [0, []],
])('%i items in 30 groups', (length, sizes) => {
  const items = Array.from({ length }, (_, i) => i)
  const groups = splitUp(items, 30)
  expect(groups.map((group) => group.length)).toEqual(sizes)
  expect(groups.flat()).toEqual(items)
})

test('a key without a function of its own takes the default one', () => {
  const open = switchFn({ done: () => 'close', _default: () => 'stay' })
  expect(['done', 'other', 'toString', undefined].map(open)).toEqual(['close', 'stay', 'stay', 'stay'])
  expect(switchFn({ done: () => 'close' }, 'done')('other')).toBe('close')
})
