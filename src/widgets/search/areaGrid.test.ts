import { areaGrid } from './areaGrid'

test.each([
  [0, 390, [], 75.5],
  [3, 390, [3], 75.5],
  [4, 390, [4], 75.5],
  [5, 390, [3, 2], 106],
  [7, 390, [4, 3], 75.5],
  [9, 390, [4, 4], 75.5],
  [8, 320, [3, 3, 2], 82.66666666666667],
])('%i areas in %i points', (count, width, rows, tile) => {
  const grid = areaGrid(Array(count).fill('Bali'), width)
  expect(grid.rows.map((row) => row.length)).toEqual(rows)
  expect(grid.tile).toBe(tile)
})
