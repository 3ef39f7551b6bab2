import { middleOf, segmentAt, segmentPath } from './ring'

const ring = { side: 300, count: 4 }

test.each([
  ['just right of the top', 160, 20, 0],
  ['just left of the top', 140, 20, 3],
  ['at the lower right', 250, 200, 1],
  ['at the lower left', 50, 200, 2],
  ['in the hole', 150, 120, undefined],
  ['in a corner of the square', 5, 5, undefined],
])('a finger %s', (_, x, y, index) => expect(segmentAt(ring, x, y)).toBe(index))

test.each([1, 2, 3, 8, 13])('of %i segments each is touched at its middle', (count) => {
  const indices = Array.from({ length: count }, (_, index) => index)
  const touched = indices.map((index) => {
    const { x, y } = middleOf({ side: 300, count }, index)
    return segmentAt({ side: 300, count }, x, y)
  })
  expect(touched).toEqual(indices)
})

test('a single segment is a whole ring, without a seam', () => {
  expect(segmentPath({ side: 300, count: 1 }, 0)).toBe(
    'M150.00 0.00A150 150 0 0 1 150.00 300.00A150 150 0 0 1 150.00 0.00' +
      'ZM150.00 100.00A50 50 0 0 0 150.00 200.00A50 50 0 0 0 150.00 100.00Z',
  )
})
